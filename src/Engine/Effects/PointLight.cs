namespace Arena.Engine.Effects;

/// <summary>A lamp that can be switched and dimmed: a halo of printed dots, and a pool of them on the floor below.</summary>
public sealed class PointLight : DrawnEffect
{
    private const float FullIntensity = 15;
    private const int Rings = 3;

    public Color Color { get; set; } = Color.FromHex(0xFFE2A0);

    /// <summary>Fully lit at 15.</summary>
    public float Intensity { get; set; } = FullIntensity;

    /// <summary>Radius of the pool on the floor.</summary>
    public float Range { get; set; } = 2.5f;

    protected internal override void DrawOnFloor(EffectCanvas canvas) =>
        DrawRings(canvas, FlatPlace.Lying(Transform.Position with { Y = 0.012f }, Range), cover: 0.45f);

    protected internal override void Draw(EffectCanvas canvas) =>
        DrawRings(canvas, canvas.Facing(Transform.Position, Range * 0.22f), cover: 1);

    private void DrawRings(EffectCanvas canvas, in FlatPlace place, float cover)
    {
        var strength = cover * Math.Clamp(Intensity / FullIntensity, 0, 1);
        for (var ring = 0; ring < Rings; ring++)
            canvas.Fill(FlatShapes.Disc, place, EffectColor.From(Color).Thinned(strength / (1 << ring)), (ring + 1f) / Rings);
    }
}
