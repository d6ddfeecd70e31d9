namespace Arena.Content.Effects;

/// <summary>
/// Where a web line ends it spreads into strands and holds on. It opens along the object's forward; the object's size scales it.
/// </summary>
public sealed class WebFan : DrawnEffect
{
    private const int StrandCount = 6;
    private const float StrandWidth = 0.022f;
    private const string TintColor = "_TintColor";

    private static readonly EffectColor Ink = EffectColor.FromHex(0x140A1C);

    public EffectColor Tone { get; set; } = RopeStyle.Silk.Tone;
    public float Length { get; init; } = 0.3f;
    public float Radius { get; init; } = 0.16f;
    public Material Material { get; } = new((TintColor, Vector4.One));

    protected override void Draw(EffectCanvas canvas)
    {
        var tint = Material.GetColor(TintColor);
        var (tip, scale) = (Transform.Position, Transform.Scale);
        var end = tip + Transform.Forward * (Length * scale.Z);
        var (right, up) = (Transform.Right * (Radius * scale.X), Transform.Up * (Radius * scale.Y));
        var width = canvas.AtLeast(tip, StrandWidth, 2);
        var edge = canvas.InkAt(tip) * 0.5f;
        for (var i = 0; i < StrandCount; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / StrandCount);
            canvas.InkedLine(tip, end + right * cos + up * sin, width, Tone.Tinted(tint), Ink.Tinted(tint), edge);
        }
    }
}
