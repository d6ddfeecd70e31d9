using static Arena.Engine.Effects.PieceFace;
using static Arena.Engine.Effects.PieceSpray;

namespace Arena.Content.Effects;

/// <summary>Shots and blasts, and what flies between them.</summary>
public static class ShotEffects
{
    /// <summary>Play it at the muzzle, looking along the barrel.</summary>
    public static readonly EffectRecipe Muzzle = new("muzzle",
        new EffectPart
        {
            Shape = EffectShapes.Flare, Paint = Paints.Hot, Face = Flight, Along = 1, Start = 0.20f,
            Size = 0.17f, Long = 2.1f, From = 1, To = 0.5f, Life = 0.06f, Near = 0.1f,
        },
        new EffectPart
        {
            Shape = EffectShapes.Puff, Paint = Paints.Smoke, Along = 0.8f, Count = 3, Delay = 0.04f,
            Gap = 0.02f, Speed = 1.2f, Lift = 0.3f, Drag = 4,
            Size = 0.06f, From = 0.5f, To = 0.05f, Life = 0.3f, StaysBehind = true,
        },
        new EffectPart
        {
            Paint = Paints.Brass, Face = PieceFace.Solid, Speed = 0.6f, Lift = 2.2f,
            Gravity = 10, Size = 0.045f, Long = 2, Spin = 4, Life = 0.6f, StaysBehind = true,
        });

    public static readonly EffectRecipe Explosion = new("explosion",
        new EffectPart
        {
            Shape = EffectShapes.Puddle, Paint = Paints.Scar, Face = Floor, Size = 1.05f,
            Delay = 0.05f, From = 0.8f, Life = 1.4f, Fades = 0.3f
        },
        new EffectPart
        {
            Shape = EffectShapes.JaggedRing, Paint = Paints.Wave, Face = Floor, Size = 3.1f,
            From = 0.3f, Pop = 0.26f, Life = 0.34f, Opens = -0.4f
        },
        new EffectPart
        {
            Paint = Paints.Stone, Face = PieceFace.Solid, Count = 10, Start = 0.6f, Speed = 5, SpeedVary = 0.4f, Lift = 3.5f, Gravity = 13,
            Size = 0.14f, SizeVary = 0.4f, Long = 1.3f, Spin = 3, To = 0.4f, Life = 1, LifeVary = 0.2f,
        },
        Cloud(13, Paints.Smoke, 0.44f) with
        {
            Delay = 0.13f,
            Start = 0.45f,
            Speed = 2,
            Lift = 1.5f,
            Drag = 3,
            From = 0.5f,
            Pop = 0.08f,
            Life = 0.80f,
        },
        Cloud(13, Paints.Fire, 0.46f) with
        {
            Delay = 0.033f,
            Start = 0.40f,
            Speed = 3.4f,
            Lift = 0.9f,
            Drag = 7,
            From = 0.6f,
            Pop = 0.06f,
            Life = 0.44f,
        },
        HitEffects.Shards(12, Paints.HotShard, 0.07f, 7) with
        {
            Start = 0.9f,
            Speed = 8,
            SpeedVary = 0.4f,
            Drag = 5,
            Life = 0.34f,
            Near = 0,
        },
        new EffectPart
        {
            Shape = EffectShapes.HugeStar, Paint = Paints.Blast, Size = 1.25f, To = 1.1f, Life = 0.12f, Opens = 0.5f, Near = 0.6f,
        },
        HitEffects.Shout("BOOM!") with { Delay = 0.05f, Start = 1.5f, Size = 0.3f, Life = 0.6f });

    /// <summary>A spark lights up, and stays for long enough to be seen beside the next ones.</summary>
    public static readonly EffectRecipe Ignition = new("ignition",
        new EffectPart { Shape = EffectShapes.HugeStar, Paint = Paints.Hot, Size = 0.24f, From = 0.4f, To = 0.1f, Spin = 1, Life = 0.42f },
        HitEffects.Shards(5, Paints.HotShard, 0.03f, 5) with { Start = 0.15f, Speed = 2.5f, Drag = 5, Life = 0.22f, Near = 0 });

    /// <summary>Fire and soot out of the boss's chimneys.</summary>
    public static readonly EffectRecipe Belch = new("belch",
        Cloud(8, Paints.Smoke, 0.3f) with { Delay = 0.06f, Start = 0.3f, Speed = 1, Lift = 4.5f, Drag = 3, Life = 0.7f },
        Cloud(8, Paints.Fire, 0.28f) with { Start = 0.25f, Speed = 1.4f, Lift = 7, Drag = 5, Life = 0.36f });

    public static readonly FlyingStrokeLook Spark = new() { Length = 1.8f, Width = 0.12f, Outer = EffectColor.FromHex(0xFFD628) };

    public static readonly FlyingStrokeLook Coal = new()
    {
        Length = 3, Width = 0.42f, Outer = EffectColor.FromHex(0xFF6A28), Inner = EffectColor.FromHex(0xFFD628),
        Body = EffectColor.FromHex(0x3A2A52), Nose = EffectColor.FromHex(0xFF8A2B),
    };

    public static readonly FlyingStrokeLook Bullet = new();

    public static readonly FlyingStrokeLook Missile = new()
    {
        Length = 2.6f, Width = 0.2f, Outer = EffectColor.FromHex(0xFFB42E), Body = EffectColor.FromHex(0xE8E3D8),
    };

    /// <summary>A marksman's laser. Its end carries an <see cref="AimMark"/>.</summary>
    public static readonly PlainLine Laser =
        new() { Tone = EffectColor.FromHex(0xFF2F4A), Ink = EffectColor.FromHex(0x3A0A24), Core = EffectColor.FromHex(0xFFC9B8) };

    private static EffectPart Cloud(int count, EffectPaint paint, float size) => new()
    {
        Shape = EffectShapes.Puff, Paint = paint, Spray = Anywhere, Count = count, SpeedVary = 0.3f,
        Size = size, SizeVary = 0.25f, To = 0.04f, LifeVary = 0.25f,
    };
}
