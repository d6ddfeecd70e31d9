/*
 * Holds the recipes for blows that land, hurt the hero or are blocked. All of them go through
 * Blow, which copies each part with StaysBehind set and gives the recipe the Lively pace, so a
 * part need not set either. Shards and Shout supply half-finished parts, which recipes here and in
 * other effect classes complete in a with expression. Shards gives no Start, Speed or Life, so
 * each user must add them.
 */
using static Arena.Engine.Effects.PieceFace;
using static Arena.Engine.Effects.PieceSpray;

namespace Arena.Content.Effects;

/// <summary>
/// Blows. The star is complete in the frame of contact, then opens from inside, so that the face comes free by a quarter of its life.
/// </summary>
public static class HitEffects
{
    /// <summary>Stars are drawn nearer to the eye than the fighters, rings and rays farther: figures stay between them.</summary>
    private const float BeforeFighters = 0.45f;

    /// <summary>
    /// The bottom of a scale that climbs with the strength of the blow: star sizes run 0.31, 0.38,
    /// 0.54 and 0.60 up to Critical, and their lives 0.12, 0.17, 0.22 and 0.30. Keep that order
    /// when tuning one of them, or a weaker blow will look stronger.
    /// </summary>
    public static readonly EffectRecipe Light = Blow("hit-light",
        new EffectPart
        {
            Shape = EffectShapes.SmallStar, Paint = Paints.Yellow, Size = 0.31f, From = 0.8f,
            To = 1.15f, Life = 0.12f, Opens = 0.30f, Near = BeforeFighters
        });

    /// <summary>
    /// EffectPools also puts this one under SpawnerConstants.HitEffect, for blows without an effect
    /// of their own, so a change here is seen in those too. The shards keep the Near of 0.45 that
    /// Shards gives them, level with the star.
    /// </summary>
    public static readonly EffectRecipe Medium = Blow("hit-medium",
        Shards(6, Paints.Shard, 0.030f, 5) with { Start = 0.30f, Speed = 3.4f, SpeedVary = 0.3f, Drag = 7, Life = 0.2f },
        new EffectPart
        {
            Shape = EffectShapes.Star, Paint = Paints.Hot, Size = 0.38f, From = 0.8f,
            To = 1.15f, Life = 0.17f, Opens = 0.25f, Near = BeforeFighters
        });

    /// <summary>
    /// A positive Near brings a part towards the eye and a negative one moves it away. The ring at
    /// -0.6 thus passes behind the fighters, while the star and the shards at 0.45 stay in front.
    /// </summary>
    public static readonly EffectRecipe Heavy = Blow("hit-heavy",
        new EffectPart
        {
            Shape = FlatShapes.Circle, Paint = Paints.Wave, Size = 0.92f, From = 0.55f,
            To = 1.1f, Pop = 0.1f, Life = 0.20f, Opens = -1.8f, Near = -0.6f
        },
        Shards(11, Paints.HotShard, 0.042f, 6) with
        {
            Start = 0.45f,
            Speed = 5.4f,
            SpeedVary = 0.4f,
            Drag = 6,
            Life = 0.28f,
            LifeVary = 0.2f,
        },
        new EffectPart
        {
            Shape = EffectShapes.LargeStar, Paint = Paints.Fierce, Size = 0.54f,
            From = 0.85f, To = 1.2f, Life = 0.22f, Opens = 0.22f, Near = BeforeFighters
        });

