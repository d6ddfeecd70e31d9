namespace Arena.Engine.Scenery;

/// <summary>One row of the picture of a ground while colours are laid on it.</summary>
internal readonly ref struct GroundRow(Span<Vector4> colors, float left, float z, float texel)
{
    public readonly Span<Vector4> Colors = colors;

    public float Z => z;

    /// <summary>Width of a pixel in metres.</summary>
    public float Texel => texel;

    public float XOf(int column) => left + (column + 0.5f) * texel;

    /// <summary>The pixels between two points, one more on either side.</summary>
    public (int First, int End) Columns(float from, float to) => (
        Math.Clamp((int)((from - left) / texel) - 1, 0, Colors.Length),
        Math.Clamp((int)((to - left) / texel) + 2, 0, Colors.Length));

    /// <summary>Share of a pixel that a shape covers, from the distance to its outline: soft over little more than a pixel.</summary>
    public float Cover(float distance) => Math.Clamp(0.5f - distance / (texel * 1.4f), 0, 1);
}

internal abstract class GroundLayer
{
    public abstract void Paint(in GroundRow row);
}
