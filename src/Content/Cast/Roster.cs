namespace Arena.Content.Cast;

/// <summary>The figures of all heroes and enemies.</summary>
public static class Roster
{
    public static readonly IReadOnlyList<FigureSpec> Heroes = [.. HeroList.All.Select(hero => hero.Figure)];

    public static readonly IReadOnlyList<FigureSpec> Enemies = [.. EnemyList.Ordinary.Select(enemy => enemy.Figure)];

    public static readonly IReadOnlyList<FigureSpec> Bosses = [.. EnemyList.Bosses.Select(boss => boss.Figure)];

    public static readonly IReadOnlyList<FigureSpec> All = [.. Heroes, .. Enemies, .. Bosses];

    /// <summary>Whatever he holds.</summary>
    public static bool IsHero(FigureSpec figure) => Heroes.Any(hero => hero.Name == figure.Name);

    public static FigureSpec? Find(string name) =>
        All.FirstOrDefault(figure => string.Equals(figure.Name, name, StringComparison.OrdinalIgnoreCase));
}
