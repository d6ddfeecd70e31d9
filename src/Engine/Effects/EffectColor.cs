namespace Arena.Engine.Effects;

/// <summary>
/// A flat colour and how much of it the printed dots leave. Effects never turn into a veil: what fades breaks into dots.
/// </summary>
public readonly struct EffectColor(uint packed)
{
    private const uint SolidBits = 0xff000000;

    public static readonly EffectColor White = new(uint.MaxValue);

    /// <summary>Red in the lowest byte, the share of dots in the highest, as the graphics card reads it.</summary>
    public uint Packed => packed;

    public bool IsSolid => packed >= SolidBits;
    public bool IsGone => packed < 1u << 24;

    /// <summary>From a number written as 0xRRGGBB.</summary>
    public static EffectColor FromHex(int rgb, float cover = 1) =>
        new((uint)(rgb >> 16 & 255 | rgb & 0xff00 | (rgb & 255) << 16) | CoverBits(cover));

    public static EffectColor From(Color color) =>
        new(Byte(color.R) | Byte(color.G) << 8 | Byte(color.B) << 16 | CoverBits(color.A));

    public EffectColor Thinned(float share) => share >= 1 ? this : new(packed & ~SolidBits | CoverBits((packed >> 24) / 255f * share));

    /// <summary>Multiplied with another colour, its alpha included.</summary>
    public EffectColor Tinted(Color color)
    {
        if (color == Color.White) return this;
        return From(new(
            (packed & 255) / 255f * color.R,
            (packed >> 8 & 255) / 255f * color.G,
            (packed >> 16 & 255) / 255f * color.B,
            (packed >> 24) / 255f * color.A));
    }

    private static uint CoverBits(float cover) => Byte(cover) << 24;
    private static uint Byte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
