namespace Arena.Content.Heroes;

public static class HeroList
{
    /// <summary>In the order in which they join.</summary>
    public static readonly IReadOnlyList<HeroDefinition> All =
        [LynxHero.Definition, JesterHero.Definition, VanguardHero.Definition, TitanHero.Definition, CometHero.Definition];

    public static IEnumerable<SkillDefinition> Skills => All.SelectMany(hero => hero.Skills);

    /// <summary>Null when there is none of that name. Case does not matter.</summary>
    public static HeroDefinition? Find(string name) =>
        All.FirstOrDefault(hero => string.Equals(hero.Figure.Name, name, StringComparison.OrdinalIgnoreCase));

    public static HeroDefinition OwnerOf(SkillDefinition skill) => All.First(hero => hero.Skills.Contains(skill));
}
