/*
 * Answers questions about heroes without changing the saved game, by laying the hero and skill
 * configuration over the saved set.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class CharacterProvider(
    IGameStateStorage gameStateStorage,
    ICharacterFactory characterFactory,
    ICharacterConfiguration characterConfiguration,
    ISkillConfiguration skillConfiguration) : ICharacterProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly ICharacterFactory _characterFactory = AssertUtils.NotNull(characterFactory);
    private readonly ICharacterConfiguration _characterConfiguration = AssertUtils.NotNull(characterConfiguration);
    private readonly ISkillConfiguration _skillConfiguration = AssertUtils.NotNull(skillConfiguration);

    /// <summary>
    /// Built anew at each use, so that it follows the state the storage holds at that moment.
    /// </summary>
    private CharacterSet Characters =>
        new(_gameStateStorage.Get().CharacterSet, _characterConfiguration, _skillConfiguration);

    public Character Get(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        // A hero missing from the set is made by the factory, so callers get no null.
        return Characters.FindCharacter(characterId) ?? _characterFactory.CreateNotObtained(characterId);
    }

    public IReadOnlyList<Character> GetObtained() => Characters.Characters;
    /// <summary>
    /// Goes through Get for each configured hero, so held and missing ones come in configuration
    /// order.
    /// </summary>
    public IReadOnlyList<Character> GetAll() => [.. _characterConfiguration.GetAllCharacters().Select(Get)];
}
