namespace Arena.Game.Cameras;

public static class CameraUtility
{
    /// <summary>Metres from which the zoom of a blow is meant to be seen.</summary>
    private const float BattleDistance = 6;

    /// <summary>Below 1 while a blow brings the view nearer: the share of its distance, or of its angle, that is left.</summary>
    public static float ZoomShare(this Camera camera) => 1 + (camera.Object.Get<CameraFollow>()?.Zoom ?? 0) / BattleDistance;

    /// <summary>Whether a point is in the picture, or in the middle part of it when a share of its width and height is given.</summary>
    public static bool InCameraView(this Camera camera, Vector3 worldPosition, float width = 1, float height = 1)
    {
        var screen = camera.ToScreen(worldPosition);
        var fromMiddle = Vector2.Abs(new Vector2(screen.X, screen.Y) / camera.PictureSize - new Vector2(0.5f));
        return screen.Z > 0 && fromMiddle.X <= width / 2 && fromMiddle.Y <= height / 2;
    }

    /// <summary>
    /// What a stick direction means on the ground as the player sees it: up is away from the camera.
    /// The result is as long as the camera's forward, however far the stick is pushed.
    /// </summary>
    public static Vector2 ConvertToCameraDirection(Vector2 direction, Vector2 cameraForward)
    {
        if (direction.IsZero()) return Vector2.Zero;
        var (side, ahead) = (direction.X / direction.Length(), direction.Y / direction.Length());
        return new(cameraForward.X * ahead + cameraForward.Y * side, cameraForward.Y * ahead - cameraForward.X * side);
    }
}
