namespace Arena.Game.AfterLevel;

public interface IMetaGames
{
    /// <param name="level">The one that was just completed.</param>
    /// <param name="meta">What the campaign has planned after it.</param>
    /// <param name="complete">Called at once when there is nothing to show.</param>
    void TryShow(int level, MetaGameType meta, Action? complete);
}

public sealed class MetaGames(IMetaGamesFactory factory, IShowMetaConditions conditions) : IMetaGames
{
    public void TryShow(int level, MetaGameType meta, Action? complete)
    {
        if (!conditions.CanShow(level, meta))
        {
            complete?.Invoke();
            return;
        }

        var game = factory.Create(level, meta);
        game.Show(() =>
        {
            complete?.Invoke();
            game.Destroy();
        });
    }
}
