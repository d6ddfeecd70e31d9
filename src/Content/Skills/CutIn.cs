using Arena.Game.Cameras;
using Arena.Game.Units.Animation;

namespace Arena.Content.Skills;

/// <summary>
/// How a finisher or an ultimate is seen, from its first move to its last blow. Its camera is a part of the hero's skin, which clips
/// switch on and off.
/// </summary>
/// <param name="Move">The clip that begins it.</param>
public sealed record CutIn(string Move)
{
    /// <summary>What clips call out at the last blow.</summary>
    public const string End = "cut back";

    private const float GuardRadius = 0.75f;

    /// <summary>Degrees from behind the hero round to his side. Beyond 90 his face is seen.</summary>
    public float Side { get; init; } = 75;

    /// <summary>1 for the hero's right and -1 for his left, if he bends over his victim and hides him from the other side.</summary>
    public int BetterSide { get; init; }

    public float Distance { get; init; } = 3.9f;

    /// <summary>Of the lens above the floor.</summary>
    public float Height { get; init; } = 0.8f;

    /// <summary>How far ahead of the hero the middle of the picture lies when he strikes a whole crowd.</summary>
    public float Ahead { get; init; } = 1;

    /// <summary>What the clip calls out as it begins.</summary>
    public static string BeginOf(string move) => $"cut to {move}";

    public IAnimatorChildsSettings AddTo(SceneObject skin)
    {
        var place = new SceneObject(skin, BeginOf(Move));
        place.SetActive(false);
        SafeFatalityCameraController[] guards = [Guard(place), Guard(place), Guard(place), Guard(place)];
        place.Add(new SideCamera
        {
            Guards = guards, Side = Side, BetterSide = BetterSide, Distance = Distance, Height = Height, Ahead = Ahead, FieldOfView = 42,
            Obstacles = Obstacles(skin),
            Walls = skin.World.Layers.Mask(ArenaLayers.Stage, ArenaLayers.AreaCollider),
        });
        foreach (var guard in guards) place.Add(guard);
        place.Add<SkillCameraController>();
        return new AnimatorSceneObjectSettings(BeginOf(Move), End, place);
    }

    private static SafeFatalityCameraController Guard(SceneObject place) => new()
    {
        SphereCenter = new SceneObject(place, "guarded place").Transform,
        SphereRadius = GuardRadius,
        ObstacleLayerMask = Obstacles(place),
    };

    /// <summary>Not the border, which is left out of the picture when the view is beyond it; and figures thin out.</summary>
    private static LayerMask Obstacles(SceneObject place) =>
        place.World.Layers.Mask(ArenaLayers.Environment, ArenaLayers.DestroyableObject);
}
