using Arena.Engine.Interface.Text;

namespace Arena.Content.Interface;

public static class Fonts
{
    /// <summary>Titles, buttons, numbers.</summary>
    public static readonly FontAsset Display = new("display");

    /// <summary>Everything that is read.</summary>
    public static readonly FontAsset Text = new("text");

    /// <summary>Both cover Latin and Cyrillic; the last one stands in for what they lack, such as Greek.</summary>
    public static readonly IReadOnlyList<FontSource> Sources =
    [
        new(Display, () => Open("Rubik_900Black_Italic.ttf")),
        new(Text, () => Open("Rubik_600SemiBold.ttf")),
        new(null, () => Open("NotoSans_800ExtraBold.ttf")),
    ];

    private static Stream Open(string file) =>
        typeof(Fonts).Assembly.GetManifestResourceStream(file)
            ?? throw new FileNotFoundException($"The font {file} is missing in the program.");
}
