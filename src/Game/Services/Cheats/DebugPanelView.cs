namespace Arena.Game.Services.Cheats;

/// <summary>
/// The debug panel and its trigger. Its content fills <see cref="Sheet"/> from the entries of the <see cref="DebugPanel"/>.
/// </summary>
public sealed class DebugPanelView : Component
{
    public required SceneObject Sheet { get; init; }

    public void Show(bool isVisible)
    {
        Object.SetActive(true);
        Sheet.SetActive(isVisible);
    }
}
