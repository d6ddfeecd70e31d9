namespace Arena.Engine.Effects;

/// <summary>One star, puff, coin or splinter. Its place counts from the middle of its effect.</summary>
internal struct Piece
{
    public Vector3 Position;
    public Vector3 Velocity;

    /// <summary>The way it was thrown; solid pieces spin about it.</summary>
    public Vector3 Direction;

    /// <summary>Below 0 it waits for its birth.</summary>
    public float Age;
    public float Life;
    public float Size;
    public float Angle;

    /// <summary>Radians a second.</summary>
    public float Spin;

    /// <summary>0 to 1, for whatever a piece may choose from.</summary>
    public float Choice;

    /// <summary>How far a solid piece has settled flat on the floor, 0 to 1.</summary>
    public float Rest;

    /// <summary>It reached home and goes on as the part that stands for the arrival.</summary>
    public bool HasArrived;

    public readonly bool IsVisible => Age >= 0 && Age <= Life;
    public readonly bool IsOver => Age > Life;
}
