using Arena.Engine.Effects;
using Arena.Game.Cameras;

namespace Arena.Game.Combat.Blows;

/// <summary>A strength of blow: what it does to the figures, and what it asks of the main camera.</summary>
public sealed record FeltBlow(Blow Blow)
{
    /// <summary>As for <see cref="ICamShake"/>.</summary>
    public float Shake { get; init; }

    public EulerShakeSettings Roll { get; init; } = new();
    public ZoomSettings Zoom { get; init; } = new();
}
