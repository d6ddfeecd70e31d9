namespace Arena.Content.Enemies;

public static class EnemyList
{
    public static readonly IReadOnlyList<EnemyDefinition> Ordinary =
    [
        Thug.First, Hood.First, Punk.First, Gunman.First, Gunner.First, Lobber.First, Acrobat.First, Brute.First,
        Thug.Second, Hood.Second, Punk.Second, Gunman.Second, Gunner.Second, Lobber.Second, Acrobat.Second, Brute.Second,
    ];

    public static readonly IReadOnlyList<EnemyDefinition> Bosses = [Furnace.Boss, Conductor.Boss];

    public static readonly IReadOnlyList<EnemyDefinition> All = [.. Ordinary, .. Bosses];
}
