using static Arena.Engine.Effects.PieceFace;
using static Arena.Engine.Effects.PieceSpray;

namespace Arena.Content.Effects;

/// <summary>Each ultimate shows its hero's colours. Unless they say otherwise, play them at the feet.</summary>
public static class UltimateEffects
{
    private const int Black = 0x140A1C;

    private static readonly EffectPaint Teal = new(Black, 1.3f, new(0x1FC2B4), new(0xD6FFF6, 0.5f));
    private static readonly EffectPaint Magenta = new(Black, 1.1f, 0xE83A8C);
    private static readonly EffectPaint Violet = new(Black, 1.1f, 0x8E5BE8);
    private static readonly EffectPaint Heraldic = new(Black, 1.5f, new(0xFFCF3A), new(0x3FB86A, 0.8f), new(0xFFF3B0, 0.26f));

    private static readonly FlatShape Shield =
        FlatShape.Polygon(0.72f, 0.8f, 0, 1, -0.72f, 0.8f, -0.72f, -0.2f, -0.46f, -0.7f, 0, -1, 0.46f, -0.7f, 0.72f, -0.2f);

    /// <summary>Lynx. A hit effect.</summary>
    public static readonly EffectRecipe Scratch = new("scratch",
        HitEffects.Shards(5, Teal, 0.05f, 11) with { Start = 0.2f, Speed = 3, Drag = 7, Life = 0.2f, StaysBehind = true },
        new EffectPart
        {
            Shape = EffectShapes.Star, Paint = Paints.Hot, Size = 0.34f, Life = 0.14f, Opens = 0.25f, Near = 0.45f, StaysBehind = true,
        })
    {
        Pace = EffectPace.Lively,
    };

    public static readonly EffectRecipe ClawStorm = new("claw-storm",
        Crater(1.8f), Wave(Teal, 3.4f, 0.4f), Wave(Paints.HotWave, 2.4f, 0.32f),
        Spikes(Teal, 18, speed: 7, lift: 7), Dust(16, speed: 7), Word("MEOWCH!"));

    public static readonly EffectRecipe CircusRing = new("circus-ring",
        Wave(Magenta, 2.6f, 0.3f), Wave(Violet, 1.9f, 0.3f),
        new EffectPart
        {
            Shape = EffectShapes.FivePoints, Paint = Paints.Yellow, Spray = AlongFloor, Count = 9, IsEven = true, Start = 0.7f, High = 1.2f,
            Speed = 6, Lift = 3.4f, Drag = 4, Size = 0.15f, To = 0.1f, Spin = 1.5f, Life = 0.45f, IsApart = true,
        });

    public static readonly EffectRecipe Ovation = new("ovation",
        [Wave(Magenta, 4.2f, 0.45f), Wave(Violet, 3.2f, 0.4f), .. Confetti(26, speed: 6, lift: 11, life: 1.8f), Word("BRAVO!")]);

    /// <summary>Vanguard. Play it at the chest: a row of shields that advances with him.</summary>
    public static readonly EffectRecipe BattleLine = new("battle-line",
        new EffectPart
        {
            Shape = Shield, Paint = Heraldic, Spray = AlongFloor, Along = 0.56f, Count = 9, IsEven = true,
            Start = 1.2f, Speed = 9, Drag = 5,
            Size = 0.5f, From = 0.5f, Pop = 0.08f, Life = 0.4f, Fades = 0.5f, Turn = 0, IsUpright = true, IsApart = true,
        });

    public static readonly EffectRecipe Rubble = new("rubble",
        Crater(2), Wave(Paints.HotWave, 3, 0.36f), Stones(14, size: 0.2f, speed: 3.6f, lift: 5), Dust(14, speed: 6.5f));

    public static readonly EffectRecipe Demolition = new("demolition",
        Crater(4), Wave(Paints.HotWave, 4, 0.42f), Wave(Paints.Wave, 5.4f, 0.55f),
        Stones(26, size: 0.32f, speed: 4.6f, lift: 8), Dust(24, speed: 11) with { Size = 0.42f, Life = 0.8f }, Word("KRAKOOM!"));

    /// <summary>Comet. Play it at the chest.</summary>
    public static readonly EffectRecipe Embers = new("embers",
        new EffectPart
        {
            Shape = EffectShapes.Puff, Paint = Paints.Fire, Along = 0.7f, Count = 6, Gap = 0.02f, Start = 0.8f, Speed = 8, SpeedVary = 0.4f,
            Drag = 5, Size = 0.17f, SizeVary = 0.3f, To = 0.05f, Life = 0.3f,
        });

