using Arena.Engine.Physics;

namespace Arena.Engine.Cameras;

/// <summary>
/// Keeps an eye on the near side of walls. It comes nearer at once, because a wall in the picture is worse than a quick move,
/// and takes its time to go back.
/// </summary>
internal sealed class SightLine
{
    /// <summary>The picture's corners lie so far from its middle where it begins.</summary>
    private const float Width = 0.25f;

    private const float FromWall = 0.1f;
    private const float Nearest = 0.3f;
    private const float SecondsBack = 0.35f;

    private float _pulledIn;

    public Vector3 Clear(PhysicsWorld physics, Vector3 subject, Vector3 eye, Quaternion turn, LayerMask obstacles, float seconds)
    {
        var way = eye - subject;
        var distance = way.Length();
        if (distance < Nearest) return eye;

        var blocked = obstacles == LayerMask.None ? 0 : distance - FreeDistance(physics, subject, eye, turn, obstacles, distance);
        _pulledIn = MathF.Max(blocked, _pulledIn * MathF.Exp(-seconds / SecondsBack));
        return subject + way * (MathF.Max(Nearest, distance - _pulledIn) / distance);
    }

    public void Forget() => _pulledIn = 0;

    private static float FreeDistance(
        PhysicsWorld physics, Vector3 subject, Vector3 eye, Quaternion turn, LayerMask obstacles, float distance)
    {
        var (right, up) = (turn.Right() * Width, turn.Up() * Width);
        var free = distance;
        ReadOnlySpan<Vector3> corners = [Vector3.Zero, right + up, right - up, -right + up, -right - up];
        foreach (var corner in corners)
        {
            var way = eye + corner - subject;
            if (physics.Ray(subject, way, way.Length(), obstacles, out var hit))
                free = MathF.Min(free, distance * hit.Distance / way.Length() - FromWall);
        }

        return free;
    }
}
