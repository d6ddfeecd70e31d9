namespace Arena.Engine.Audio;

/// <summary>How a sound depends on the place it comes from.</summary>
public readonly record struct Placement()
{
    private const float SpeedOfSound = 343;

    /// <summary>From 0, the same everywhere, to 1, a thing in the world.</summary>
    public float Blend { get; init; }

    /// <summary>Nearer than this it grows no louder.</summary>
    public float MinDistance { get; init; } = 1;

    /// <summary>Farther than this it is silent.</summary>
    public float MaxDistance { get; init; } = 500;

    public float DopplerLevel { get; init; }

    /// <summary>In degrees: 0 is a point, 180 surrounds the listener.</summary>
    public float Spread { get; init; }

    public SpatialGain Hear(in ListenerPose ears, Vector3 position, Vector3 velocity)
    {
        if (Blend <= 0) return SpatialGain.Plain;

        var way = position - ears.Position;
        var distance = way.Length();
        var direction = distance > .01f ? way / distance : Vector3.Zero;
        var loudness = 1 + (Fade(distance) - 1) * Blend;

        // Half the power on each side in the middle, all of it on one side at the far end. A sound at the nose has no side.
        var side = Vector3.Dot(direction, ears.Right) * Math.Min(1, distance) * (1 - Math.Clamp(Spread / 180, 0, 1)) * Blend;
        return new(loudness * MathF.Sqrt(1 - side), loudness * MathF.Sqrt(1 + side), Bend(ears, direction, velocity));
    }

    /// <summary>Half as loud at twice the distance, as in the open, and down to nothing where hearing ends.</summary>
    private float Fade(float distance)
    {
        if (distance <= MinDistance) return 1;
        if (distance >= MaxDistance) return 0;
        var past = (distance - MinDistance) / (MaxDistance - MinDistance);
        return MinDistance / distance * (1 - past * past);
    }

    private float Bend(in ListenerPose ears, Vector3 direction, Vector3 velocity)
    {
        var listener = Vector3.Dot(ears.Velocity, direction) * DopplerLevel * Blend;
        var source = Vector3.Dot(velocity, direction) * DopplerLevel * Blend;
        return Math.Clamp((SpeedOfSound + listener) / Math.Max(1, SpeedOfSound + source), .5f, 2);
    }
}
