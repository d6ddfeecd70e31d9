/*
 * Keeps the colours of the effects in one place, so that a meaning has the same colour wherever it
 * appears. Each paint starts with a dark colour and a figure, followed by one or more colours.
 * Many are used by several recipes: HotShard, for one, serves HitEffects.Heavy,
 * GadgetEffects.BigMuzzle and LootEffects.Crate, so a change made for one shows in the others.
 */
namespace Arena.Content.Effects;

/// <summary>
/// Colours say what happened: yellow and orange I hit, magenta critical, red I am hit, ice blue it was blocked,
/// green healing, acid green poison. Shade is violet everywhere.
/// </summary>
internal static class Paints
{
    /// <summary>
    /// Not pure black but a very dark violet: red 20, green 10, blue 28. Colours are written as
    /// 0xRRGGBB; with FF for alpha in front, the literal would no longer fit an int.
    /// </summary>
    private const int Black = 0x140A1C;
    /// <summary>
    /// Softer than Black, and used only for dust, which would look too hard with the darker one.
    /// </summary>
    private const int Umber = 0x5A3A52;
    /// <summary>
    /// The pale heart of many paints. Changing it shifts hits, blasts and glints together.
    /// </summary>
    private const int Cream = 0xFFFCEB;
    private const int DarkAcid = 0x22401E;
    private const int DarkGreen = 0x0E3A2A;

    public static readonly EffectPaint Yellow = new(Black, 1.5f, new(0xFFD628), new(Cream, 0.56f));
    public static readonly EffectPaint Hot = new(Black, 1.7f, new(0xFFD628), new(0xFF7828, 0.72f), new(Cream, 0.50f));
    /// <summary>
    /// The second figure falls from colour to colour, 0.84, 0.62, 0.46, and the colours go from red
    /// to pale. A new one belongs where its figure keeps that order.
    /// </summary>
    public static readonly EffectPaint Fierce = new(Black, 2, new(0xFF4A3A), new(0xFFD628, 0.84f), new(0xFF8A28, 0.62f), new(Cream, 0.46f));
    public static readonly EffectPaint Critical = new(Black, 2, new(0xE83A8C), new(0xFFD628, 0.84f), new(Cream, 0.58f));
    public static readonly EffectPaint CriticalRay = new(Black, 1, new(0xFFE36A), new(Cream, 0.5f));
    /// <summary>
    /// A bare number is enough where a paint has a single colour with no figures of its own.
    /// </summary>
    public static readonly EffectPaint Shard = new(Black, 0.9f, 0xFFE36A);
    public static readonly EffectPaint HotShard = new(Black, 0.9f, new(0xFF9A28), new(0xFFE98A, 0.55f));
    /// <summary>
    /// HitEffects.Shout gives this paint to every word it makes, so critical hits, the popper and
    /// the laughing gas all show it.
    /// </summary>
    public static readonly EffectPaint Shout = new(Black, 2.2f, new(0xE83A8C), new(0xFFD628, 1, 0.16f));
    public static readonly EffectPaint AngryShout = new(Black, 2.2f, new(0x7A1238), new(0xFF4A3A, 1, 0.16f));
    public static readonly EffectPaint Glint = new(Black, 0.7f, Cream);

    public static readonly EffectPaint Hurt = new(Black, 1.8f, new(0xD81E3C), new(0xFF6A5A, 0.74f), new(Cream, 0.46f));
    public static readonly EffectPaint HurtDrop = new(Black, 0.9f, 0xFF3B4E);
    public static readonly EffectPaint Cold = new(Black, 1.5f, new(0x3FB8E8), new(0xD8F8FF, 0.66f));
    /// <summary>
    /// Despite its name it also paints the ring of HitEffects.Block, besides the splinters there
    /// and in GadgetEffects.Glass.
    /// </summary>
    public static readonly EffectPaint ColdShard = new(Black, 0.8f, 0xBFF3FF);

    public static readonly EffectPaint Storm = new(Black, 2, new(0x46E6FF), new(Cream, 0.62f));

