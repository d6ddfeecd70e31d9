namespace Arena.Game.Cameras;

public enum CameraType
{
    Lobby,
    Game,
    LevelComplete,

    /// <summary>A skill brings a camera of its own.</summary>
    None,
}

/// <summary>Switches between the views of the game.</summary>
public interface ICameraManager
{
    IThirdPersonCamera PlayerCamera { get; }
    IThirdPersonCamera LevelCompleteCamera { get; }
    ILobbyCamera LobbyCamera { get; }

    /// <summary>The one switched to last.</summary>
    CameraType CurrentCamera { get; }

    void SetCamera(CameraType type);

    /// <summary>The lobby looks from here, also while this moves.</summary>
    void SetLobbyTarget(Transform lookTransform);
}
