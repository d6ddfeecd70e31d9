using System.Numerics;
using System.Runtime.CompilerServices;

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

internal sealed class FillLayer(Vector4 color) : GroundLayer
{
    public override void Paint(in GroundRow row) => row.Colors.Fill(color);
}

/// <summary>Covers a shape with a colour, or with a darker tone of what lies below.</summary>
/// <param name="kept">How much of the colour below stays in the new one.</param>
internal sealed class ShapeLayer<TShape>(TShape shape, Vector4 color, float kept, float strength) : GroundLayer
    where TShape : struct, IGroundShape
{
    private readonly (Vector2 Low, Vector2 High) _bounds = shape.Bounds;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Paint(in GroundRow row)
    {
        if (row.Z < _bounds.Low.Y - row.Texel || row.Z > _bounds.High.Y + row.Texel) return;
        var colors = row.Colors;
        var (first, end) = row.Columns(_bounds.Low.X, _bounds.High.X);
        for (var i = first; i < end; i++)
        {
            var cover = row.Cover(shape.DistanceTo(row.XOf(i), row.Z)) * strength;
            if (cover > 0) colors[i] = Vector4.Lerp(colors[i], color + colors[i] * kept, cover);
        }
    }
}

internal sealed class SlabLayer(float width, float depth, float joint, float unevenness, bool isShifted, float jointShade) : GroundLayer
{
    /// <summary>Plates are counted from far outside, so that no number is negative.</summary>
    private const float Origin = 60;

    private const float JointStrength = 0.9f;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Paint(in GroundRow row)
    {
        var colors = row.Colors;
        var across = (row.Z + Origin) / depth;
        var rank = (int)across;
        var toRankJoint = MathF.Min(across - rank, 1 - across + rank) * depth;
        var shift = isShifted && (rank & 1) == 1 ? 0.5f : 0;
        var number = -1;
        var shade = 1f;
        for (var i = 0; i < colors.Length; i++)
        {
            var along = (row.XOf(i) + Origin) / width + shift;
            if ((int)along != number)
            {
                number = (int)along;
                shade = 1 - unevenness + 2 * unevenness * Chance(number, rank);
            }

            var toJoint = MathF.Min(MathF.Min(along - number, 1 - along + number) * width, toRankJoint);
            var cover = row.Cover(toJoint - joint / 2) * JointStrength;
            colors[i] *= shade * (1 - cover * (1 - jointShade));
        }
    }

    /// <summary>From 0 to 1, always the same for the same plate.</summary>
    private static float Chance(int column, int rank)
    {
        var hash = (uint)(column * 73856093 ^ rank * 19349663);
        hash ^= hash >> 13;
        hash *= 0x5bd1e995;
        hash ^= hash >> 15;
        return hash % 1000 / 1000f;
    }
}
