namespace Arena.Engine.Cameras;

/// <summary>
/// A point that follows another one a little later. It takes the other's way through the frame into account, so that uneven frames
/// don't shake what hangs on it.
/// </summary>
public struct SoftPoint
{
    private Vector3 _target;

    public Vector3 Position { get; private set; }

    public void Place(Vector3 target) => Position = _target = target;

    /// <param name="target">Where the other one is now.</param>
    /// <param name="lag">Seconds for each axis.</param>
    /// <param name="seconds">Since the last call.</param>
    public void Follow(Vector3 target, Vector3 lag, float seconds)
    {
        if (seconds <= 0) return;
        var behind = (target - _target) / seconds * lag;
        var kept = new Vector3(Kept(lag.X), Kept(lag.Y), Kept(lag.Z));
        Position = target - behind + (Position - _target + behind) * kept;
        _target = target;

        float Kept(float axis) => axis > 0 ? MathF.Exp(-seconds / axis) : 0;
    }
}
