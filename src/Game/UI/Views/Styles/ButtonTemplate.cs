/*
 * Applies colours, height, font size and shadow from a shared style config to a button. Construct
 * has to come before creation, since OnCreated applies the style and needs the logger when there
 * is no config. Later calls to ApplyStyle repeat the whole pass, with or without a new style.
 */
namespace Arena.Game.UI.Views.Styles;

/// <summary>Dresses a button in one of the game's styles.</summary>
public sealed class ButtonTemplate : Component
{
    private UserInterfaceStyleConfig? _config;
    private ILogger _logger = null!;

    public ButtonStyleType ButtonStyle { get; set; }

    /// <summary>Null keeps the button's own height and font size.</summary>
    public ButtonSizeType? ButtonSize { get; set; } = ButtonSizeType.Small;

    public bool HasShadow { get; set; }
    public Image[] MainColorImages { get; set; } = [];
    public Image[] SecondColorImages { get; set; } = [];
    public Label? Label { get; set; }

    public void Construct(ILogger logger, UserInterfaceStyleConfig? config = null) => (_logger, _config) = (logger, config);

    public void ApplyStyle(ButtonStyleType buttonStyle)
    {
        ButtonStyle = buttonStyle;
        ApplyStyle();
    }

    public void ApplyStyle()
    {
        if (_config is null)
        {
            _logger.Error("Can't find UserInterfaceStyleConfig");
            return;
        }

        // A style without an entry leaves the colours as they are; size and shadow are still
        // applied.
        if (_config.GetButtonStyleConfig(ButtonStyle) is { } style)
        {
            foreach (var image in MainColorImages) image.Color = style.MainColor;
            foreach (var image in SecondColorImages) image.Color = style.SecondColor;
        }

        if (ButtonSize is { } sizeType && _config.GetButtonSizeConfig(sizeType) is { } size)
        {
            var rectangle = Object.Rectangle();
            // Only the height changes; the width stays as laid out.
            rectangle.SizeDelta = rectangle.SizeDelta with { Y = size.ButtonHeight };
            if (Label is not null) Label.FontSize = size.FontSize;
        }

        ApplyShadow(_config);
    }

    protected override void OnCreated() => ApplyStyle();

    private void ApplyShadow(UserInterfaceStyleConfig config)
    {
        var shadow = Object.Get<Shadow>();
        // A shadow already there is switched on or off, and one is added only when wanted, so a
        // button without a shadow gets no needless component.
        if (shadow is not null) shadow.IsEnabled = HasShadow;
        if (!HasShadow) return;
        shadow ??= Object.Add<Shadow>();
        shadow.Color = Color.Black;
        shadow.Distance = config.ButtonShadowOffset;
    }
}
