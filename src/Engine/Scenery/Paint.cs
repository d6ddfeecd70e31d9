namespace Arena.Engine.Scenery;

/// <summary>A flat colour as places are painted with, written 0xRRGGBB.</summary>
public readonly record struct Paint(int Rgb)
{
    public Vector3 Value => Color.FromHex(Rgb).Rgb;

    public Paint Darker(float share) => Mix(0x000000, share);
    public Paint Lighter(float share) => Mix(0xFFFFFF, share);

    public Paint Mix(Paint other, float share)
    {
        var mixed = Vector3.Lerp(Value, other.Value, share) * 255;
        return new((int)mixed.X << 16 | (int)mixed.Y << 8 | (int)mixed.Z);
    }

    public static implicit operator Paint(int rgb) => new(rgb);
}
