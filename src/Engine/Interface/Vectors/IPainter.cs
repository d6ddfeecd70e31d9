using Arena.Engine.Drawing;

namespace Arena.Engine.Interface.Vectors;

/// <summary>
/// Paints a picture once, to be kept. The origin is the upper left corner of the picture's rectangle, y goes down,
/// and the measures are canvas units whatever the window's size.
/// </summary>
public interface IPainter
{
    /// <summary>The sprite has a photo, and it has been taken.</summary>
    bool HasPhoto { get; }

    void Fill(Shape shape, Color color);

    /// <summary>A line with round corners and ends, half of it on each side of the outline.</summary>
    void Stroke(Shape shape, Color color, float width);

    /// <summary>Dots over an upright area, which must not be turned.</summary>
    void Print(Vector2 from, Vector2 size, Halftone dots, Color color);

    /// <summary>A picture from memory. A flat colour turns it into a silhouette.</summary>
    void Draw(Texture picture, Vector2 from, Vector2 size, Color? flat = null);

    /// <summary>The same with the sprite's photo; nothing while there is none.</summary>
    void DrawPhoto(Vector2 from, Vector2 size, Color? flat = null);

    /// <summary>What is painted inside stays within the shape.</summary>
    void Within(Shape shape, Action paint);

    /// <summary>What is painted inside is moved, turned or scaled.</summary>
    void Placed(Matrix3x2 place, Action paint);
}