    /// <summary>Play it at the chest: rays that fall inwards.</summary>
    public static readonly EffectRecipe Collapse = new("collapse",
        HitEffects.Shards(16, Paints.HotShard, 0.05f, 9) with { Gap = 0.012f, Start = 2.6f, Speed = -10, Life = 0.22f, Near = -0.3f });

    public static readonly EffectRecipe Supernova = new("supernova",
        new EffectPart { Shape = EffectShapes.Puddle, Paint = Paints.Scar, Face = PieceFace.Floor, Size = 1.6f, Life = 1, Fades = 0.1f },
        Wave(Paints.HotWave, 5.2f, 0.5f), Wave(Paints.Wave, 3.8f, 0.4f),
        new EffectPart
        {
            Shape = EffectShapes.HugeStar, Paint = Paints.Blast, Lift = 18, Drag = 12, Size = 2.8f, From = 0.4f, Pop = 0.1f, To = 1.2f,
            Life = 0.4f, Opens = 0.3f, Near = -1,
        },
        Dust(26, speed: 15) with { Paint = Paints.Fire, Size = 0.44f, Lift = 1.6f, Life = 0.6f },
        Spikes(Paints.HotShard, 20, speed: 9, lift: 9), Word("FWOOM!"));

    public static IEnumerable<EffectRecipe> All =>
        [Scratch, ClawStorm, CircusRing, Ovation, BattleLine, Rubble, Demolition, Embers, Collapse, Supernova];

    /// <summary>So many pieces of each of four colours.</summary>
    internal static IEnumerable<EffectPart> Confetti(int count, float speed, float lift, float life) =>
        ((int[])[0xE83A8C, 0x8E5BE8, 0xFFD628, 0x3FD8E8]).Select(color => new EffectPart
        {
            Shape = FlatShapes.Kite, Paint = new(Black, 0.6f, color), Count = count, Start = 0.2f, High = 0.6f, Speed = speed,
            SpeedVary = 0.7f, Lift = lift, Gravity = 5, Drag = 3, Size = 0.075f, SizeVary = 0.3f, To = 0.4f, Spin = 2.5f, Flips = true,
            Life = life, LifeVary = 0.25f, IsApart = true,
        });

    private static EffectPart Crater(float size) => new()
    {
        Shape = EffectShapes.Cracks, Paint = Paints.Scar, Face = PieceFace.Floor, Size = size, From = 0.6f, Pop = 0.05f, Life = 1.4f,
        Fades = 0.6f,
    };

    private static EffectPart Wave(EffectPaint paint, float size, float life) => new()
    {
        Shape = EffectShapes.JaggedRing, Paint = paint, Face = PieceFace.Floor, Size = size, From = 0.2f, Pop = life * 0.8f, Life = life,
        Opens = -0.8f,
    };

    private static EffectPart Spikes(EffectPaint paint, int count, float speed, float lift) => new()
    {
        Shape = FlatShapes.Kite, Paint = paint, Face = Flight, Spray = AlongFloor, Count = count,
        IsEven = true, Start = 0.8f, Speed = speed,
        SpeedVary = 0.3f, Lift = lift, Drag = 4, Size = 0.07f, Long = 9, To = 0.1f, Life = 0.45f, LifeVary = 0.2f,
    };

    private static EffectPart Stones(int count, float size, float speed, float lift) => new()
    {
        Paint = Paints.Stone, Face = PieceFace.Solid, Spray = AlongFloor, Count = count, IsEven = true, Start = 0.9f, Speed = speed,
        SpeedVary = 0.6f, Lift = lift, Gravity = 16, Size = size, SizeVary = 0.5f, Long = 1.4f, Spin = 1.5f, To = 0.3f, Life = 1.1f,
        LifeVary = 0.2f,
    };

    private static EffectPart Dust(int count, float speed) =>
        FloorEffects.Dust(count, 0.26f) with
        {
            IsEven = true,
            Start = 0.8f,
            Speed = speed,
            SpeedVary = 0.15f,
            Lift = 0.5f,
            Drag = 4,
            Life = 0.55f,
        };

    private static EffectPart Word(string word) => HitEffects.Shout(word) with { Start = 2.5f, Size = 0.24f, Life = 0.8f };
}
