using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public interface ISkillService
{
    bool IsObtained(CharacterId characterId, SkillId skillId);

    /// <summary>The skill tree allows it and the price can be paid.</summary>
    bool CanObtain(CharacterId characterId, SkillId skillId);

    /// <summary>The skill tree allows it now; so this is false for a skill that is already obtained.</summary>
    bool HasObtainedParentSkills(CharacterId characterId, SkillId skillId);

    void Obtain(CharacterId characterId, SkillId skillId);

    /// <summary>Lends the skill until the level is over.</summary>
    void ObtainTemporary(SkillId skillId);

    /// <summary>Ends all trials of skills.</summary>
    void RemoveAllTemporary();

    /// <summary>Skills held for good, then those on trial.</summary>
    IReadOnlyList<Skill> GetObtainedSkills(CharacterId characterId);

    IReadOnlyList<Skill> GetUnlockedSkills(CharacterId characterId);
    IReadOnlyList<SkillSlot> GetRootSkills(CharacterId characterId);
    IReadOnlyList<SkillSlot> GetChildSkills(CharacterId characterId, SkillId skillId);

    /// <summary>All unlocked skills for which <see cref="CanObtain"/> holds, found in one pass over the hero's tree.</summary>
    IReadOnlyList<Skill> GetAvailableSkills(CharacterId characterId);
}
