namespace Arena.Engine.Animation;

/// <summary>Speed and direction of somebody's steps, and which gaits they mix.</summary>
internal readonly struct Pace
{
    /// <summary>Metres that a standing foot may fall behind. Who wants to go faster steps faster.</summary>
    private const float LongestStep = 1.22f;

    private readonly WalkStyle _style;

    /// <param name="speed">Right and forward in metres a second, for a figure of average size.</param>
    public Pace(WalkStyle style, Vector2 speed)
    {
        _style = style;
        Speed = MathF.Max(speed.Length(), 0.05f);
        Direction = speed / Speed;
        Bearing = MathF.Atan2(Direction.X, Direction.Y) * Angles.ToDegrees;
        Running = Ease.Smooth(1.9f, 4, Speed);
        Ahead = Ease.Smooth(0.2f, 0.9f, Direction.Y);
        Stand = Mix(style.Walk.Stand, style.Run.Stand, float.Lerp(style.Guarded.Stand, style.Run.Stand + 0.04f, Running));
        Cycle = MathF.Min(CycleAt(Speed), LongestStep / (Speed * Stand));
        Width = Mix(style.Walk.Width, style.Run.Width, style.Guarded.Width * (1 - 0.6f * Running));
    }

    public float Speed { get; }
    public Vector2 Direction { get; }
    public float Bearing { get; }

    /// <summary>0 walks, 1 runs.</summary>
    public float Running { get; }

    /// <summary>1 walks forward, 0 sideways or back with the guard up.</summary>
    public float Ahead { get; }

    /// <summary>Seconds for two steps.</summary>
    public float Cycle { get; }

    /// <summary>Share of the cycle in which a foot is down.</summary>
    public float Stand { get; }
    public float Width { get; }

    public float Mix(float walk, float run, float guarded) => float.Lerp(guarded, float.Lerp(walk, run, Running), Ahead);

    /// <summary>Slow walking takes longer, short steps; running keeps its rhythm and lengthens the stride.</summary>
    private float CycleAt(float speed)
    {
        var walk = _style.Walk.Cycle * (1.25f - 0.25f * Ease.Smooth(0.4f, 1.6f, speed));
        var run = _style.Run.Cycle * (1.08f - 0.08f * Ease.Smooth(3.5f, 6, speed));
        var guarded = _style.Guarded.Cycle * (1 - 0.18f * MathF.Abs(Direction.X));
        return Mix(walk, run, float.Lerp(guarded, run * 0.92f, Running));
    }
}
