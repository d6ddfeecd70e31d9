namespace Arena.Game.Combat.Reactions;

/// <summary>What lies below a unit, and the way down to it.</summary>
public static class Floor
{
    private const float Depth = 20;
    private const float Step = 0.1f;

    /// <summary>Null when there is no floor.</summary>
    public static float? HeightBelow(IUnit unit, LayerMask floors) =>
        unit.World.Physics.Ray(unit.Body.ColliderCenter, -Vector3.UnitY, Depth, floors, out var hit) ? hit.Point.Y : null;

    /// <summary>Measured, since a unit that something else has lifted is "in the air" only from the next ground check on.</summary>
    public static bool Carries(IUnit unit) =>
        unit.Movement.IsOnGround && unit.Body.Position.Y - (HeightBelow(unit, unit.Movement.Settings.WalkableLayer) ?? 0) < Step;

    /// <summary>Up or down to a height, in so many seconds. The unit may move sideways meanwhile.</summary>
    public static IEnumerator SinkTo(IUnit unit, float height, float duration)
    {
        var start = unit.Body.Position.Y;
        var elapsed = 0f;
        do
        {
            yield return null;
            elapsed += unit.World.Clock.DeltaTime;
            var share = duration > 0 ? MathF.Min(elapsed / duration, 1) : 1;
            unit.Body.ForceMoveTo(unit.Body.Position with { Y = float.Lerp(start, height, share) });
        }
        while (elapsed < duration);
    }
}
