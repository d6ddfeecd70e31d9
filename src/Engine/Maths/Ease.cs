namespace Arena.Engine.Maths;

/// <summary>How a movement begins and ends: from 0 to 1 over 0 to 1.</summary>
public static class Ease
{
    public static float Linear(float x) => x;
    public static float InQuad(float x) => x * x;
    public static float OutQuad(float x) => 1 - (1 - x) * (1 - x);
    public static float InOutQuad(float x) => x < 0.5f ? 2 * x * x : 1 - 2 * (1 - x) * (1 - x);
    public static float InCubic(float x) => x * x * x;
    public static float OutCubic(float x) => 1 - MathF.Pow(1 - x, 3);
    public static float Smooth(float x) => x * x * (3 - 2 * x);

    /// <summary>0 up to one value, 1 from the other on, smooth between.</summary>
    public static float Smooth(float from, float to, float x) => Smooth(Math.Clamp((x - from) / (to - from), 0, 1));

    /// <summary>Shoots past its end and comes back.</summary>
    public static Func<float, float> OutBack(float overshoot = 1.7f) =>
        x => 1 + (overshoot + 1) * MathF.Pow(x - 1, 3) + overshoot * MathF.Pow(x - 1, 2);

    public static Func<float, float> By(Curve curve) => x => curve.At(x * curve.Length);
}
