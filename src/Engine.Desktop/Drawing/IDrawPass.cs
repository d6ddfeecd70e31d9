namespace Arena.Engine.Desktop.Drawing;

/// <summary>
/// Draws one kind of thing: it reads the components of its kind from the world and never changes them. What it keeps on the
/// graphics card goes with the window.
/// </summary>
public interface IDrawPass
{
    void Draw(in FrameView view, DrawingWorld drawing);

    /// <summary>
    /// Draws anything with each shader that a usual picture does without. Drivers compile a shader at its first use, which can take
    /// many frames. Nobody sees the result.
    /// </summary>
    void WarmUp(in FrameView view, DrawingWorld drawing)
    {
    }
}
