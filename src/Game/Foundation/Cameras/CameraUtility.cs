using System.Numerics;
using Arena.Game.Foundation.Values;

namespace Arena.Game.Foundation.Cameras;

public static class CameraUtility
{
    /// <summary>
    /// What a stick direction means on the ground as the player sees it: up is away from the camera.
    /// The answer is as long as the camera's forward, however far the stick is pushed.
    /// </summary>
    public static Vector2 ConvertToCameraDirection(Vector2 direction, Vector2 cameraForward)
    {
        if (direction.IsZero()) return Vector2.Zero;
        var (side, ahead) = (direction.X / direction.Length(), direction.Y / direction.Length());
        return new(cameraForward.X * ahead + cameraForward.Y * side, cameraForward.Y * ahead - cameraForward.X * side);
    }
}
