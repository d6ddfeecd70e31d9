namespace Arena.Engine.Interface;

/// <summary>A line through points, which are given as seen from the object's pivot.</summary>
public sealed class Polyline : Graphic
{
    public List<Vector2> Points { get; } = [];
    public float Width { get; set; } = 6;
}
