namespace Arena.Engine.Effects;

/// <summary>Two strands that cross again and again make a line a cord.</summary>
public sealed class CordLine : ILineLook
{
    private const int MostSamples = 48;
    private const float SamplesPerMetre = 8;
    private const float Twist = 9;

    private readonly Vector3[] _first = new Vector3[MostSamples];
    private readonly Vector3[] _second = new Vector3[MostSamples];
    private readonly float[] _widths = new float[MostSamples];

    public EffectColor Tone { get; init; } = EffectColor.FromHex(0xF4F6FF);
    public EffectColor Shade { get; init; } = EffectColor.FromHex(0xB9B6DC);
    public EffectColor Ink { get; init; } = EffectColor.FromHex(0x140A1C);
    public float FewestPixels { get; init; } = 2.6f;

    public void Draw(EffectCanvas canvas, ReadOnlySpan<Vector3> points, float startWidth, float endWidth, Color tint)
    {
        var count = Sample(canvas, points, startWidth, endWidth);
        if (count < 2) return;
        var first = _first.AsSpan(0, count);
        var second = _second.AsSpan(0, count);
        var widths = _widths.AsSpan(0, count);
        var ink = canvas.InkAt(points[points.Length / 2]) * 0.75f;
        canvas.Band(first, widths, Ink.Tinted(tint), ink);
        canvas.Band(second, widths, Ink.Tinted(tint), ink);
        canvas.Band(second, widths, Shade.Tinted(tint));
        canvas.Band(first, widths, Tone.Tinted(tint));
    }

    /// <summary>Walks the line in even steps, so that the twist does not depend on where its points lie.</summary>
    private int Sample(EffectCanvas canvas, ReadOnlySpan<Vector3> points, float startWidth, float endWidth)
    {
        var length = 0f;
        for (var i = 1; i < points.Length; i++) length += Vector3.Distance(points[i - 1], points[i]);
        if (length < 0.02f) return 0;

        var count = Math.Clamp((int)(length * SamplesPerMetre), Math.Min(points.Length * 2, MostSamples), MostSamples);
        int segment = 1;
        float start = 0, reach = Vector3.Distance(points[0], points[1]);
        for (var i = 0; i < count; i++)
        {
            var way = length * i / (count - 1);
            while (way > start + reach && segment < points.Length - 1)
            {
                start += reach;
                segment++;
                reach = Vector3.Distance(points[segment - 1], points[segment]);
            }

            var (from, to) = (points[segment - 1], points[segment]);
            var (before, after) = (points[Math.Max(segment - 2, 0)], points[Math.Min(segment + 1, points.Length - 1)]);
            var point = Splines.Between(before, from, to, after, reach > 0 ? MathF.Min(1, (way - start) / reach) : 0);
            var width = canvas.AtLeast(point, float.Lerp(startWidth, endWidth, way / length), FewestPixels);
            var side = canvas.SideOf(to - from, point) * (MathF.Sin(way * Twist) * width * 0.9f);
            (_first[i], _second[i], _widths[i]) = (point + side, point - side, width);
        }

        return count;
    }
}
