namespace Arena.Common.Metagame.Entities;

/// <summary>
/// Makes each hero once and keeps it for the whole run. When the player gets it, the saved game takes over
/// its very record, so whoever holds the hero sees it grow.
/// </summary>
public interface ICharacterFactory
{
    /// <summary>The hero as it is; at level 0 when it is new.</summary>
    Character CreateNotObtained(CharacterId characterId);

    /// <summary>The hero at this level or a higher one that it already has.</summary>
    Character Create(CharacterId characterId, int level);

    /// <summary>Forgets the hero and its skills.</summary>
    void Remove(CharacterId characterId);
}

/// <summary>Does for skills what <see cref="ICharacterFactory"/> does for heroes.</summary>
public interface ISkillFactory
{
    Skill CreateNotObtained(SkillId skillId);
    Skill Create(SkillId skillId, int level);
    void Remove(SkillId skillId);
}
