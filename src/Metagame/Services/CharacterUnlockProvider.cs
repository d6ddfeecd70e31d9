using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class CharacterUnlockProvider(IGameStateStorage gameStateStorage) : ICharacterUnlockProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);

    public CharacterUnlock Get() => Of(_gameStateStorage.Get());

    internal static CharacterUnlock Of(GameState state) =>
        new(state.CharacterUnlock, state.CharacterSet.Characters.Select(character => character.Id));
}
