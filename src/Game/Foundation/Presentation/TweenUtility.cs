using Arena.Engine.Motion;

namespace Arena.Game.Foundation.Presentation;

/// <summary>A pulse: larger, back again, a rest.</summary>
public sealed record ScaleAnimationConfig
{
    /// <summary>Seconds of rest after each pulse.</summary>
    public float Delay { get; init; }

    public Vector3 Scale { get; init; } = Vector3.One;

    /// <summary>Seconds of each half.</summary>
    public float Duration { get; init; }

    public Func<float, float> Ease { get; init; } = Engine.Maths.Ease.InOutQuad;

    /// <summary>How many pulses; -1 is without end.</summary>
    public int Loop { get; init; } = -1;
}

public static class TweenUtility
{
    /// <summary>Pulses in real time, also in a pause.</summary>
    public static TweenSequence StartLoopScaling(this Transform transform, ScaleAnimationConfig cfg, Vector3 baseScale) =>
        SequenceFactory.Create(
                transform,
                () => transform.Scale(cfg.Scale, cfg.Duration).Ease(cfg.Ease),
                () => transform.Scale(baseScale, cfg.Duration).Ease(cfg.Ease))
            .Wait(cfg.Delay)
            .Loop(cfg.Loop);
}
