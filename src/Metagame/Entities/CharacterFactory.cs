/*
 * Hands out one Character per id from a dictionary that lives as long as the factory, so repeated
 * calls share the same object and state. Create builds the hero on first use and afterwards only
 * raises its level. Remove forgets the hero, so the next Create starts from a fresh state.
 */
namespace Arena.Common.Metagame.Entities;

public sealed class CharacterFactory(
    ICharacterConfiguration characterConfiguration, ISkillConfiguration skillConfiguration, ISkillFactory skillFactory)
    : ICharacterFactory
{
    private readonly ICharacterConfiguration _characterConfiguration = AssertUtils.NotNull(characterConfiguration);
    private readonly ISkillConfiguration _skillConfiguration = AssertUtils.NotNull(skillConfiguration);
    private readonly ISkillFactory _skillFactory = AssertUtils.NotNull(skillFactory);
    private readonly Dictionary<CharacterId, Character> _allCharacters = [];

    /// <summary>
    /// Level 0 reads as not obtained, but a hero already made at level 3 comes back at 3, since
    /// Create never lowers a level.
    /// </summary>
    public Character CreateNotObtained(CharacterId characterId) => Create(characterId, 0);

    public Character Create(CharacterId characterId, int level)
    {
        AssertUtils.NotEmpty(characterId);
        if (!_allCharacters.TryGetValue(characterId, out var character))
        {
            if (!_characterConfiguration.IsExists(characterId))
                throw new InvalidOperationException($"The character with id {characterId} does not exists in game");
            character = new(new CharacterState { Id = characterId }, _characterConfiguration, _skillConfiguration);
            _allCharacters.Add(characterId, character);
        }
        character.State.Level.RaiseTo(level);
        return character;
    }

    public void Remove(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        if (!_allCharacters.Remove(characterId, out var character)) return;
        // The list holds permanent and trial skills alike, so both kinds leave the skill factory
        // with their hero.
        foreach (var skill in character.Skills) _skillFactory.Remove(skill.Id);
    }
}
