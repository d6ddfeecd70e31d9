namespace Arena.Game.UI.Views.Styles;

public sealed record ViewBackground(BackgroundType BackgroundType, SceneObject BackgroundSceneObject);

/// <summary>The backgrounds of a window, of which one is shown at a time.</summary>
public sealed class ViewBackgroundSettings
{
    public List<ViewBackground> Backgrounds { get; set; } = [];

    public void EnableBackground(BackgroundType type)
    {
        foreach (var background in Backgrounds) background.BackgroundSceneObject.SetActive(false);
        Backgrounds.Find(background => background.BackgroundType == type)?.BackgroundSceneObject.SetActive(true);
    }
}
