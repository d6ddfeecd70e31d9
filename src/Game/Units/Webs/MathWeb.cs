/*
 * Draws a web line through the phases Spawn, Spawned and Destroy, with None for a web that is not
 * drawn. Init has to come first, as it brings the data and the spawner; Shoot then starts the
 * flight. LateUpdate moves the clock on, lets Pass change the phase when time is up, and redraws
 * the line between Start and Finish. The timed Destroy, also reached through Despawn, lets go of
 * both transforms and fades the line out; the Destroy without a duration ends the web and hands it
 * to the spawner. The phase decides which data and which end points count.
 */
using Arena.Engine.Effects;
using Arena.Game.Foundation.Pools;

namespace Arena.Game.Units.Webs;

/// <summary>A web line that is computed, not simulated. It lives for one shot.</summary>
public sealed class MathWeb : Component, IMathWeb, ILateUpdate
{
    private readonly WebShape _shape = new();
    private IEffectsPoolsManger _effects = null!;
    private IWebSpawner _webSpawner = null!;
    private IMathWebData? _spawnData;
    private IMathWebData? _destroyData;
    private WebState _state;

    private Transform? _start;
    private Transform? _finish;
    /// <summary>
    /// The loose ends count only in the Destroy phase, when the transforms have been let go.
    /// </summary>
    private Vector3 _looseStart;
    private Vector3 _looseFinish;
    /// <summary>
    /// Both start as true, so a timed Destroy without a Despawn before it lets both ends fall.
    /// </summary>
    private bool _detachStart = true;
    private bool _detachFinish = true;

    private float _duration;
    private float _time;
    private float _progress;
    /// <summary>
    /// Wave size from the curve, renewed only while a phase still has time left. An attached web
    /// therefore keeps the last value of its flight.
    /// </summary>
    private float _fade;
    private float _tightening;
    private bool _isDestroyed;

    public event Action? OnSpawnComplete;

    // The component's own hook has the same name.
    event Action? IWebRenderer.OnDestroyed
    {
        add => Ended += value;
        remove => Ended -= value;
    }

    private event Action? Ended;

    public required LineDrawer Line { get; init; }

    /// <summary>Sits at the end of the line.</summary>
    public required IWebConeEffect WebCone { get; init; }

    /// <summary>Width multiplier once the web is attached.</summary>
    public float ScaleWidth { get; init; } = 0.8f;

    /// <summary>Seconds until it has that width.</summary>
    public float ScaleWidthDuration { get; init; } = 0.3f;

    /// <summary>Setting it draws a new random shape.</summary>
    public WebState State
    {
        get => _state;
        set
        {
            _shape.Regenerate(Data, World.CosmeticRandom);
            _state = value;
        }
    }

    /// <summary>What it is shot from. Null before the shot and after it has let go.</summary>
    public Transform? Origin => _start;

    public Vector3 Start
    {
        get
        {
            if (_state == WebState.Destroy) return _looseStart;
            return _start.IsAlive() ? _start.Position : Vector3.Zero;
        }
    }

    public Vector3 Finish
    {
        get
        {
            if (_state == WebState.Destroy) return _looseFinish;
            if (!_finish.IsAlive()) return Vector3.Zero;
            // In flight the end has covered the share of time that has passed, a quarter of the
            // way after a quarter of the duration. Spawned needs its own 1, because Pass stops
            // updating the progress just short of it.
            var reached = _state == WebState.Spawned ? 1 : Math.Clamp(_progress, 0, 1);
            return Vector3.Lerp(Start, BeforeCone(Start, _finish.Position), reached);
        }
    }

    public IMathWebData? Data => _state == WebState.Destroy ? _destroyData : _spawnData;
    public bool RenderBlocked => Data is null || _state == WebState.None;

    /// <summary>Function 0 is the sine, any other the cosine.</summary>
    public static float GetFunctionValue(float frequency, int function) =>
        function == 0 ? MathF.Sin(MathF.PI * frequency) : MathF.Cos(MathF.PI * frequency);

    public void Construct(IEffectsPoolsManger effects) => _effects = effects;

    public void Init(IMathWebData spawnData, IMathWebData destroyData, IWebSpawner webSpawner)
    {
        State = WebState.None;
        (_spawnData, _destroyData, _webSpawner) = (spawnData, destroyData, webSpawner);
    }

    public void Shoot(Transform from, Transform to)
    {
        (_start, _finish) = (from, to);
        // With an end missing, the duration stays as it was, 0 on a new web, which then connects
        // at the next LateUpdate.
        if (from.IsAlive() && to.IsAlive() && Data is { } data) _duration = DurationOf(data, Vector3.Distance(from.Position, to.Position));
        _time = 0;
        State = WebState.Spawn;
    }

    public void Spawn(Transform from, Transform to) => Shoot(from, to);
    public void SetTargetConstraint(Transform target) => _finish = target;

