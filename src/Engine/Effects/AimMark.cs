namespace Arena.Engine.Effects;

/// <summary>
/// The end of a marksman's laser. While he aims it closes in and the line grows thicker; in the last fifth both blink: now dodge.
/// </summary>
public sealed class AimMark : DrawnEffect, ILateUpdate
{
    private static readonly EffectColor Red = EffectColor.FromHex(0xFF2F4A);
    private static readonly EffectColor Bright = EffectColor.FromHex(0xFFFCEB);
    private static readonly EffectColor Ink = EffectColor.FromHex(0x3A0A24);

    /// <summary>So bright that any colour turns almost white.</summary>
    private static readonly Color Glare = new(4, 4, 4);

    private float _age;

    /// <summary>The line that leads here. It shares width and blinking.</summary>
    public LineDrawer? Line { get; set; }

    /// <summary>Seconds from the start to the shot, or 0 if he only shows where he looks.</summary>
    public float ChargeTime { get; set; }

    public float Charge => ChargeTime > 0 ? MathF.Min(1, _age / ChargeTime) : 0;

    private bool IsBlinking => Charge > 0.8f && _age % 0.1f < 0.05f;

    public void LateUpdate(float deltaTime)
    {
        _age += deltaTime;
        if (Line is null) return;
        Line.WidthMultiplier = 1 + 2 * Charge * Charge;
        Line.Color = IsBlinking ? Glare : Color.White;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _age = 0;
    }

    protected internal override void Draw(EffectCanvas canvas)
    {
        var (centre, size) = canvas.Pull(Transform.Position, 0.25f);
        var radius = (0.19f - 0.10f * Charge) * size;
        var ink = canvas.InkAt(centre) * 0.4f;
        var width = canvas.AtLeast(centre, 0.012f + 0.024f * Charge * Charge, 2 + 2 * Charge) * 1.2f;
        var tone = IsBlinking ? Bright : Red;
        var ring = canvas.Facing(centre, radius, _age * 3);
        canvas.Fill(FlatShapes.Circle, ring, Ink, hole: 0.72f, grown: ink);
        canvas.Fill(FlatShapes.Circle, ring, tone, hole: 0.72f);
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(_age * 3 + i * MathF.PI / 2);
            var outwards = canvas.Right * cos + canvas.Up * sin;
            canvas.InkedLine(centre + outwards * (radius * 1.12f), centre + outwards * (radius * 1.7f), width, tone, Ink, ink);
        }
    }
}
