namespace Arena.Engine.Interface.Text;

public interface ITextMeasurer
{
    /// <summary>Width of one line at a size of 1.</summary>
    float Measure(ReadOnlySpan<char> text, FontAsset font, bool isBold = false);
}
