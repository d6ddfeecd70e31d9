namespace Arena.Engine.Navigation;

/// <summary>
/// Knows the way from where it stands to its destination. It does not go there unless told to:
/// others ask it for the way and walk by themselves.
/// </summary>
public sealed class NavigationAgent : Component, IUpdate
{
    private const float ArrivalDistance = 0.2f;

    private readonly NavigationPath _path = new();
    private (Vector3 From, Vector3? To, NavigationArea Areas, long Frame) _lastQuery;

    /// <summary>In metres per second.</summary>
    public float Speed { get; set; } = 3.5f;

    /// <summary>In degrees per second.</summary>
    public float AngularSpeed { get; set; } = 120;

    /// <summary>Whether it walks by itself.</summary>
    public bool IsMoving { get; set; }

    public NavigationArea Areas { get; set; } = NavigationArea.Walkable;
    public Vector3? Destination { get; set; }

    /// <summary>Computed on demand, at most once a frame while position, destination and areas stay the same.</summary>
    public NavigationPath Path
    {
        get
        {
            var query = (Transform.Position, Destination, Areas, World.Clock.Frame);
            if (query == _lastQuery) return _path;
            _lastQuery = query;
            if (Destination is { } destination) World.Navigation.FindPath(Transform.Position, destination, Areas, _path);
            else _path.Clear();
            return _path;
        }
    }

    /// <summary>Towards the next corner at full speed; none at the destination.</summary>
    public Vector3 Velocity
    {
        get
        {
            foreach (var corner in Path.Corners)
                if (Vectors.FlatDistance(corner, Transform.Position) > ArrivalDistance)
                    return (corner - Transform.Position).NormalizedOrZero() * Speed;
            return Vector3.Zero;
        }
    }

    public void Update(float deltaTime)
    {
        if (!IsMoving || Velocity is var velocity && velocity == Vector3.Zero) return;
        Transform.Position += velocity * deltaTime;
        Transform.Rotation = Rotations.Towards(Transform.Rotation, Rotations.Look(velocity.Flat()), AngularSpeed * deltaTime);
    }
}
