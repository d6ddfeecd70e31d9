namespace Arena.Engine.Interface;

/// <summary>Places within an area, from (0, 0) at the lower left to (1, 1). Anchors, pivots and alignments all speak in them.</summary>
public static class Align
{
    public static readonly Vector2 LowerLeft = new(0, 0);
    public static readonly Vector2 Lower = new(0.5f, 0);
    public static readonly Vector2 LowerRight = new(1, 0);
    public static readonly Vector2 Left = new(0, 0.5f);
    public static readonly Vector2 Center = new(0.5f, 0.5f);
    public static readonly Vector2 Right = new(1, 0.5f);
    public static readonly Vector2 UpperLeft = new(0, 1);
    public static readonly Vector2 Upper = new(0.5f, 1);
    public static readonly Vector2 UpperRight = new(1, 1);
}
