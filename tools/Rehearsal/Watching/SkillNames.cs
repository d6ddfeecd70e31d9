using Arena.Game.Skills;

namespace Arena.Rehearsal.Watching;

internal static class SkillNames
{
    /// <summary>As content calls the skill, without its class.</summary>
    public static string ShortName(this IActiveSkill skill) => skill.Key.Split("_skill")[0];
}
