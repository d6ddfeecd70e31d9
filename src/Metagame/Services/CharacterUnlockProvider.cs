/*
 * Works out which heroes are still to be unlocked from the saved unlock data, the heroes held and
 * the configuration.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class CharacterUnlockProvider(IGameStateStorage gameStateStorage, ICharacterConfiguration characterConfiguration)
    : ICharacterUnlockProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly ICharacterConfiguration _characterConfiguration = AssertUtils.NotNull(characterConfiguration);

    public CharacterUnlock Get() => Of(_gameStateStorage.Get(), _characterConfiguration);

    /// <summary>
    /// Takes the state as an argument so that CharacterService can ask about the game it is
    /// changing, without needing a provider.
    /// </summary>
    internal static CharacterUnlock Of(GameState state, ICharacterConfiguration characterConfiguration) =>
        new(state.CharacterUnlock, state.CharacterSet.Characters.Select(character => character.Id), characterConfiguration);
}