    /// <summary>
    /// Here the rays do go behind the fighters: Near is set to -0.3 over the 0.45 from Shards. Arc,
    /// To and SizeVary are changed as well. The glints have a Delay of 0.10, so they follow the
    /// star instead of competing with it at contact. The word lives longest, 0.5 against 0.30 for
    /// the star, and is left with the values from Shout. Blow keeps it in place too, so it does not
    /// follow the victim.
    /// </summary>
    public static readonly EffectRecipe Critical = Blow("critical",
        Shards(13, Paints.CriticalRay, 0.055f, 11) with
        {
            Arc = 0.74f,
            Start = 1,
            Speed = 3.2f,
            SpeedVary = 0.5f,
            Drag = 4,
            SizeVary = 0.35f,
            Life = 0.34f,
            LifeVary = 0.2f,
            To = 0.15f,
            Near = -0.3f,
        },
        new EffectPart
        {
            Shape = EffectShapes.HugeStar, Paint = Paints.Critical, Size = 0.60f,
            From = 0.8f, To = 1.2f, Life = 0.30f, Opens = 0.24f, Near = BeforeFighters
        },
        new EffectPart
        {
            Shape = EffectShapes.Glint, Paint = Paints.Glint, Spray = AcrossView, Count = 4, IsEven = true, Delay = 0.10f, Gap = 0.02f,
            Start = 0.6f, Speed = 1.6f, Drag = 3, Size = 0.12f, To = 0.1f, Life = 0.28f, Turn = 0, Near = 0.5f,
        },
        Shout("POW!", "BAM!", "WHACK!"));

    /// <summary>The hero himself is hit.</summary>
    public static readonly EffectRecipe HeroHurt = Blow("hero-hurt",
        Shards(7, Paints.HurtDrop, 0.036f, 5) with { Start = 0.32f, Speed = 3.8f, SpeedVary = 0.3f, Drag = 6, Life = 0.24f },
        new EffectPart
        {
            Shape = EffectShapes.Star, Paint = Paints.Hurt, Size = 0.42f, From = 0.85f,
            To = 1.15f, Life = 0.20f, Opens = 0.25f, Near = BeforeFighters
        });

    /// <summary>
    /// Gravity pulls these shards down, which no other recipe here does, so they drop like sparks
    /// off metal. The ring is at Near 0.2, in front of the fighters but behind the star at 0.45.
    /// </summary>
    public static readonly EffectRecipe Block = Blow("block",
        Shards(7, Paints.ColdShard, 0.020f, 6) with
        {
            Start = 0.22f,
            Speed = 4.2f,
            SpeedVary = 0.4f,
            Gravity = 9,
            Drag = 2,
            Life = 0.26f,
            To = 0.2f,
        },
        new EffectPart
        {
            Shape = FlatShapes.Circle, Paint = Paints.ColdShard, Size = 0.44f, From = 0.5f,
            Pop = 0.07f, Life = 0.14f, Opens = -1.6f, Near = 0.2f
        },
        new EffectPart
        {
            Shape = EffectShapes.Spark, Paint = Paints.Cold, Size = 0.46f, To = 0.9f,
            Life = 0.15f, Opens = 0.5f, Turn = 0.125f, Near = BeforeFighters
        });

    /// <summary>It stays where the blow landed, wherever its victim flies.</summary>
    private static EffectRecipe Blow(string name, params EffectPart[] parts) =>
        new(name, [.. parts.Select(part => part with { StaysBehind = true })]) { Pace = EffectPace.Lively };

    /// <summary>One of the words above the blow, and above the bar over its victim's head.</summary>
    internal static EffectPart Shout(params string[] words) => new()
    {
        Words = words, Paint = Paints.Shout, Spray = AcrossView, Arc = 0, Start = 1.2f, Speed = 0.4f, Drag = 4,
        Size = 0.13f, From = 0.4f, Pop = 0.07f, To = 0.9f, Life = 0.5f, Fades = 0.8f, Turn = 0.02f, Near = 0.6f,
    };

    /// <summary>Splinters of light that leave the middle all around.</summary>
    internal static EffectPart Shards(int count, EffectPaint paint, float size, float length) => new()
    {
        Shape = FlatShapes.Kite, Paint = paint, Face = Flight, Spray = AcrossView, Count = count, IsEven = true,
        Size = size, Long = length, To = 0.1f, Near = BeforeFighters,
    };
}
