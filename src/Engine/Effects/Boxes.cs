namespace Arena.Engine.Effects;

/// <summary>The flat colours of a solid piece, by how its sides stand to the light.</summary>
public readonly record struct BoxTones(EffectColor Lit, EffectColor Middle, EffectColor Shade, EffectColor Ink);

/// <summary>Small solid boxes: splinters, stones, cartridges.</summary>
public static class Boxes
{
    /// <summary>Draws only the sides that the eye sees.</summary>
    /// <param name="half">From the centre to the sides.</param>
    /// <param name="edge">Metres of ink around it, or none.</param>
    public static void Box(this EffectCanvas canvas, Vector3 centre, Quaternion turn, Vector3 half, in BoxTones tones, float edge)
    {
        if (edge > 0) Sides(canvas, centre, turn, half, tones, edge);
        Sides(canvas, centre, turn, half, tones, 0);
    }

    private static void Sides(EffectCanvas canvas, Vector3 centre, Quaternion turn, Vector3 half, in BoxTones tones, float edge)
    {
        var grown = half + new Vector3(edge);
        var (x, y, z) = (turn.Right(), turn.Up(), turn.Forward());
        var isInk = edge > 0;
        Side(canvas, centre, x, half.X, grown.X, y * grown.Y, z * grown.Z, tones, isInk);
        Side(canvas, centre, y, half.Y, grown.Y, z * grown.Z, x * grown.X, tones, isInk);
        Side(canvas, centre, z, half.Z, grown.Z, x * grown.X, y * grown.Y, tones, isInk);
    }

    private static void Side(
        EffectCanvas canvas, Vector3 centre, Vector3 axis, float half, float distance, Vector3 a, Vector3 b, in BoxTones tones, bool isInk)
    {
        var towardsEye = Vector3.Dot(canvas.Eye - centre, axis);
        if (MathF.Abs(towardsEye) <= half) return;
        var normal = axis * MathF.Sign(towardsEye);
        var middle = centre + normal * distance;
        canvas.Quad(middle - a - b, middle + a - b, middle + a + b, middle - a + b, isInk
            ? tones.Ink
            : tones.At(Vector3.Dot(normal, canvas.Light)));
    }

    private static EffectColor At(this in BoxTones tones, float light) => light switch
    {
        > 0.60f => tones.Lit,
        > 0.05f => tones.Middle,
        _ => tones.Shade,
    };
}
