namespace Arena.Engine.Effects;

/// <summary>Where a flat shape lies in the world: its centre, two directions, and half its size along them.</summary>
public readonly record struct FlatPlace(Vector3 Centre, Vector3 Right, Vector3 Up, float Width, float Height)
{
    /// <summary>On the floor.</summary>
    public static FlatPlace Lying(Vector3 centre, float size, float angle = 0)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new(centre, new(cos, 0, sin), new(-sin, 0, cos), size, size);
    }

    public FlatPlace MovedTo(Vector3 centre) => this with { Centre = centre };

    public Vector3 Point(float x, float y) => Centre + Right * (x * Width) + Up * (y * Height);
}
