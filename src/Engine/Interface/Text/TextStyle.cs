namespace Arena.Engine.Interface.Text;

/// <summary>How letters are printed. Widths are shares of the font's size, so a style looks alike at every size.</summary>
public sealed record TextStyle
{
    public static readonly TextStyle Plain = new();

    /// <summary>Width of the outline, and of its hard shadow towards the lower left.</summary>
    public float Ink { get; init; }

    public Color InkColor { get; init; } = Color.Black;

    /// <summary>A second outline around the first.</summary>
    public float Rim { get; init; }

    public Color RimColor { get; init; } = Color.White;

    /// <summary>Multiplies the colour of the lower part of the letters, with a hard step.</summary>
    public Color LowerTone { get; init; } = Color.White;

    /// <summary>Of the line through struck-out text, which otherwise has the letters' colour. Heavy letters need another.</summary>
    public Color? StrikeColor { get; init; }
}
