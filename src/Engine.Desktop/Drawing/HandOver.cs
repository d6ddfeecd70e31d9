namespace Arena.Engine.Desktop.Drawing;

/// <summary>
/// Lets the driver begin with what the passes before it have drawn. Where there is no graphics card, other processors paint that while
/// this one prepares the rest.
/// </summary>
public sealed class HandOver : IDrawPass
{
    public void Draw(in FrameView view, DrawingWorld drawing) => OpenGl.Flush();
}
