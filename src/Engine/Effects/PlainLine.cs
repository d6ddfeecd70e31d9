namespace Arena.Engine.Effects;

/// <summary>A flat line with ink on both sides and, if it is wide enough, a bright core.</summary>
public sealed class PlainLine : ILineLook
{
    private float[] _widths = new float[16];

    public EffectColor Tone { get; init; } = EffectColor.White;
    public EffectColor Ink { get; init; } = EffectColor.FromHex(0x140A1C);
    public EffectColor? Core { get; init; }

    /// <summary>Width of the ink, as a multiple of the fighters' own.</summary>
    public float Edge { get; init; } = 0.4f;

    /// <summary>It never gets thinner than this in the picture.</summary>
    public float FewestPixels { get; init; } = 2;

    public void Draw(EffectCanvas canvas, ReadOnlySpan<Vector3> points, float startWidth, float endWidth, Color tint)
    {
        if (_widths.Length < points.Length) _widths = new float[points.Length * 2];
        var widths = _widths.AsSpan(0, points.Length);
        for (var i = 0; i < points.Length; i++)
            widths[i] = canvas.AtLeast(points[i], float.Lerp(startWidth, endWidth, i / (points.Length - 1f)), FewestPixels);

        var nearEnd = Vector3.DistanceSquared(points[0], canvas.Eye) < Vector3.DistanceSquared(points[^1], canvas.Eye)
            ? points[0]
            : points[^1];
        canvas.Band(points, widths, Ink.Tinted(tint), canvas.InkAt(nearEnd) * Edge);
        canvas.Band(points, widths, Tone.Tinted(tint));
        if (Core is not { } core) return;
        foreach (ref var width in widths) width *= 0.35f;
        canvas.Band(points, widths, core.Tinted(tint));
    }
}
