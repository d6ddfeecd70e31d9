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
        Easing.In => x * x,
        Easing.Out => 1 - (1 - x) * (1 - x),
        Easing.InOut => Smooth(x),
        Easing.Snap => 1 - MathF.Pow(1 - x, 4),
        _ => x,
    };

    public static float Smooth(float x) => x * x * (3 - 2 * x);

    public static float Smooth(float from, float to, float x) => Smooth(Math.Clamp((x - from) / (to - from), 0, 1));
}
