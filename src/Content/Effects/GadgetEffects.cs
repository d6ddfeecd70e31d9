/*
 * Builds the effects of thrown and fired gadgets, partly from pieces borrowed from HitEffects,
 * BodyEffects and UltimateEffects. Recipes of fixed length are static fields, and All passes them
 * to EffectBook, except Gleam, whose parts repeat for as long as the weapon lies there. AcidPuddle
 * and LaughingGas are methods, because their length is known only to the caller. They copy parts
 * of BodyEffects.PoisonPool and PoisonCloud by index, so reordering the parts there changes these
 * two as well.
 */
namespace Arena.Content.Effects;

/// <summary>What is seen of bottles, grenades, drawn guns and rockets.</summary>
public static class GadgetEffects
{
    /// <summary>
    /// The same value as the private Black in Paints; change both to keep the dark colour alike in
    /// all effects.
    /// </summary>
    private const int Black = 0x140A1C;

    /// <summary>
    /// Shared by the ring of Popper and by LaughingGas, which puts it over the acid colours of the
    /// parts it copies.
    /// </summary>
    private static readonly EffectPaint Pink = new(Black, 1.3f, new(0xD85BC8), new(0xFFB8EE, 0.8f, 0.14f));
    /// <summary>
    /// Its first colour is also the Outer of Flare, so the flying flare and its hit match only
    /// while both are changed together.
    /// </summary>
    private static readonly EffectPaint FlareLight = new(Black, 1.6f, new(0xFF6A28), new(0xFFB42E, 0.7f), new(0xFFFCEB, 0.42f));

    /// <summary>
    /// Outer is left at its default here, unlike in Flare.
    /// </summary>
    public static readonly FlyingStrokeLook Buckshot = new() { Length = 2.4f, Width = 0.24f };
    public static readonly FlyingStrokeLook Flare = new() { Length = 3, Width = 0.16f, Outer = EffectColor.FromHex(0xFF6A28) };

    /// <summary>
    /// The shards come from HitEffects.Shards, but this recipe is not made by Blow. It gets neither
    /// the Lively pace nor StaysBehind, so it moves with whatever carries it.
    /// </summary>
    public static readonly EffectRecipe Glass = new("glass",
        HitEffects.Shards(10, Paints.ColdShard, 0.035f, 3) with { Arc = 0.5f, Start = 0.15f, Speed = 4, Gravity = 12, Life = 0.45f },
        new EffectPart { Shape = EffectShapes.Star, Paint = Paints.Glint, Size = 0.4f, Life = 0.12f, Opens = 0.3f, Near = 0.5f });

    /// <summary>
    /// The collection brackets are needed to splice in the confetti, which is a sequence of parts
    /// and not a single one. The shout begins at 2.3 instead of the usual 1.2 and is larger, 0.24
    /// against 0.13.
    /// </summary>
    public static readonly EffectRecipe Popper = new("popper",
    [
        new EffectPart
        {
            Shape = EffectShapes.JaggedRing, Paint = Pink, Face = PieceFace.Floor, Size = 2.2f, From = 0.3f, Pop = 0.24f, Life = 0.32f,
            Opens = -0.6f,
        },
        .. UltimateEffects.Confetti(12, speed: 5, lift: 7, life: 1.3f),
        new EffectPart { Shape = EffectShapes.HugeStar, Paint = Paints.Critical, Size = 1.2f, Life = 0.16f, Opens = 0.4f, Near = 0.6f },
        HitEffects.Shout("POP!", "TADA!") with { Start = 2.3f, Size = 0.24f, Life = 0.7f },
    ]);

    /// <summary>Play it at the muzzle, looking along the barrel.</summary>
    public static readonly EffectRecipe BigMuzzle = new("big-muzzle",
        new EffectPart
        {
            Shape = EffectShapes.Puff, Paint = Paints.Smoke, Along = 0.75f, Count = 9, Delay = 0.03f,
            Speed = 5, SpeedVary = 0.6f, Lift = 0.5f,
            Drag = 6, Size = 0.17f, SizeVary = 0.3f, To = 0.05f, Life = 0.5f, StaysBehind = true,
        },
        new EffectPart
        {
            Shape = FlatShapes.Kite, Paint = Paints.HotShard, Face = PieceFace.Flight, Along = 0.82f,
            Count = 10, Speed = 16, SpeedVary = 0.4f,
            Drag = 4, Size = 0.03f, Long = 8, To = 0.2f, Life = 0.2f, StaysBehind = true,
        },
        new EffectPart
        {
            Shape = EffectShapes.Flare, Paint = Paints.Blast, Face = PieceFace.Flight, Along = 1, Start = 0.45f, Size = 0.42f, Long = 1.9f,
            From = 1, To = 0.6f, Life = 0.09f, Near = 0.1f,
        });

