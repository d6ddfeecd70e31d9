namespace Arena.Game.Skills.Motion;

/// <summary>
/// Carries its object along an arc to a point. The arc runs ahead at its own pace and the object chases it, at most so fast:
/// after a short throw it may not have arrived.
/// </summary>
public sealed class ThrowController : Component, IUpdate
{
    private const float SearchFrom = -0.5f;
    private const float SearchStep = 0.01f;

    private CoroutineContainer? _routine;
    private Curve _heightCurve = Curve.Constant(0);
    private Vector3 _start;
    private Vector3 _target;
    private Vector3 _chased;
    private float _height;
    private float _duration;
    private Action? _finalAction;

    /// <summary>In metres per second.</summary>
    public float Speed { get; set; } = 15;

    public bool IsActive => this.IsAlive() && _routine is { IsPlaying: true };

    /// <param name="heightCurve">Share of the height over the share of the time.</param>
    /// <param name="duration">In seconds.</param>
    /// <param name="height">Of the arc, above the target.</param>
    /// <param name="target">Where it ends.</param>
    /// <param name="calculateStartLerp">Begins where the arc is as high as the object is now; otherwise at its beginning.</param>
    /// <param name="finalAction">Called at the end.</param>
    public void Throw(Curve heightCurve, float duration, float height, Vector3 target, bool calculateStartLerp, Action? finalAction)
    {
        (_heightCurve, _duration, _height, _target, _finalAction) = (heightCurve, duration, height, target, finalAction);
        var share = calculateStartLerp ? FindStart() : 0;
        _start = _chased = Transform.Position;
        if (calculateStartLerp) _start.X -= share * share * (target.X - _start.X);
        World.Logger.Debug($"Height = {HeightAt(share)} lerp = {share}");
        Object.SetParent(null);
        (_routine ??= new(World)).Start(Fly(share));
    }

    public void Update(float deltaTime)
    {
        if (IsActive) Transform.Position = Vectors.MoveTowards(Transform.Position, _chased, Speed * deltaTime);
    }

    private IEnumerator Fly(float share)
    {
        World.Logger.Debug($"start lerp is {share}");
        var elapsed = share * _duration;
        while (share < 1)
        {
            yield return null;
            elapsed += World.Clock.DeltaTime;
            share = _duration > 0 ? elapsed / _duration : 1;
            _chased = Vector3.Lerp(_start, _target, Math.Clamp(share, 0, 1)) with { Y = HeightAt(share) };
        }

        // Whoever hears of the end may throw again.
        _routine!.Stop();
        _finalAction?.Invoke();
        World.Logger.Debug("End throw controller");
    }

    private float HeightAt(float share) => _target.Y + Math.Clamp(_heightCurve.At(share), 0, 1) * _height;

    /// <summary>Past the end when the object is above the whole arc.</summary>
    private float FindStart()
    {
        var share = SearchFrom;
        var isReached = false;
        while (!isReached && share <= 1)
        {
            share += SearchStep;
            isReached = Transform.Position.Y <= HeightAt(share);
        }

        return share;
    }
}
