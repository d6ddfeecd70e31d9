/*
 * Keeps one Skill per id, so repeated calls return the same object and record. The configuration
 * is asked only when an id is first met.
 */
namespace Arena.Common.Metagame.Entities;

public sealed class SkillFactory(ISkillConfiguration skillConfiguration) : ISkillFactory
{
    private readonly ISkillConfiguration _skillConfiguration = AssertUtils.NotNull(skillConfiguration);
    private readonly Dictionary<SkillId, Skill> _allSkills = [];

    public Skill CreateNotObtained(SkillId skillId) => Create(skillId, 0);

    public Skill Create(SkillId skillId, int level)
    {
        AssertUtils.NotEmpty(skillId);
        if (!_allSkills.TryGetValue(skillId, out var skill))
        {
            if (!_skillConfiguration.IsExists(skillId))
                throw new InvalidOperationException($"The skill with id {skillId} does not exists in game");
            skill = new(new SkillState { Id = skillId }, _skillConfiguration);
            _allSkills.Add(skillId, skill);
        }
        // A level is never lowered here: asking for 3 after 5 leaves 5.
        skill.State.Level.RaiseTo(level);
        return skill;
    }

    /// <summary>
    /// Whoever holds the old object keeps it, but the next Create starts a new record.
    /// </summary>
    public void Remove(SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId);
        _allSkills.Remove(skillId);
    }
}