    /// <summary>
    /// StaysBehind is written out on both parts, because only HitEffects.Blow adds it by itself. A
    /// new part needs it too, or it would travel on with its carrier while the others stay.
    /// RocketBurst follows the same rule, and its smoke has a Delay of 0.1, exactly the Life of its
    /// star. In BigMuzzle only the flare lacks it, so the flash keeps to the barrel while smoke and
    /// sparks are left in the air.
    /// </summary>
    public static readonly EffectRecipe FlareHit = new("flare-hit",
        HitEffects.Shards(10, FlareLight, 0.04f, 5) with
        {
            Start = 0.3f,
            Speed = 5,
            Gravity = 7,
            Drag = 4,
            Life = 0.45f,
            StaysBehind = true,
        },
        new EffectPart
        {
            Shape = EffectShapes.LargeStar, Paint = FlareLight, Size = 0.5f, Life = 0.2f, Opens = 0.25f, Near = 0.45f, StaysBehind = true,
        });

    /// <summary>Small enough for six at a time.</summary>
    public static readonly EffectRecipe RocketBurst = new("rocket-burst",
        new EffectPart
        {
            Shape = EffectShapes.Puff, Paint = Paints.Smoke, Count = 5, Delay = 0.1f, Start = 0.25f, Speed = 1.4f, Lift = 1.6f, Drag = 3,
            Size = 0.26f, SizeVary = 0.25f, To = 0.04f, Life = 0.5f, StaysBehind = true,
        },
        new EffectPart
        {
            Shape = EffectShapes.Puff, Paint = Paints.Fire, Count = 8, Start = 0.25f, Speed = 3.4f, Lift = 1.8f, Drag = 7, Size = 0.32f,
            SizeVary = 0.25f, To = 0.04f, Life = 0.36f, StaysBehind = true,
        },
        new EffectPart
        {
            Shape = EffectShapes.LargeStar, Paint = Paints.Blast, Size = 0.8f, Life = 0.1f, Opens = 0.5f, Near = 0.6f, StaysBehind = true,
        });

    /// <summary>Over a weapon that can be picked up, for as long as it lies there.</summary>
    public static readonly EffectRecipe Gleam = new("gleam",
        new EffectPart
        {
            Shape = FlatShapes.Circle, Paint = Paints.PowerRing, Face = PieceFace.Floor, Repeats = true,
            Size = 0.62f, From = 0.5f, Pop = 0.7f,
            Life = 0.9f, Opens = -3,
        },
        new EffectPart
        {
            Shape = EffectShapes.Glint, Paint = Paints.Glint, Count = 2, Repeats = true, Gap = 0.35f,
            Wide = 0.25f, Lift = 0.7f, Size = 0.13f,
            From = 0.1f, Pop = 0.2f, To = 0.1f, Life = 0.7f, Turn = 0, Near = 0.3f,
        });

    /// <summary>
    /// Built again at each call from the same recipe fields. A new recipe must be added here to
    /// reach EffectBook and so be found by its name.
    /// </summary>
    public static IEnumerable<EffectRecipe> All => [Glass, Popper, BigMuzzle, FlareHit, RocketBurst];

    /// <param name="seconds">As long as it hurts.</param>
    public static EffectRecipe AcidPuddle(float seconds) => new("acid-puddle",
        BodyEffects.PoisonPool.Parts[0] with { Life = seconds, Fades = 0.85f },
        BodyEffects.PoisonPool.Parts[1],
        BodyEffects.PoisonCloud.Parts[0] with { Count = 8, Gap = 0.12f, Size = 0.2f, High = 0.2f, Life = 0.9f })
    {
        // The cloud pieces have a Life of 0.9, so the last of them start early enough to be gone
        // when the harm ends. Five seconds give 4.1; at 0.9 the result is zero, and below that it
        // is negative.
        Lasts = seconds - 0.9f,
    };

    /// <param name="seconds">As long as it hurts.</param>
    public static EffectRecipe LaughingGas(float seconds) => new("laughing-gas",
        BodyEffects.PoisonPool.Parts[0] with { Paint = Pink, Size = 2.1f, Life = seconds, Fades = 0.85f, Cover = 0.6f },
        BodyEffects.PoisonCloud.Parts[0] with { Paint = Pink, Wide = 1.6f, Life = 0.9f },
        HitEffects.Shout("HA!", "HEE!", "HO!") with { Repeats = true, Gap = 0.6f, Start = 2.6f, Wide = 1.2f, Life = 0.6f })
    {
        Lasts = seconds - 0.8f,
    };
}
