using Arena.Game.UI.Views.Styles;

namespace Arena.Content.Interface;

/// <summary>The style asset, made of the kit's tones and measures.</summary>
public static class InterfaceStyle
{
    private static readonly Dictionary<Tone, ButtonStyleType> Styles = new()
    {
        [Tone.Purple] = ButtonStyleType.Neutral,
        [Tone.Locked] = ButtonStyleType.Disable,
        [Tone.CallToAction] = ButtonStyleType.CTA,
        [Tone.Blue] = ButtonStyleType.SubCTA,
        [Tone.Red] = ButtonStyleType.Cancel,
        [Tone.Green] = ButtonStyleType.Claim,
    };

    private static readonly ButtonSizeConfig[] Sizes =
        [new(ButtonSizeType.Small, 78, Letters.Large), new(ButtonSizeType.Large, 114, Letters.LargeButton)];

    private static readonly ViewSizeConfig[] Frames =
        [new(ViewSizeType.Small, 678, 570), new(ViewSizeType.Medium, 780, 1326), new(ViewSizeType.Large, 774, 1470)];

    public static UserInterfaceStyleConfig Create() => new()
    {
        AssetName = nameof(UserInterfaceStyleConfig),
        ButtonStyles = [.. Styles.Select(style => new ButtonStyleConfig(style.Value, style.Key.Main, style.Key.Second))],
        ButtonSizes = [.. Sizes],
        ViewSizes = [.. Frames],

        // (-3, -4) pixels in a window of 1280 x 720.
        ButtonShadowOffset = new(Print.Shadow.X, -Print.Shadow.Y),
    };

    public static ButtonStyleType StyleOf(Tone tone) => Styles[tone];

    public static ViewSizeConfig FrameOf(ViewSizeType size) => Array.Find(Frames, frame => frame.ViewSize == size)!;

    /// <summary>Null for a button with a height of its own.</summary>
    public static ButtonSizeType? SizeOf(float height) => Array.Find(Sizes, size => size.ButtonHeight == height)?.ButtonSize;
}
