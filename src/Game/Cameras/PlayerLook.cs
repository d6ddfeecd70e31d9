namespace Arena.Game.Cameras;

/// <summary>
/// Lets the player look around, with the mouse or the pad on the screen. Whoever shows the battle's controls calls it once a frame.
/// </summary>
public sealed class PlayerLook(World world, ICameraManager cameraManager, IDevelopmentSettings developmentSettings)
{
    /// <summary>From pixels to what the rotation pad on the screen gives for the same turn.</summary>
    private static readonly Vector2 PadPerPixel = new(0.04f, 0.02f);

    /// <summary>A free cursor belongs to the menus.</summary>
    public void Turn() => Turn(world.Input.Device.IsCursorLocked ? world.Input.PointerMovement * PadPerPixel : Vector2.Zero);

    /// <param name="moved">As the pad measures it.</param>
    public void Turn(Vector2 moved) =>
        cameraManager.PlayerCamera.AxisRotationsInput = moved with { X = moved.X * (1 + developmentSettings.CameraSensitivity) };
}
