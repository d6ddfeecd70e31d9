namespace Arena.Content.Demonstrations;

/// <summary>A blot on the floor below a figure. A film has no floor, so this is what tells a jump from standing.</summary>
internal sealed class PrintedShadow(FigureRenderer figure) : DrawnEffect
{
    private const float Radius = 0.55f;

    private static readonly EffectColor Tone = EffectColor.From(Inks.Plum);

    /// <summary>All other effects on the floor lie over it.</summary>
    protected override float Overlap => -100;

    protected override void DrawOnFloor(EffectCanvas canvas)
    {
        var hips = figure.Middle;
        var radius = Radius * figure.Figure.Proportions.Scale / Math.Max(1, hips.Y * 0.7f);
        canvas.Fill(FlatShapes.Circle, FlatPlace.Lying(hips.Flat(), radius), Tone);
    }
}
