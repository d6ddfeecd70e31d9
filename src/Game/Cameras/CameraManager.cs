using Arena.Engine.Cameras;

namespace Arena.Game.Cameras;

/// <summary>The cameras of the game below one object that outlives every scene. At most one of them is switched on.</summary>
public sealed class CameraManager : Component, ICameraManager, ILateUpdate
{
    private IThirdPersonCameraConfig _thirdPersonConfig = null!;
    private Transform? _lobbyLook;

    public required ThirdPersonCamera PlayerCamera { get; init; }
    public required ThirdPersonCamera LevelCompleteCamera { get; init; }

    /// <summary>A child of this object.</summary>
    public required LobbyCamera LobbyCamera { get; init; }

    /// <summary>Carries the main camera from view to view.</summary>
    public required CameraRig Rig { get; init; }

    IThirdPersonCamera ICameraManager.PlayerCamera => PlayerCamera;
    IThirdPersonCamera ICameraManager.LevelCompleteCamera => LevelCompleteCamera;
    ILobbyCamera ICameraManager.LobbyCamera => LobbyCamera;

    public CameraType CurrentCamera { get; private set; }

    public void Construct(IThirdPersonCameraConfig thirdPersonConfig) => _thirdPersonConfig = thirdPersonConfig;

    public void SetCamera(CameraType type)
    {
        if (type == CameraType.Lobby) PlayerCamera.Reset();
        else PlayerCamera.SetConfig(_thirdPersonConfig);
        PlayerCamera.Object.SetActive(type == CameraType.Game);
        LobbyCamera.Object.SetActive(type == CameraType.Lobby);
        LevelCompleteCamera.Object.SetActive(type == CameraType.LevelComplete);
        if ((CurrentCamera, type) is (CameraType.Game, CameraType.None) or (CameraType.None, CameraType.Game)) Rig.Cut();
        CurrentCamera = type;
    }

    public void SetLobbyTarget(Transform lookTransform)
    {
        _lobbyLook = lookTransform;
        FollowLobbyLook();

        // It lies in a new arena, through which there is no way from the old one.
        Rig.Cut();
    }

    public void LateUpdate(float deltaTime)
    {
        if (CurrentCamera == CameraType.Lobby) FollowLobbyLook();
    }

    protected override void OnCreated()
    {
        Object.SurvivesSceneChange = true;
        SetCamera(CameraType.Lobby);
    }

    private void FollowLobbyLook()
    {
        if (!_lobbyLook.IsAlive()) return;
        Transform.Position = _lobbyLook.Position;
        Transform.Rotation = _lobbyLook.Rotation;
        LobbyCamera.Transform.LocalPosition = Vector3.Zero;
    }
}
