namespace Arena.Engine.Audio;

/// <summary>Speed of a thing that is only known by its places.</summary>
internal struct Movement(Vector3 position)
{
    private const float Fastest = 100;
    private const float SmoothingSeconds = .05f;

    private Vector3 _position = position;

    public Vector3 Velocity { get; private set; }

    public void Follow(Vector3 position, float seconds)
    {
        if (seconds <= 0) return;
        var velocity = (position - _position) / seconds;
        _position = position;

        // A jump in one frame is a teleport, not a flight.
        if (velocity.Length() > Fastest) Velocity = Vector3.Zero;
        else Velocity += (velocity - Velocity) * Math.Min(1, seconds / SmoothingSeconds);
    }
}
