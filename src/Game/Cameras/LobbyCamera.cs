using Arena.Engine.Cameras;

namespace Arena.Game.Cameras;

/// <summary>Shows the hero where he stands in the lobby.</summary>
public sealed class LobbyCamera : Component, ILobbyCamera
{
    public required FixedCamera Camera { get; init; }

    public void SetFOV(float fov) => Camera.FieldOfView = fov;

    public void SetPosition(Transform lookTransform) =>
        (Transform.Position, Transform.Rotation) = (lookTransform.Position, lookTransform.Rotation);
}
