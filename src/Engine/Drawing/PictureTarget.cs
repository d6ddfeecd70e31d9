namespace Arena.Engine.Drawing;

/// <summary>A picture that a camera draws into and others show.</summary>
public sealed class PictureTarget(int width, int height)
{
    public int Width => width;
    public int Height => height;
    public Vector2 Size => new(width, height);
}
