namespace Arena.Gallery.Live;

/// <summary>How finely a figure is drawn, whatever its distance.</summary>
internal static class DetailKnob
{
    // The last one is for shadows only.
    private static readonly string[] Words = ["by distance", .. Enum.GetNames<FigureDetail>()[..^1]];

    public static Knob Of(Func<FigureRenderer> figure) => Knob.Choice(
        "detail", Words,
        () => (int?)figure().FixedDetail + 1 ?? 0,
        detail => figure().FixedDetail = detail == 0 ? null : (FigureDetail)(detail - 1));
}
