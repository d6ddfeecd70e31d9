using Arena.Engine.Interface.Text;
using Arena.Game.Foundation.Localization;

namespace Arena.Content.Interface.Kit;

/// <summary>Ways to print words, and the sizes to print them in.</summary>
public static class Letters
{
    public const float HeroWord = 150;
    public const float Title = 93;
    public const float ScreenName = 63;
    public const float LargeButton = 45;
    public const float Head = 36;
    public const float Large = 30;
    public const float Normal = 24;
    public const float Smallest = 22.5f;

    /// <summary>White letters on a colour or on the world's picture.</summary>
    public static readonly TextStyle Inked = new() { Ink = 0.19f, InkColor = Inks.Ink };

    /// <summary>Numbers of any colour: a little darker below.</summary>
    public static readonly TextStyle Struck = Inked with { LowerTone = new(0.98f, 0.78f, 0.72f) };

    /// <summary>Shouts and titles: two tones, the lower one darker. Give the label the upper colour.</summary>
    public static readonly TextStyle Fiery = Word(0xFFF07A, 0xFF8A2B);
    public static readonly TextStyle Cool = Word(0xFFFFFF, 0x8DF0EC);
    public static readonly TextStyle Printed = Word(0xFFF3DC, 0xEFD9B4);

    /// <summary>The same with a rim of paper, for titles on the edge of a panel.</summary>
    public static readonly TextStyle FieryRimmed = Fiery with { Rim = 0.08f, RimColor = Inks.Paper };

    /// <summary>Text for reading.</summary>
    public static Label AddText(
        this SceneObject parent, string name, Place place, string text, float size, Color color, Vector2? alignment = null) =>
        parent.AddLabel(name, place, text, size, color, Fonts.Text, TextStyle.Plain, alignment);

    /// <summary>A heading, a number, a word on a button.</summary>
    public static Label AddWord(
        this SceneObject parent, string name, Place place, string text, float size, Color color,
        TextStyle? style = null, Vector2? alignment = null) =>
        parent.AddLabel(name, place, text, size, color, Fonts.Display, style ?? TextStyle.Plain, alignment);

    /// <summary>Has the label say a phrase in the player's language, by its key.</summary>
    public static Label Saying(this Label label, string phrase)
    {
        label.Object.Add<LocalizedTextMeshController>(text => text.Key = phrase);
        return label;
    }

    /// <summary>What writes the phrase of a label that is <see cref="Saying"/> one, for a view to change its key or parameter.</summary>
    public static LocalizedTextMeshController Phrase(this Label label) => label.Object.Require<LocalizedTextMeshController>();

    /// <summary>Turns a word a little against the clock. Only shouts and titles may lean.</summary>
    public static Label Leaning(this Label label, float degrees)
    {
        label.Object.Leaning(degrees);
        return label;
    }

    /// <summary>For names, which the phrases spell as in a sentence.</summary>
    public static Label InCapitals(this Label label)
    {
        label.IsUpperCase = true;
        return label;
    }

    /// <summary>Has the label's number run to each new value of the counter that is returned.</summary>
    public static RunningCounter Running(this Label label, string format = "{0}")
    {
        label.HasEqualDigits = true;
        return label.Object.Add(new RunningCounter { Format = format });
    }

    /// <summary>An icon as high as the object before a word, together in its middle.</summary>
    public static (Image Icon, Label Word) AsIconAndWord(this SceneObject owner, Sprite? icon, Color color, TextStyle? style = null)
    {
        var height = owner.Rectangle().Height;
        var image = owner.AddImage("icon", Place.Center(height, height), icon);
        var word = owner.AddWord("word", Place.Fill(), "", height * 0.8f, color, style);
        owner.Add<IconBesideWord>(pair => (pair.Icon, pair.Word) = (image, word));
        return (image, word);
    }

    private static Label AddLabel(
        this SceneObject parent, string name, Place place, string text, float size, Color color,
        FontAsset font, TextStyle style, Vector2? alignment) =>
        parent.Put(name, place).Add<Label>(label =>
        {
            label.Text = text;
            label.Font = font;
            label.FontSize = size;
            label.Color = color;
            label.Style = style;
            label.Alignment = alignment ?? Align.Center;
            label.ShrinksToFit = true;
        });

    private static TextStyle Word(int upper, int lower)
    {
        var (one, two) = (Color.FromHex(upper), Color.FromHex(lower));
        return new() { Ink = 0.2f, InkColor = Inks.Ink, LowerTone = new(two.R / one.R, two.G / one.G, two.B / one.B) };
    }
}
