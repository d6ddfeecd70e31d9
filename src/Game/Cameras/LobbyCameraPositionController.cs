using Arena.Game.Levels;
using Arena.Game.Levels.Spawning;

namespace Arena.Game.Cameras;

/// <summary>Opens a level with a view of its lobby that widens.</summary>
public sealed class LobbyCameraPositionController : Component
{
    private ICameraManager _cameraManager = null!;

    public float FieldOfViewStart { get; set; } = 40;
    public float FieldOfView { get; set; } = 60;
    public float BlendDuration { get; set; } = 2;

    /// <summary>From 0 to 1 over 0 to 1. What goes beyond is cut off.</summary>
    public Curve Curve { get; set; } = Curve.Smooth((0, 0), (1, 1));

    public IReadOnlyList<LobbyCameraPosition> CameraPositions { get; set; } = [];

    public void Construct(ICameraManager cameraManager, ICurrentLevelService currentLevelService)
    {
        _cameraManager = cameraManager;
        if (GetCameraPosition(currentLevelService.Current.Scheme.PlayerSpawnPoint) is { } look) cameraManager.SetLobbyTarget(look);
        else World.Logger.Warning($"'{Object}' has no place for the lobby's camera. It stays where it was.");

        // On the game's own runner: the view goes on widening when this object is switched off.
        new CoroutineContainer(World).Start(World.StartLerp(BlendDuration, Blend));
    }

    /// <summary>The first place stands in for a spawn point without one.</summary>
    public Transform? GetCameraPosition(SpawnPointId id) =>
        (CameraPositions.FirstOrDefault(position => position.Id == id) ?? CameraPositions.FirstOrDefault())?.Transform;

    protected override void OnDisabled() => _cameraManager.LobbyCamera.SetFOV(FieldOfViewStart);

    private void Blend(float share) =>
        _cameraManager.LobbyCamera.SetFOV(float.Lerp(FieldOfViewStart, FieldOfView, Math.Clamp(Curve.At(share), 0, 1)));
}
