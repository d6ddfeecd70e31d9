using Raylib_cs;

namespace Arena.Engine.Desktop.Window;

/// <summary>
/// The picture in the window, measured in dots as everywhere in the game. The window library measures windows and pointers in points,
/// and on a Mac a point can be two dots wide.
/// </summary>
public static class WindowPicture
{
    public static Vector2 Size => new(Math.Max(1, Raylib.GetRenderWidth()), Math.Max(1, Raylib.GetRenderHeight()));

    /// <summary>Where the pointer is, or how far it went.</summary>
    public static Vector2 FromPoints(Vector2 points) => ToDots(points, new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()), Size);

    /// <param name="points">In the window.</param>
    /// <param name="window">Its size in points.</param>
    /// <param name="picture">Its size in dots.</param>
    public static Vector2 ToDots(Vector2 points, Vector2 window, Vector2 picture) => points * picture / Vector2.Max(window, Vector2.One);

    /// <summary>Only before the frame is over: afterwards the driver may reuse it. The caller unloads it.</summary>
    public static unsafe Raylib_cs.Image Read()
    {
        Rlgl.DrawRenderBatchActive();
        var (width, height) = ((int)Size.X, (int)Size.Y);
        return new()
        {
            Data = Rlgl.ReadScreenPixels(width, height), Width = width, Height = height, Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        };
    }
}
