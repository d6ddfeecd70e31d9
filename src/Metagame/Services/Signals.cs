/*
 * Defines the messages about heroes and skills, and the observers that they are fired through. A
 * hero or skill signal carries an id and a level, fixed when it is made. The sealed subclasses add
 * no data, so their type alone tells what happened.
 */
namespace Arena.Common.Metagame.Services;

// Told to the rest of the game after a change was saved.

public interface ICharacterSignal
{
    CharacterId CharacterId { get; }
    int CharacterLevel { get; }
}

public interface ISkillSignal
{
    SkillId SkillId { get; }
    int SkillLevel { get; }
}

public class CharacterSignal(CharacterId characterId, int characterLevel) : ICharacterSignal
{
    public CharacterId CharacterId { get; } = characterId;
    public int CharacterLevel { get; } = characterLevel;
}

public sealed class CharacterUpgradedSignal(CharacterId characterId, int characterLevel)
    : CharacterSignal(characterId, characterLevel);

public class SkillSignal(SkillId skillId, int skillLevel) : ISkillSignal
{
    public SkillId SkillId { get; } = skillId;
    public int SkillLevel { get; } = skillLevel;
}

public sealed class SkillObtainedSignal(SkillId skillId, int skillLevel) : SkillSignal(skillId, skillLevel);

public interface ICharacterSignalObserver
{
    /// <summary>
    /// T is inferred from the declared type of the argument: a CharacterUpgradedSignal held in an
    /// ICharacterSignal variable is fired as ICharacterSignal.
    /// </summary>
    void Fire<T>(T characterSignal);
}

public interface ISkillSignalObserver
{
    void Fire<T>(T skillSignal);
}

public interface ICheatSignalObserver
{
    void Fire<T>(T cheatSignal);
}
