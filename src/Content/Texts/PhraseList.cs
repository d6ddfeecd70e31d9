namespace Arena.Content.Texts;

/// <summary>
/// Texts of one language by key. They are filled in as format texts, so a brace in a sentence is written twice.
/// </summary>
public sealed class PhraseList : Dictionary<string, string>
{
    public static string NameOf(SkillId skill) => $"Skill.{skill}";

    public static string AboutOf(SkillId skill) => $"Skill.{skill}.About";

    public static string NameOf(CharacterId hero) => $"Hero.{hero}";

    public static string NameOf(UnitId enemy) => $"Unit.{enemy}";

    public static string GrumbleOf(UnitId boss) => $"Grumble.{boss}";
}
