using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Entities;
using Arena.Common.Metagame.State;
using Arena.Common.Metagame.Utils;

namespace Arena.Common.Metagame.Services;

public sealed class CharacterUnlockProvider(IGameStateStorage gameStateStorage) : ICharacterUnlockProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);

    public CharacterUnlock Get() => Of(_gameStateStorage.Get());

    internal static CharacterUnlock Of(GameState state) =>
        new(state.CharacterUnlock, state.CharacterSet.Characters.Select(character => character.Id));
}
