/*
 * Names a skill and the level to grant; matching compares the skill id alone, so the same skill at
 * levels 1 and 5 counts as a match.
 */
namespace Arena.Common.Metagame.Core;

public sealed class SkillContent : IContent
{
    public SkillContent(SkillId skillId, int level)
    {
        AssertUtils.NotEmpty(skillId);
        SkillId = skillId;
        Level = level;
    }

    public SkillId SkillId { get; private set; }
    public int Level { get; private set; }

    public bool IsMatch(IContent? other) => other is SkillContent content && content.SkillId == SkillId;
    public IContent Clone() => new SkillContent(SkillId, Level);
}
