namespace Arena.Content.Texts;

/// <summary>
/// Texts of one language by key. They are filled in as format texts, so a brace in a sentence is written twice.
/// </summary>
public sealed class PhraseList : Dictionary<string, string>
{
    public static string NameOf(SkillId skill) => $"Skill.{skill}";

    /// <summary>One sentence on what the skill does, and mostly one that doesn't help at all.</summary>
    public static string AboutOf(SkillId skill) => $"Skill.{skill}.About";

    public static string NameOf(CharacterId hero) => $"Hero.{hero}";

    public void Add(SkillId skill, string name, string about)
    {
        Add(NameOf(skill), name);
        Add(AboutOf(skill), about);
    }

    public void Add(CharacterId hero, string name) => Add(NameOf(hero), name);
}
