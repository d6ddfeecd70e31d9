namespace Arena.Engine.Effects;

/// <summary>Plain shapes that every game needs.</summary>
public static class FlatShapes
{
    public static readonly FlatShape Disc = FlatShape.Blob(16, 1, 0, 1);
    public static readonly FlatShape Circle = FlatShape.Blob(36, 1, 0, 1);
    public static readonly FlatShape Kite = FlatShape.Polygon(1, 0, -0.15f, 1, -1, 0, -0.15f, -1);
    public static readonly FlatShape Drop = FlatShape.Polygon(1, 0, 0.72f, 0.72f, 0.2f, 0.95f, -1, 0, 0.2f, -0.95f, 0.72f, -0.72f);
}
