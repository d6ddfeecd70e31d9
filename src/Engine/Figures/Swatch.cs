namespace Arena.Engine.Figures;

/// <summary>The plain colours that every costume's texture holds for gear and weapons.</summary>
public enum Swatch
{
    Suit,
    Second,
    Accent,
    Glove,
    Boot,
    Skin,
    Hair,
    Metal,
    DarkSuit,
    DarkAccent,
    GunSteel,
    Steel,
    Wood,
    Glass,
    Cream,
    Black,
    Extra,
    Glow,
}
