using Arena.Game.Cameras;

namespace Arena.Game.Units.Animation;

/// <summary>A skill's scene brings its own camera: while this is on, the game's stays away.</summary>
public sealed class SkillCameraController : Component
{
    private ICameraManager _cameraManager = null!;

    public void Construct(ICameraManager cameraManager) => _cameraManager = cameraManager;

    protected override void OnEnabled() => _cameraManager.SetCamera(CameraType.None);
    protected override void OnDisabled() => _cameraManager.SetCamera(CameraType.Game);
}
