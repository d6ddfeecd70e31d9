/*
 * Carries the skill id and level of a loan, which ContentModel passes to the hero who owns the
 * skill.
 */
namespace Arena.Common.Metagame.Core;

/// <summary>A skill lent for one level.</summary>
public sealed class TemporarySkillContent : IContent
{
    public TemporarySkillContent(SkillId skillId, int level)
    {
        AssertUtils.NotEmpty(skillId);
        SkillId = skillId;
        Level = level;
    }

    public SkillId SkillId { get; private set; }
    public int Level { get; private set; }

    /// <summary>
    /// The level plays no part, and a SkillContent for the same skill does not match.
    /// </summary>
    public bool IsMatch(IContent? other) => other is TemporarySkillContent content && content.SkillId == SkillId;
    public IContent Clone() => new TemporarySkillContent(SkillId, Level);
}
