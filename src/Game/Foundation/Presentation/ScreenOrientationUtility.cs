namespace Arena.Game.Foundation.Presentation;

public static class ScreenOrientationUtility
{
    /// <summary>Whether the window is higher than it is wide.</summary>
    public static bool IsVertical(this World world) => world.Drawing.PictureSize.Y > world.Drawing.PictureSize.X;
}
