namespace Arena.Engine.Interface;

/// <summary>
/// How a rectangle lies in its parent, in one value for building. Distances count inwards from the edge that the name tells,
/// so they are seldom negative.
/// </summary>
public readonly record struct Place(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Position, Vector2 SizeDelta)
{
    public static Place Center(float width, float height, float x = 0, float y = 0) => At(Align.Center, new(x, y), width, height);

    public static Place Left(float x, float width, float height, float y = 0) => At(Align.Left, new(x, y), width, height);
    public static Place Right(float x, float width, float height, float y = 0) => At(Align.Right, new(-x, y), width, height);
    public static Place Upper(float y, float width, float height, float x = 0) => At(Align.Upper, new(x, -y), width, height);
    public static Place Lower(float y, float width, float height, float x = 0) => At(Align.Lower, new(x, y), width, height);

    public static Place UpperLeft(float x, float y, float width, float height) => At(Align.UpperLeft, new(x, -y), width, height);
    public static Place UpperRight(float x, float y, float width, float height) => At(Align.UpperRight, new(-x, -y), width, height);
    public static Place LowerLeft(float x, float y, float width, float height) => At(Align.LowerLeft, new(x, y), width, height);
    public static Place LowerRight(float x, float y, float width, float height) => At(Align.LowerRight, new(-x, y), width, height);

    /// <summary>As large as the parent, less a margin.</summary>
    public static Place Fill(float margin = 0) => Fill(margin, margin, margin, margin);

    public static Place Fill(float left, float top, float right, float bottom) =>
        new(Vector2.Zero, Vector2.One, Align.Center, new((left - right) / 2, (bottom - top) / 2), new(-left - right, -top - bottom));

    /// <summary>Held at one point of the parent, by the same point of its own.</summary>
    public static Place At(Vector2 point, Vector2 position, float width, float height) =>
        new(point, point, point, position, new(width, height));

    /// <summary>The same, turning and growing about another point of its own.</summary>
    public Place About(Vector2 pivot) =>
        this with { Pivot = pivot, Position = Position + (pivot - Pivot) * SizeDelta };

    public void Apply(Rectangle rectangle)
    {
        rectangle.AnchorMin = AnchorMin;
        rectangle.AnchorMax = AnchorMax;
        rectangle.Pivot = Pivot;
        rectangle.SizeDelta = SizeDelta;
        rectangle.AnchoredPosition = Position;
    }
}
