/*
 * Holds the shared palette as read-only colours, each made once from a hex number when the class
 * is initialised. Sprites and labels name these fields, and see-through variants are derived from
 * them with WithAlpha.
 */
namespace Arena.Content.Interface.Kit;

/// <summary>The colours of everything printed.</summary>
public static class Inks
{
    public static readonly Color Ink = Color.FromHex(0x170E24);
    public static readonly Color Night = Color.FromHex(0x261544);
    public static readonly Color Plum = Color.FromHex(0x3D2269);
    /// <summary>
    /// PageSprites.Violet and NightRays repeat this number as a literal, so they do not follow a
    /// change made here.
    /// </summary>
    public static readonly Color Grape = Color.FromHex(0x4A2E80);
    public static readonly Color Violet = Color.FromHex(0x6C41A6);
    public static readonly Color Dusk = Color.FromHex(0xB0508C);
    public static readonly Color Coral = Color.FromHex(0xF2596D);
    public static readonly Color Orange = Color.FromHex(0xFF8A2B);
    public static readonly Color Sun = Color.FromHex(0xFFC933);
    public static readonly Color Lemon = Color.FromHex(0xFFF07A);
    public static readonly Color Teal = Color.FromHex(0x17A3AE);
    public static readonly Color Mint = Color.FromHex(0x7CE0DC);
    public static readonly Color Green = Color.FromHex(0x62B834);
    public static readonly Color Paper = Color.FromHex(0xFFF3DC);
    /// <summary>
    /// Letters.Printed repeats Paper and Sand as literals for its two tones, as Letters.Fiery does
    /// with Lemon and Orange; change them together.
    /// </summary>
    public static readonly Color Sand = Color.FromHex(0xEFD9B4);
    public static readonly Color Grey = Color.FromHex(0x8F889C);

    /// <summary>What a bar has lost.</summary>
    public static readonly Color Hollow = Color.FromHex(0x3A2A52);

    /// <summary>Quiet text.</summary>
    public static readonly Color OnViolet = Color.FromHex(0xB9A5DA);
    public static readonly Color OnPaper = Color.FromHex(0x6B5A80);
}
