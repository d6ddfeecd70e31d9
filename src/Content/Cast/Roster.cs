using Arena.Content.Cast.Bosses;
using Arena.Content.Cast.Enemies;
using Arena.Content.Cast.Heroes;

namespace Arena.Content.Cast;

/// <summary>Everybody in the game.</summary>
public static class Roster
{
    public static readonly IReadOnlyList<FigureSpec> Heroes =
        [Lynx.Figure, Jester.Figure, Vanguard.Figure, Titan.Figure, Comet.Figure];

    public static readonly IReadOnlyList<FigureSpec> Enemies =
    [
        Thug.First, Hood.First, Punk.First, Gunman.First, Gunner.First, Lobber.First, Acrobat.First, Brute.First,
        Thug.Second, Hood.Second, Punk.Second, Gunman.Second, Gunner.Second, Lobber.Second, Acrobat.Second, Brute.Second,
    ];

    public static readonly IReadOnlyList<FigureSpec> Bosses = [Furnace.Figure];

    public static readonly IReadOnlyList<FigureSpec> All = [.. Heroes, .. Enemies, .. Bosses];

    public static FigureSpec? Find(string name) =>
        All.FirstOrDefault(figure => string.Equals(figure.Name, name, StringComparison.OrdinalIgnoreCase));
}
