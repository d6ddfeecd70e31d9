using System.Runtime.CompilerServices;

namespace Arena.Engine.Scenery;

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
