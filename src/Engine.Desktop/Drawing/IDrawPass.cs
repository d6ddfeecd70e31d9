using Arena.Engine.Drawing;

namespace Arena.Engine.Desktop.Drawing;

/// <summary>Draws one kind of thing: it reads the components of its kind from the world and never changes them.</summary>
public interface IDrawPass
{
    void Draw(in FrameView view, DrawingWorld drawing);
}
