namespace Arena.Game.Foundation.Values;

/// <summary>A band on the ground round a point.</summary>
/// <param name="Center">In the world.</param>
/// <param name="Radius">Inner and outer.</param>
public readonly record struct Ring(Vector3 Center, Vector2 Radius);

public static class CircleAreasUtility
{
    /// <summary>Whether the first ring, taken as a full disc, reaches the band of the second.</summary>
    public static bool HasIntersection(Ring ring1, Ring ring2)
    {
        var distance = Vector3.Distance(ring1.Center, ring2.Center);
        if (distance <= ring2.Radius.X) return distance + ring1.Radius.Y >= ring2.Radius.X;
        return distance <= ring2.Radius.Y || distance < ring2.Radius.Y + ring1.Radius.Y;
    }

    /// <summary>Near the ring, level with its centre. It may lie further in than the inner radius.</summary>
    public static Vector3 GetRandomPoint(this RandomSource random, Ring ring) =>
        ring.Center + random.InsideCircle().OnGround() * ring.Radius.GetRandom(random);

    public static bool IsPointInRingArea(Ring ring, Vector3 point) => ring.Radius.IsBetween(Vector3.Distance(ring.Center, point));

    /// <summary>Tries some points round the second ring until one lies in the first one too.</summary>
    public static bool TryFindRandomPointInIntersectionOfRings(
        this RandomSource random, Ring ring1, Ring ring2, out Vector3 point, int iterations)
    {
        if (HasIntersection(ring1, ring2))
        {
            for (var i = 0; i < iterations; i++)
            {
                point = random.GetRandomPoint(ring2);
                if (IsPointInRingArea(ring1, point)) return true;
            }
        }

        point = Vector3.Zero;
        return false;
    }
}