    public static readonly EffectPaint Dust = new(Umber, 0.8f, new(0xC99A8C), new(0xF3DCC0, 0.80f, 0.16f));
    public static readonly EffectPaint DustRing = new(Umber, 0.7f, 0xF6E6CC);
    /// <summary>
    /// Paler than HotWave. FloorEffects.Shock lays both over the floor, the hot ring smaller and
    /// shorter than this one, and Quake inherits the pair.
    /// </summary>
    public static readonly EffectPaint Wave = new(Black, 1.1f, 0xFFF0CF);
    public static readonly EffectPaint HotWave = new(Black, 1.1f, 0xFFB03A);
    public static readonly EffectPaint Scar = new(Black, 0, 0x4A2B40);

    public static readonly EffectPaint Fire = new(Black, 1.6f, new(0xFF6A28), new(0xFFB42E, 0.84f, 0.10f), new(0xFFF0A0, 0.54f, 0.22f));
    public static readonly EffectPaint Blast = new(Black, 2.2f, new(0xFF4A2E), new(0xFFD628, 0.80f), new(Cream, 0.56f));
    public static readonly EffectPaint Smoke = new(Black, 1.3f, new(0x57456E), new(0x8A7596, 0.80f, 0.18f));

    public static readonly EffectPaint Web = new(Black, 1.2f, 0xF4F6FF);
    public static readonly EffectPaint Streamer = new(Black, 1.2f, 0xFF3D8B);
    public static readonly EffectPaint Hemp = new(Black, 1.2f, 0xD9A05B);
    /// <summary>
    /// The same colour as Web with a smaller figure, 0.8 against 1.2; change the colour in both.
    /// </summary>
    public static readonly EffectPaint WebDrop = new(Black, 0.8f, 0xF4F6FF);

    public static readonly EffectPaint Acid = new(DarkAcid, 1.4f, new(0x5DA832), new(0xA6E04A, 0.80f, 0.14f));
    /// <summary>
    /// Shares its first two colours with Acid, so a pool and its cloud keep one hue only if both
    /// are edited.
    /// </summary>
    public static readonly EffectPaint AcidPool = new(DarkAcid, 1.4f, new(0x5DA832), new(0x8FD63A, 0.84f));
    public static readonly EffectPaint AcidBubble = new(DarkAcid, 1, new(0xB6F060), new(0xF0FFC8, 0.36f, 0.3f));
    public static readonly EffectPaint Healing = new(DarkGreen, 1.3f, new(0x3FD06A), new(0xC8FFC0, 0.52f));
    public static readonly EffectPaint HealingRing = new(DarkGreen, 1, 0x6BEB8A);
    public static readonly EffectPaint Power = new(Black, 1.4f, new(0xFFC22E), new(0xFFF3B0, 0.54f));
    /// <summary>
    /// The main colour of Power again. GadgetEffects.Gleam uses it for the ring under a weapon that
    /// can be picked up.
    /// </summary>
    public static readonly EffectPaint PowerRing = new(Black, 1, 0xFFC22E);

    public static readonly EffectPaint Gold = new(Black, 1.1f, new(0xE8901E), new(0xFFCF3A, 0.84f, 0.05f), new(0xFFF0A0, 0.40f, 0.16f));

    // Solid pieces: lit, middle, shade.
    public static readonly EffectPaint Wood = new(Black, 1, new(0xF0B870), new(0xCF8F4C), new(0x8A5560));
    /// <summary>
    /// Used by the flying stones of FloorEffects.Shock, whose Face is Solid. The three colours are
    /// sides of a piece and not layers, so they carry no second figure, and swapping them would
    /// light the stone from the wrong side.
    /// </summary>
    public static readonly EffectPaint Stone = new(Black, 1, new(0xE8C8B0), new(0xC09A90), new(0x84678A));
    public static readonly EffectPaint Brass = new(Black, 0.7f, new(0xFFD860), new(0xE0A030), new(0x9A6040));
}
