namespace Arena.Engine.Animation;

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
}
