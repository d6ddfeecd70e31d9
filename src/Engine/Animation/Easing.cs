using Arena.Engine.Maths;

namespace Arena.Engine.Animation;

/// <summary>How a pose is reached.</summary>
public enum Easing
{
    Linear,

    /// <summary>Speeds up.</summary>
    In,

    /// <summary>Slows down.</summary>
    Out,
    InOut,

    /// <summary>Nearly there at once.</summary>
    Snap,

    /// <summary>Passes through without stopping. Poses reached so in a row make one smooth way.</summary>
    Flow,
}

internal static class Easings
{
    /// <summary>The share of the way that is done after a share of the time.</summary>
    public static float At(this Easing easing, float x) => easing switch
    {
        Easing.In => Ease.InQuad(x),
        Easing.Out => Ease.OutQuad(x),
        Easing.InOut => Ease.Smooth(x),
        Easing.Snap => 1 - MathF.Pow(1 - x, 4),
        _ => x,
    };

    /// <summary>Softly from 0 to 1 while a value goes from one limit to the other.</summary>
    public static float Ramp(float from, float to, float value) =>
        Ease.Smooth(Math.Clamp((value - from) / (to - from), 0, 1));
}
