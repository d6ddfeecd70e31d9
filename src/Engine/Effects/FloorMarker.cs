namespace Arena.Engine.Effects;

/// <summary>Where something will come down, and when: the inner disc grows until it fills the ring. The object's size scales it.</summary>
public sealed class FloorMarker : DrawnEffect, ILateUpdate
{
    private const float PopTime = 0.1f;
    private static readonly EffectColor Ink = EffectColor.FromHex(0x3A0A24);
    private static readonly EffectColor Cream = EffectColor.FromHex(0xFFF0CF);
    private static readonly EffectColor Blink = EffectColor.FromHex(0xFFFCEB);

    private float _age;

    /// <summary>A warning lies over whatever else is on the floor.</summary>
    protected internal override float Overlap => 100;

    public float Radius { get; set; } = 1.2f;
    public Color Color { get; set; } = Color.FromHex(0xFF3B3A);

    /// <summary>It lies at this height, wherever its object hangs.</summary>
    public float Floor { get; set; }

    /// <summary>0 to 1. Written by whoever knows the time of landing, or by <see cref="FillTime"/>.</summary>
    public float Fill { get; set; }

    /// <summary>Seconds until it is full, or 0 if it does not fill by itself.</summary>
    public float FillTime { get; set; }

    public void LateUpdate(float deltaTime)
    {
        _age += deltaTime;
        if (FillTime > 0) Fill = MathF.Min(1, _age / FillTime);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _age = 0;
    }

    protected internal override void DrawOnFloor(EffectCanvas canvas)
    {
        var centre = Transform.Position with { Y = Floor + 0.015f };
        var radius = Radius * Transform.Scale.X * (1.5f - 0.5f * MathF.Min(1, _age / PopTime));
        if (radius < 0.01f) return;

        var angle = _age * 0.8f;
        var ink = canvas.InkAt(centre) * 1.2f;
        var tone = Fill > 0.75f && _age % 0.12f < 0.06f ? Blink : EffectColor.From(Color);
        var ring = FlatPlace.Lying(centre, radius, angle);
        canvas.Fill(FlatShapes.Circle, ring, tone.Thinned(0.3f));
        if (Fill > 0.02f)
            canvas.Fill(FlatShapes.Circle, FlatPlace.Lying(centre, radius * 0.84f * Fill), EffectColor.From(Color).Thinned(0.85f));
        canvas.Fill(FlatShapes.Circle, ring, Ink, hole: 0.81f, grown: ink);
        canvas.Fill(FlatShapes.Circle, ring, tone, hole: 0.88f);
        canvas.Fill(FlatShapes.Circle, ring, Cream, 0.88f, 0.81f);
        for (var i = 0; i < 4; i++) DrawWedge(canvas, centre, angle + i * MathF.PI / 2, radius, tone, ink);
    }

    /// <summary>Four wedges close in on the ring.</summary>
    private void DrawWedge(EffectCanvas canvas, Vector3 centre, float angle, float radius, EffectColor tone, float ink)
    {
        var (sin, cos) = MathF.SinCos(angle);
        var outwards = new Vector3(cos, 0, sin);
        var across = new Vector3(-sin, 0, cos);
        var middle = centre + outwards * (radius * (1.32f - 0.22f * Fill));
        var size = radius * 0.15f;
        canvas.Triangle(
            middle - outwards * (size * 1.25f + ink * 2),
            middle + outwards * (size + ink) + across * (size + ink * 2),
            middle + outwards * (size + ink) - across * (size + ink * 2), Ink);
        canvas.Triangle(middle - outwards * (size * 1.25f), middle + (outwards + across) * size, middle + (outwards - across) * size, tone);
    }
}
