using Arena.Engine.Figures;

namespace Arena.Engine.Animation;

public enum ClipEnd
{
    /// <summary>The figure goes back to standing or walking.</summary>
    Return,
    Hold,
    Loop,
}

/// <summary>One move. Write clips with <see cref="ClipBuilder"/>.</summary>
public sealed record Clip(string Name, float Length, IPoseTrack Track)
{
    public ClipEnd End { get; init; }

    /// <summary>Seconds that the game waits for the move. The rest of the clip is its recovery, which walking breaks off.</summary>
    public float Duration { get => field > 0 ? field : Length; init; }

    /// <summary>Seconds in which the pose before melts into this clip.</summary>
    public float BlendIn { get; init; } = 0.12f;

    /// <summary>In order of time.</summary>
    public IReadOnlyList<ClipEvent> Events { get; init; } = [];

    public RootPath? Root { get; init; }

    /// <summary>How the figure looks while it plays.</summary>
    public Expression Face { get; init; }

    /// <summary>True when poses are written from the moving body, false when from where the clip began.</summary>
    public bool IsCarried { get; init; }

    /// <summary>The pose at a time, as seen from the moving body.</summary>
    public void Sample(float time, Pose into)
    {
        Track.Sample(time, into);
        if (Root is null || IsCarried) return;
        var (place, yaw) = Root.At(time);
        into.SeenFrom(place, yaw, into);
    }
}