    public void Despawn(bool detachStart, bool detachFinish)
    {
        (_detachStart, _detachFinish) = (detachStart, detachFinish);
        // For the fall, SpawnDuration is a range to draw from; distance plays no part as it does
        // in DurationOf.
        Destroy(_destroyData!.SpawnDuration.GetRandom(World.CosmeticRandom));
    }

    public void Destroy(float duration)
    {
        if (_isDestroyed) return;
        State = WebState.None;
        // Has to happen before the references are dropped, since Start and Finish read only the
        // loose ends from then on. A second call during the fall finds no references, so the ends
        // stay where they have fallen to and just the clock restarts.
        if (_start.IsAlive() && _finish.IsAlive())
            (_looseStart, _looseFinish) = (_start.Position, BeforeCone(_start.Position, _finish.Position));
        _start = _finish = null;
        (_duration, _time, _progress) = (duration, 0, 0);
        WebCone.DespawnAnimation(duration);
        State = WebState.Destroy;
    }

    public void Destroy()
    {
        if (_isDestroyed) return;
        // Set before the event and the spawner are called, so that a handler which destroys the
        // web again returns at the check above.
        _isDestroyed = true;
        State = WebState.None;
        Ended?.Invoke();
        _webSpawner.Destroy(this);
    }

    public void LateUpdate(float deltaTime)
    {
        if (!RenderBlocked) Pass(deltaTime);
        // That step may have destroyed the web.
        if (RenderBlocked) return;
        var data = Data!;
        // The cone opens early, to be open when the line arrives: with a flight of 1 s and an
        // animation of 0.3 s it starts at 0.7 s.
        if (_state == WebState.Spawn && _duration - _time <= WebCone.AnimationDuration) WebCone.SpawnAnimation();
        if (_state == WebState.Destroy) FallAndFade(data, deltaTime);
        // Goes evenly from 1 to ScaleWidth: with 0.8 and 0.3 s, the multiplier is 0.9 after 0.15
        // s.
        if (_state == WebState.Spawned) Line.WidthMultiplier = 1 + Math.Clamp(_tightening / ScaleWidthDuration, 0, 1) * (ScaleWidth - 1);
        Draw(data);
    }

    private static float DurationOf(IMathWebData data, float distance)
    {
        var (near, far) = (data.SpawnDistance.X, data.SpawnDistance.Y);
        // Equal bounds would divide by zero, and distances outside them are clamped. With
        // distances of 5 to 25 and durations of 0.2 to 0.6, 10 metres give a share of 0.25 and so
        // 0.3 s.
        var share = near == far ? 0 : Math.Clamp((distance - near) / (far - near), 0, 1);
        return float.Lerp(data.SpawnDuration.X, data.SpawnDuration.Y, share);
    }

    private void Pass(float deltaTime)
    {
        if (_state == WebState.Spawned) _tightening += deltaTime;
        _time += deltaTime;
        if (_time < _duration)
        {
            _progress = _time / _duration;
            _fade = Data!.SpawnFadeFactor.At(_progress);
        }
        else if (_state == WebState.Destroy)
        {
            Destroy();
        }
        else if (_state == WebState.Spawn)
        {
            Connect();
        }
    }

    private void Connect()
    {
        // Comes first, because it makes Finish the full end of the line for the effect, and
        // because handlers of OnSpawnComplete should meet an attached web.
        State = WebState.Spawned;
        var tag = Data!.ConnectWebEffect;
        if (tag.Length > 0)
        {
            _effects.RetrieveElement<EffectPoolableElement>(tag, effect =>
            {
                effect.Object.SetParent(null);
                effect.Transform.Position = WebShape.EndOf(Line, Finish);
            });
        }

        OnSpawnComplete?.Invoke();
    }

    private void FallAndFade(IMathWebData data, float deltaTime)
    {
        // The speed is constant: a Gravity of 3 lowers an end by 0.06 metres in a step of 0.02 s.
        var fall = new Vector3(0, -data.Gravity * deltaTime, 0);
        if (_detachFinish) _looseFinish += fall;
        if (_detachStart) _looseStart += fall;
        Line.Color = Line.Color.WithAlpha(1 - _progress);
    }

    private void Draw(IMathWebData data)
    {
        var (start, finish) = (Start, Finish);
        var direction = _shape.Aim(start, finish);
        // Rounded down: 10 points per metre over 2.57 metres make 25, and a line shorter than one
        // step gets none.
        Line.PointCount = (int)(data.PointsDensity * Vector3.Distance(start, finish));
        _shape.Lay(Line, start, finish, finish, data, _fade);
        WebShape.Place(WebCone, Line, finish, direction);
    }

    private Vector3 BeforeCone(Vector3 start, Vector3 target) => WebShape.BeforeCone(start, target, WebCone.Height);
}
