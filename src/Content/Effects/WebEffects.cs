using static Arena.Engine.Effects.PieceFace;
using static Arena.Engine.Effects.PieceSpray;

namespace Arena.Content.Effects;

public static class WebEffects
{
    private static readonly EffectPart Drops = new()
    {
        Shape = FlatShapes.Drop, Paint = Paints.WebDrop, Face = Flight, Spray = AcrossView, Count = 8, IsEven = true, Start = 0.2f,
        Speed = 3, SpeedVary = 0.4f, Gravity = 6, Drag = 3, Size = 0.028f, Long = 2.4f, To = 0.1f, Life = 0.34f, Near = 0.3f,
    };

    private static readonly EffectPart Blot = new()
    {
        Shape = EffectShapes.Splat, Paint = Paints.Web, Size = 0.33f, From = 0.45f, To = 0.85f, Pop = 0.05f, Life = 0.7f, Opens = 0.6f,
        Near = 0.3f,
    };

    /// <summary>Sticks to whom a web has hit.</summary>
    public static readonly EffectRecipe Splat = new("web-splat", Drops, Blot);

    /// <summary>The same for a streamer and for a hawser.</summary>
    public static readonly EffectRecipe Bow = Fastening("web-bow", Paints.Streamer), Knot = Fastening("web-knot", Paints.Hemp);

    /// <summary>Where a line arrives. It stays in that place, so it has to be gone before the victim is.</summary>
    public static readonly EffectRecipe Catch = new("web-catch", Drops, Blot with { Life = 0.16f, Opens = 0.3f });

    public static readonly FlyingStrokeLook Ball = new()
    {
        Length = 1.8f, Width = 0.2f, Outer = EffectColor.FromHex(0xC9C2EE), Inner = EffectColor.FromHex(0xF8F9FF),
        Body = EffectColor.FromHex(0xF8F9FF), Nose = EffectColor.FromHex(0xE4E2F6),
    };

    public static readonly CordLine Cord = new();

    private static EffectRecipe Fastening(string name, EffectPaint paint) =>
        new(name, Drops with { Paint = paint }, Blot with { Paint = paint, Size = 0.26f });
}
