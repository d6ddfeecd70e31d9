namespace Arena.Game.UI.Views.Styles;

/// <summary>Gives a window one of the game's sizes and grounds.</summary>
public sealed class ViewTemplate : Component
{
    private UserInterfaceStyleConfig? _config;

    public ViewSizeType ViewSize { get; set; }
    public BackgroundType BackgroundType { get; set; }
    public bool ShowCloseButton { get; set; }
    public required SceneObject CloseButton { get; init; }
    public List<ViewBackground> Backgrounds { get; set; } = [];
    public required Rectangle Frame { get; init; }

    public void Construct(UserInterfaceStyleConfig? config = null) => _config = config;

    public void ApplyViewSettings()
    {
        EnableBackground(BackgroundType);
        CloseButton.SetActive(ShowCloseButton);
        if (_config?.GetViewSizeConfig(ViewSize) is { } size) Frame.SizeDelta = new(size.ViewWidth, size.ViewHeight);
    }

    public void EnableBackground(BackgroundType type)
    {
        foreach (var background in Backgrounds) background.BackgroundSceneObject.SetActive(false);
        Backgrounds.Find(background => background.BackgroundType == type)?.BackgroundSceneObject.SetActive(true);
    }

    protected override void OnCreated() => ApplyViewSettings();
}
