/*
 * Checks the way from marked-up text to placed lines: Markup splits a string into formatted spans,
 * TextLayout breaks them into pieces, and Label adds links and shrinking to its rectangle. The
 * expected widths rest on a measurer that makes each character 0.55 of the font size wide, so 5.5
 * at size 10.
 */
using Arena.Engine.Interface;
using Arena.Engine.Interface.Text;

namespace Arena.Engine.Tests.Interface;

public class TextTests
{
    private static readonly TextFormat Format = new(FontAsset.Standard, 10);

    /// <summary>
    /// A space at the end of a line may hang over the width, a word wider than the line gets a line
    /// to itself, and Japanese text may break between characters.
    /// </summary>
    [Theory]
    [InlineData("one two three", 5.5f * 7, "one two |three")]
    [InlineData("one two", 5.5f * 7, "one two")]
    [InlineData("a incomprehensible b", 5.5f * 6, "a |incomprehensible |b")]
    [InlineData("one\ntwo", 1000, "one|two")]
    [InlineData("言葉遣い", 5.5f * 2, "言葉|遣い")]
    public void Lines_break_between_words(string text, float width, string expected)
    {
        var layout = new TextLayout(new(text, Format, width), new PlainTextMeasurer());
        // Pieces of one line share their Y, and GroupBy keeps the order in which lines first
        // appear.
        var lines = layout.Pieces.GroupBy(piece => piece.Place.Y).Select(line => string.Concat(line.Select(piece => piece.Text)));
        Assert.Equal(expected, string.Join('|', lines));
    }

    [Fact]
    public void Tags_change_what_they_enclose()
    {
        var spans = Markup.Read("a <color=#FF0000>b<size=20>c</size></color> 1 < 2 <what>", Format);
        // A lone bracket and an unknown tag stay in the text as written.
        Assert.Equal(["a ", "b", "c", " 1 < 2 <what>"], spans.Select(span => span.Text));
        Assert.Equal([null, new Color(1, 0, 0), new Color(1, 0, 0), null], spans.Select(span => span.Format.Color));
        Assert.Equal([10, 10, 20, 10], spans.Select(span => span.Format.Size));
    }

    [Fact]
    public void A_link_is_found_where_it_is_written()
    {
        var stage = new InterfaceFixture();
        var label = stage.Put("label", 100, 100, 550, 100).Add<Label>(made =>
            (made.FontSize, made.Text, made.Alignment) = (10, "see <link=\"terms\">terms</link>", Align.Left));
        // "see " takes 22, so the link covers 22 to 49.5 from the left edge: 33 hits it and 11
        // does not.
        Assert.Equal("terms", label.LinkAt(new(100 + 5.5f * 6, 150)));
        Assert.Null(label.LinkAt(new(100 + 5.5f * 2, 150)));
        Assert.Null(label.LinkAt(new(100 + 5.5f * 6, 180)));
    }

    [Fact]
    public void A_long_word_shrinks_into_its_rectangle()
    {
        var stage = new InterfaceFixture();
        var label = stage.Put("label", 0, 0, 100, 50).Add<Label>(made =>
            (made.FontSize, made.Text, made.ShrinksToFit) = (30, "НАСТРОЙКИ", true));
        // Nine letters at size 30 need 148.5, more than the 100 available. PreferredWidth still
        // reports the unshrunk width.
        Assert.InRange(label.Layout.Size.X, 90, 100.5f);
        Assert.Equal(9 * 0.55f * 30, label.PreferredWidth, 2);
        label.Rectangle.Width = 400;
        Assert.Equal(label.PreferredWidth, label.Layout.Size.X, 2);
    }
}
