using static Arena.Engine.Effects.PieceFace;
using static Arena.Engine.Effects.PieceSpray;

namespace Arena.Content.Effects;

/// <summary>What heroes' slams, charges and landings leave behind. The outer ring of a shock wave is as wide as its reach.</summary>
public static class SlamEffects
{
    public static readonly EffectRecipe Quake = new("quake",
        [Cracks(2), Ring(Paints.HotWave, 2.5f, 0.34f), Ring(Paints.Wave, 3.5f, 0.44f), Rubble(18, 3.6f), DustRing(18, 7)]);

    public static readonly EffectRecipe Crater = new("crater",
        [.. Quake.Parts, HitEffects.Shout("WHOOM!") with { Start = 2.2f, Size = 0.26f, Life = 0.6f }]);

    public static readonly EffectRecipe Aftershock = new("aftershock",
        Cracks(1.6f), Ring(Paints.Wave, 4, 0.4f), Ring(Paints.HotWave, 3, 0.36f) with { Delay = 0.1f }, DustRing(14, 8));

    /// <summary>A crown of golden rays.</summary>
    public static readonly EffectRecipe Crown = new("crown",
        Cracks(1.1f), Ring(Paints.PowerRing, 3.2f, 0.46f), Ring(Paints.Wave, 2.2f, 0.34f),
        new EffectPart
        {
            Shape = FlatShapes.Kite, Paint = Paints.Power, Face = Flight, Spray = AlongFloor, Count = 18, IsEven = true, Delay = 0.06f,
            Start = 2, Speed = 1.2f, Lift = 5.5f, Drag = 4, Size = 0.06f, Long = 8, To = 0.1f, Life = 0.5f,
        });

    public static readonly EffectRecipe Fanfare = new("fanfare",
        Ring(Paints.PowerRing, 3.2f, 0.4f), Ring(Paints.Wave, 2.2f, 0.3f), Stars(Paints.Critical, 3.8f), Stars(Paints.Yellow, 6.5f));

    public static readonly EffectRecipe Impact = new("impact",
        new EffectPart
        {
            Shape = EffectShapes.Puddle, Paint = Paints.Scar, Face = Floor, Size = 1.2f, From = 0.8f, Life = 1.2f, Fades = 0.15f,
        },
        Ring(Paints.HotWave, 3, 0.38f), Rubble(10, 3.4f),
        DustRing(16, 6) with { Paint = Paints.Smoke, Delay = 0.1f, Size = 0.3f, Lift = 1.6f, Life = 0.7f },
        DustRing(18, 7.5f) with { Paint = Paints.Fire, Size = 0.36f, Lift = 1.4f });

    /// <summary>Hang it on a body: the flames stay where it has been.</summary>
    public static readonly EffectRecipe Flames = new("flames",
        new EffectPart
        {
            Shape = EffectShapes.Puff, Paint = Paints.Fire, Count = 22, Gap = 0.014f, Wide = 0.16f, High = 0.3f, Lift = 0.9f,
            Size = 0.24f, SizeVary = 0.3f, From = 0.6f, To = 0.05f, Life = 0.34f, LifeVary = 0.2f, StaysBehind = true, Near = -0.3f,
        });

    /// <summary>The air that a blow pushes ahead of itself.</summary>
    public static readonly EffectRecipe Gust = new("gust",
        new EffectPart
        {
            Shape = FlatShapes.Kite, Paint = Paints.Wave, Face = Flight, Count = 14, Along = 0.76f, Start = 1, Speed = 13, SpeedVary = 0.4f,
            Drag = 5, Size = 0.045f, Long = 12, To = 0.1f, Life = 0.3f, LifeVary = 0.2f, StaysBehind = true,
        });

    /// <summary>Those that skills show under a unit's feet.</summary>
    public static IEnumerable<EffectRecipe> UnderFeet => [Quake, Crater, Aftershock, Crown, Fanfare, Impact];

    public static IEnumerable<EffectRecipe> All => [.. UnderFeet, Flames, Gust];

    private static EffectPart Cracks(float size) =>
        new()
        {
            Shape = EffectShapes.Cracks, Paint = Paints.Scar, Face = Floor, Size = size, From = 0.6f,
            Pop = 0.05f, Life = 1.4f, Fades = 0.6f
        };

    private static EffectPart Ring(EffectPaint paint, float radius, float life) => new()
    {
        Shape = EffectShapes.JaggedRing, Paint = paint, Face = Floor, Size = radius, From = 0.25f, Pop = life * 0.6f, Life = life,
        Opens = -0.6f,
    };

    private static EffectPart Rubble(int count, float speed) => new()
    {
        Paint = Paints.Stone, Face = PieceFace.Solid, Spray = AlongFloor, Count = count, IsEven = true,
        Start = 0.8f, Speed = speed, SpeedVary = 0.5f,
        Lift = 4.2f, Gravity = 14, Size = 0.16f, SizeVary = 0.4f, Long = 1.4f, Spin = 2, To = 0.3f, Life = 0.9f, LifeVary = 0.2f,
    };

    private static EffectPart DustRing(int count, float speed) => FloorEffects.Dust(count, 0.24f) with
    {
        IsEven = true,
        Start = 0.9f,
        Speed = speed,
        SpeedVary = 0.15f,
        Lift = 0.4f,
        Drag = 3.5f,
        From = 0.4f,
        Life = 0.5f,
        LifeVary = 0.2f,
    };

    private static EffectPart Stars(EffectPaint paint, float speed) => new()
    {
        Shape = EffectShapes.FivePoints, Paint = paint, Spray = AlongFloor, Count = 10, IsEven = true, Start = 0.6f, Speed = speed,
        SpeedVary = 0.3f, Lift = 4.5f, Gravity = 9, Drag = 2, Size = 0.14f, SizeVary = 0.3f, To = 0.2f,
        Life = 0.75f, Spin = 1, IsApart = true,
    };
}
