using Arena.Game.Cameras;
using Arena.Game.Units.Animation;

namespace Arena.Content.Skills;

/// <summary>
/// How a finisher or an ultimate is seen, from its first blow to its last. Its camera is a part of the hero's skin, which clips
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

    public float Distance { get; init; } = 3.9f;

    /// <summary>Of the lens above the floor.</summary>
    public float Height { get; init; } = 0.8f;

    /// <summary>How far ahead of the hero the middle of the picture lies when he strikes a whole crowd.</summary>
    public float Ahead { get; init; } = 1;

    /// <summary>What the clip calls out at the first blow.</summary>
    public static string BeginOf(string move) => $"cut to {move}";

    public IAnimatorChildsSettings AddTo(SceneObject skin)
    {
        var place = new SceneObject(skin, BeginOf(Move));
        place.SetActive(false);
        SafeFatalityCameraController[] guards = [Guard(place), Guard(place), Guard(place), Guard(place)];
        place.Add(new SideCamera
        {
            Guards = guards, Side = Side, Distance = Distance, Height = Height, Ahead = Ahead, FieldOfView = 42,
            Obstacles = skin.World.Layers.Mask(
                ArenaLayers.Environment, ArenaLayers.Stage, ArenaLayers.AreaCollider, ArenaLayers.DestroyableObject),
        });
        foreach (var guard in guards) place.Add(guard);
        place.Add<SkillCameraController>();
        return new AnimatorSceneObjectSettings(BeginOf(Move), End, place);
    }

    private static SafeFatalityCameraController Guard(SceneObject place) => new()
    {
        SphereCenter = new SceneObject(place, "guarded place").Transform,
        SphereRadius = GuardRadius,
        ObstacleLayerMask = place.World.Layers.Mask(
            ArenaLayers.Environment, ArenaLayers.Stage, ArenaLayers.AreaCollider, ArenaLayers.DestroyableObject, ArenaLayers.Enemy),
    };
}
