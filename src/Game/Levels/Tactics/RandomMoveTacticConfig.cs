namespace Arena.Game.Levels.Tactics;

/// <summary>Walks from point to point.</summary>
public sealed record RandomMoveTacticConfig : AbstractBaseTacticConfig
{
    /// <summary>Inner and outer radius of the ring round the target.</summary>
    public Vector2 TargetAreasRadius { get; init => field = ValidRing(value); }

    /// <summary>The same round the enemy himself: how far he goes at a time.</summary>
    public Vector2 UnitAreasRadius { get; init => field = ValidRing(value); }

    public Vector2 StayInPointDuration { get; init => field = Vector2.Max(value, Vector2.Zero); }

    /// <summary>No radius is negative, and the outer one is at least the inner one.</summary>
    private static Vector2 ValidRing(Vector2 radii) => Vector2.Max(new(radii.X, MathF.Max(radii.X, radii.Y)), Vector2.Zero);
}
