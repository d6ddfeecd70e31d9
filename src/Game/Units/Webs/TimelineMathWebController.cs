using Arena.Engine.Effects;

namespace Arena.Game.Units.Webs;

/// <summary>A web line of a timeline. It has no clock: the track sets its progress in every frame.</summary>
public sealed class TimelineMathWebController : Component
{
    private readonly WebShape _shape = new();
    private WebState _state;
    private Vector3 _start;
    private Vector3 _finish;
    private float _progress;
    private float _fallTime;

    public required LineDrawer Line { get; init; }
    public required IWebConeEffect WebCone { get; init; }
    public IMathWebData? Data { get; set; }

    public WebState State
    {
        get => _state;
        set
        {
            if (_state == value) return;
            _shape.Regenerate(Data, World.CosmeticRandom);
            _state = value;
        }
    }

    public bool RenderBlocked => Data is null || _state == WebState.None;

    /// <summary>A released web sinks below the point that was set.</summary>
    public Vector3 Start
    {
        get => _start + Fall;
        set => _start = value;
    }

    public Vector3 Finish
    {
        get
        {
            if (_state == WebState.Destroy) return _finish + Fall;
            var beforeCone = WebShape.BeforeCone(_start, _finish, WebCone.Height);
            return Vector3.Lerp(_start, beforeCone, _state == WebState.Spawned ? 1 : Math.Clamp(_progress, 0, 1));
        }
    }

    private Vector3 Fall => _state == WebState.Destroy && Data is { } data ? new(0, -data.Gravity * _fallTime, 0) : Vector3.Zero;

    public void Init(IMathWebData? data, WebState state)
    {
        Data = data;
        State = state;
    }

    /// <param name="duration">Of the whole state, in seconds.</param>
    /// <param name="progress">Rises to 1 while the web grows, and falls to 0 after its release.</param>
    /// <param name="from">The hand.</param>
    /// <param name="to">The target.</param>
    public void UpdateProgress(float duration, float progress, Vector3 from, Vector3 to)
    {
        (_progress, _start, _finish, _fallTime) = (progress, from, to, (1 - progress) * duration);
        if (RenderBlocked)
        {
            SetAlpha(0);
            return;
        }

        var data = Data!;
        if (_state == WebState.Spawn && progress == 1) WebCone.SpawnAnimation();

        var direction = _shape.Aim(Start, to);
        Line.PointCount = (int)(data.PointsDensity * Vector3.Distance(Start, to));
        _shape.Lay(Line, Start, Finish, to, data, data.SpawnFadeFactor.At(_state == WebState.Destroy ? 1 - progress : progress));
        WebShape.Place(WebCone, Line, Finish, direction);

        Line.WidthMultiplier = 1;
        SetAlpha(progress);
    }

    private void SetAlpha(float alpha)
    {
        Line.Color = Line.Color.WithAlpha(alpha);
        WebCone.SetAlpha(alpha);
    }
}
