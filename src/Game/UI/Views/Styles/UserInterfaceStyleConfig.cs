/*
 * Holds the tables from which buttons and windows take their colours, sizes and shadow offset.
 * Each lookup scans its list for the entry whose type matches the enum value. ButtonTemplate and
 * ViewTemplate read it when they apply their settings.
 */
namespace Arena.Game.UI.Views.Styles;

public enum ButtonStyleType
{
    Neutral,
    Disable,
    CTA,
    SubCTA,
    Cancel,
    Claim,
}

public enum ButtonSizeType
{
    Small,
    Large,
}

public enum ViewSizeType
{
    Small,
    Medium,
    Large,
}

public enum BackgroundType
{
    Black,
    Colored,
}

public sealed record ButtonStyleConfig(ButtonStyleType StyleType, Color MainColor, Color SecondColor);

public sealed record ButtonSizeConfig(ButtonSizeType ButtonSize, float ButtonHeight, float FontSize);

public sealed record ViewSizeConfig(ViewSizeType ViewSize, float ViewHeight, float ViewWidth);

/// <summary>What buttons and frames of windows look like, in one place for all.</summary>
public sealed class UserInterfaceStyleConfig : AuthoredAsset
{
    public List<ButtonStyleConfig> ButtonStyles { get; set; } = [];
    public List<ButtonSizeConfig> ButtonSizes { get; set; } = [];
    public List<ViewSizeConfig> ViewSizes { get; set; } = [];
    public Vector2 ButtonShadowOffset { get; set; } = new(-3, -4);

    /// <summary>
    /// The first match wins, so a second entry of the same type has no effect; without a match the
    /// result is null and ButtonTemplate keeps the present colours.
    /// </summary>
    public ButtonStyleConfig? GetButtonStyleConfig(ButtonStyleType type) => ButtonStyles.Find(style => style.StyleType == type);
    public ButtonSizeConfig? GetButtonSizeConfig(ButtonSizeType type) => ButtonSizes.Find(size => size.ButtonSize == type);
    public ViewSizeConfig? GetViewSizeConfig(ViewSizeType type) => ViewSizes.Find(size => size.ViewSize == type);
}
