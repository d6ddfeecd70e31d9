/*
 * Finds a location's picture by scene name: the first matching entry counts, and the default
 * serves for an unknown scene as well as for an entry without a picture.
 */
namespace Arena.Game.Levels.Schemes;

/// <summary>Pictures of locations.</summary>
public sealed class SceneIconsDictionary
{
    public required Sprite DefaultSprite { get; set; }
    public IReadOnlyList<SceneIcon> Icons { get; set; } = [];

    public Sprite Get(string scene) => Icons.FirstOrDefault(icon => icon.Scene.Scene == scene)?.LocationIcon ?? DefaultSprite;
}

public sealed record SceneIcon(SceneSelector Scene, Sprite? LocationIcon);
