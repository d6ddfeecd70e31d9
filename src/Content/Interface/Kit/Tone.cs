namespace Arena.Content.Interface.Kit;

/// <summary>A colour with its darker half, and what is written on it.</summary>
public sealed record Tone(Color Main, Color Second, Color Text)
{
    /// <summary>The one main action of a window.</summary>
    public static readonly Tone CallToAction = new(Color.FromHex(0xFFC829), Color.FromHex(0xF79A1C), Inks.Ink);

    /// <summary>Goes somewhere.</summary>
    public static readonly Tone Blue = Light(0x1BA9B6, 0x117A95);

    /// <summary>Spends or receives.</summary>
    public static readonly Tone Green = Light(0x62B834, 0x3E8C34);

    public static readonly Tone Purple = Light(0x8350C8, 0x5C35A0);

    /// <summary>Closes.</summary>
    public static readonly Tone Red = Light(0xF2516A, 0xBF2F58);

    public static readonly Tone Locked = new(Color.FromHex(0x8F889C), Color.FromHex(0x6E667D), Color.FromHex(0xE9E4F0));

    /// <summary>A skill that is out of reach. Not for buttons.</summary>
    public static readonly Tone Dim = new(Color.FromHex(0x57447E), Color.FromHex(0x443368), Color.FromHex(0xA594C9));

    /// <summary>Dark letters need no outline.</summary>
    public bool HasDarkText => Text == Inks.Ink;

    private static Tone Light(int main, int second) => new(Color.FromHex(main), Color.FromHex(second), Color.White);
}
