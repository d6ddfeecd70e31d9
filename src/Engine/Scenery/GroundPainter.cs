using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Arena.Engine.Drawing;

namespace Arena.Engine.Scenery;

/// <summary>
/// Makes the picture of a ground from its recipe: colours in the light of the place, and in alpha how deep a point lies
/// in the shadow of standing things. That is a distance, so shadows keep sharp edges from near.
/// </summary>
internal sealed class GroundPainter
{
    /// <summary>Over this many pixels the alpha of a shadow rises from 0 to 1.</summary>
    public const float ShadowEdge = 6;

    /// <summary>A ground and its belt are painted side by side, while the reward screens are drawn.</summary>
    private static readonly ParallelOptions HalfTheProcessors = new() { MaxDegreeOfParallelism = (Environment.ProcessorCount + 1) / 2 };

    private readonly GroundLayer[] _layers;
    private readonly GroundShadow[] _shadows;
    private readonly LampPools _pools;
    private readonly Vector4 _light;
    private readonly float _halfWidth;
    private readonly int _size;
    private readonly float _texel;

    private GroundPainter(GroundPaint paint, PlaceLight light, IEnumerable<GroundShadow> shadows, float halfWidth, int size)
    {
        _layers = [.. paint.Layers, new BorderDots()];
        _halfWidth = halfWidth;
        _size = size;
        _texel = 2 * halfWidth / size;
        _light = new(light.Atmosphere.Light, 0);
        _pools = new(light.Lamps, halfWidth);
        _shadows = [.. shadows.Where(IsNear)];
    }

    /// <param name="halfWidth">Metres from the middle of the place to the edges of the picture.</param>
    /// <param name="size">Pixels both ways.</param>
    public static PackedTexture Paint(GroundPaint paint, PlaceLight light, IEnumerable<GroundShadow> shadows, float halfWidth, int size)
    {
        var painter = new GroundPainter(paint, light, shadows, halfWidth, size);
        return new(size, painter.PaintBand);
    }

    private void PaintBand(int top, Memory<byte> band)
    {
        var length = _size * sizeof(uint);
        Parallel.For(0, band.Length / length, HalfTheProcessors, row =>
            PaintRow(top + row, MemoryMarshal.Cast<byte, uint>(band.Span.Slice(row * length, length))));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void PaintRow(int number, Span<uint> pixels)
    {
        var row = new GroundRow(stackalloc Vector4[_size], -_halfWidth, (number + 0.5f) * _texel - _halfWidth, _texel);
        foreach (var layer in _layers) layer.Paint(row);
        Span<float> depths = stackalloc float[_size];
        foreach (var shadow in _shadows) shadow.Darken(row, depths, ShadowEdge * _texel);
        for (var i = 0; i < pixels.Length; i++)
        {
            var color = row.Colors[i] * (_light + _pools.At(row.XOf(i), row.Z));
            color.W = depths[i];
            color = Vector4.Clamp(color, Vector4.Zero, Vector4.One) * 255;
            pixels[i] = (uint)color.X | (uint)color.Y << 8 | (uint)color.Z << 16 | (uint)color.W << 24;
        }
    }

    private bool IsNear(GroundShadow shadow) =>
        shadow.High.X > -_halfWidth && shadow.High.Y > -_halfWidth && shadow.Low.X < _halfWidth && shadow.Low.Y < _halfWidth;
}
