/*
 * Sets up a window from three choices: background, close button and size. OnCreated applies them
 * once; a property changed afterwards shows only after another call to ApplyViewSettings.
 */
namespace Arena.Game.UI.Views.Styles;

/// <summary>Gives a window one of the game's sizes and backgrounds.</summary>
public sealed class ViewTemplate : Component
{
    private UserInterfaceStyleConfig? _config;

    public ViewSizeType ViewSize { get; set; }
    public BackgroundType BackgroundType { get; set; }
    public bool ShowCloseButton { get; set; }
    public required SceneObject CloseButton { get; init; }
    public ViewBackgroundSettings BackgroundSettings { get; set; } = new();
    public required Rectangle Frame { get; init; }

    public void Construct(UserInterfaceStyleConfig? config = null) => _config = config;

    public void ApplyViewSettings()
    {
        BackgroundSettings.EnableBackground(BackgroundType);
        CloseButton.SetActive(ShowCloseButton);
        // Without a config or a matching entry the frame keeps its size, while background and
        // close button are set all the same.
        if (_config?.GetViewSizeConfig(ViewSize) is { } size) Frame.SizeDelta = new(size.ViewWidth, size.ViewHeight);
    }

    protected override void OnCreated() => ApplyViewSettings();
}
