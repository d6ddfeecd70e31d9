namespace Arena.Engine.Interface.Text;

/// <summary>Stands in where there are no fonts: every letter is as wide as the next.</summary>
public sealed class PlainTextMeasurer : ITextMeasurer
{
    private const float LetterWidth = 0.55f;

    public float Measure(ReadOnlySpan<char> text, FontAsset font, bool isBold = false) => text.Length * LetterWidth;
}
