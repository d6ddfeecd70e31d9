using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public static class GameStateStorageExtensions
{
    /// <summary>
    /// Carries out one command on the saved game and saves once, at its end. A command that fails saves nothing,
    /// but what it changed until then stays in memory: test what may fail before taking anything.
    /// </summary>
    public static T Change<T>(this IGameStateStorage storage, Func<Game, T> command)
    {
        var state = storage.Get();
        var result = command(new Game(state));
        storage.Save(state);
        return result;
    }

    public static void Change(this IGameStateStorage storage, Action<Game> command)
    {
        var state = storage.Get();
        command(new Game(state));
        storage.Save(state);
    }

    public static Inventory GetInventory(this IGameStateStorage storage) => new(storage.Get().Inventory);
}
