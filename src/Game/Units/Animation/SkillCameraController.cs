using Arena.Game.Cameras;

namespace Arena.Game.Units.Animation;

/// <summary>A skill's scene brings its own camera: while this is on, the game's stays away.</summary>
public sealed class SkillCameraController : Component
{
    private ICameraManager _cameraManager = null!;

    public void Construct(ICameraManager cameraManager) => _cameraManager = cameraManager;

    protected override void OnEnabled()
    {
        // A level that was won during the skill is shown as such.
        if (_cameraManager.CurrentCamera == CameraType.Game) _cameraManager.SetCamera(CameraType.None);
        else Object.SetActive(false);
    }

    protected override void OnDisabled()
    {
        if (_cameraManager.CurrentCamera == CameraType.None) _cameraManager.SetCamera(CameraType.Game);
    }
}
