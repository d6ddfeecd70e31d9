/*
 * Turns a swatch into a colour through one indexer. Some colours are set for each figure, DarkSuit
 * and DarkAccent are worked out from Suit and Accent on every read, and materials such as Steel or
 * Wood are the same for all figures.
 */
namespace Arena.Engine.Figures;

/// <summary>The colours of one figure. What each is used for is up to its costume.</summary>
public sealed record FigureColors
{
    public static readonly Color White = new(0.98f, 0.97f, 0.93f);
    public static readonly Color Dark = new(0.08f, 0.05f, 0.11f);

    public Color Suit { get; init; }
    public Color Second { get; init; }
    public Color Accent { get; init; }
    public Color Glove { get; init; }
    public Color Boot { get; init; }
    public Color Skin { get; init; }
    public Color Hair { get; init; }
    public Color Metal { get; init; }
    public Color Extra { get; init; }
    public Color Glow { get; init; }

    /// <summary>
    /// Any swatch without an arm of its own falls through to Glow instead of throwing, so a new one
    /// needs its arm here. A Suit with red 0.5 gives a DarkSuit with red 0.3.
    /// </summary>
    public Color this[Swatch swatch] => swatch switch
    {
        Swatch.Suit => Suit,
        Swatch.Second => Second,
        Swatch.Accent => Accent,
        Swatch.Glove => Glove,
        Swatch.Boot => Boot,
        Swatch.Skin => Skin,
        Swatch.Hair => Hair,
        Swatch.Metal => Metal,
        Swatch.DarkSuit => Suit.Times(0.6f),
        Swatch.DarkAccent => Accent.Times(0.72f),
        Swatch.GunSteel => Color.FromHex(0x3F4257),
        Swatch.Steel => Color.FromHex(0xA9B2C6),
        Swatch.Wood => Color.FromHex(0xC98545),
        Swatch.Glass => Color.FromHex(0x3F9E62),
        Swatch.Cream => Color.FromHex(0xF6EBD0),
        Swatch.Black => Color.FromHex(0x221B30),
        Swatch.Extra => Extra,
        _ => Glow,
    };
}
