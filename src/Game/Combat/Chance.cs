namespace Arena.Game.Combat;

public static class Chance
{
    /// <summary>Rolls against a stat in percent. Even a chance of 0 succeeds once in a hundred.</summary>
    public static bool TryLuck(this IUnit unit, string chanceStat) => unit.Stats.GetStat(chanceStat) >= unit.World.Random.Range(0, 100);
}
