namespace Arena.Engine.Maths;

/// <summary>
/// A smooth way from one value to another, of which the speed at both ends is given. It holds how much each of the four counts
/// at one place of the way, so that it serves numbers and vectors alike.
/// </summary>
public readonly struct Hermite
{
    private readonly float _from, _speedFrom, _to, _speedTo;

    /// <param name="share">Place on the way, from 0 to 1. Speeds are for the whole way.</param>
    public Hermite(float share)
    {
        var square = share * share;
        var cube = square * share;
        _to = 3 * square - 2 * cube;
        _from = 1 - _to;
        _speedTo = cube - square;
        _speedFrom = _speedTo - square + share;
    }

    public float Between(float from, float speedFrom, float to, float speedTo) =>
        from * _from + speedFrom * _speedFrom + to * _to + speedTo * _speedTo;

    public Vector2 Between(Vector2 from, Vector2 speedFrom, Vector2 to, Vector2 speedTo) =>
        from * _from + speedFrom * _speedFrom + to * _to + speedTo * _speedTo;

    public Vector3 Between(Vector3 from, Vector3 speedFrom, Vector3 to, Vector3 speedTo) =>
        from * _from + speedFrom * _speedFrom + to * _to + speedTo * _speedTo;
}
