using Arena.Engine.Effects;

namespace Arena.Game.Units.Webs;

/// <summary>A web line of a written scene. It has no time of its own: the scene says in every frame how far it has come.</summary>
public sealed class TimelineMathWebController : Component
{
    private readonly WebShape _shape = new();
    private WebState _state;

    public required LineDrawer Line { get; init; }
    public required IWebConeEffect WebCone { get; init; }
    public MathWebData? Data { get; set; }

    public WebState State
    {
        get => _state;
        set
        {
            if (_state == value) return;
            _shape.Regenerate(Data, World.Random);
            _state = value;
        }
    }

    /// <param name="duration">Of the whole state, in seconds.</param>
    /// <param name="progress">1 is all there; a line that was let go comes from there and goes to 0.</param>
    /// <param name="from">The hand.</param>
    /// <param name="to">The target.</param>
    public void UpdateProgress(float duration, float progress, Vector3 from, Vector3 to)
    {
        if (Data is not { } data || _state == WebState.None)
        {
            Line.Color = Line.Color.WithAlpha(0);
            return;
        }

        var isFalling = _state == WebState.Destroy;
        var fall = isFalling ? new Vector3(0, -data.Gravity * (1 - progress) * duration, 0) : Vector3.Zero;
        var start = from + fall;
        var finish = isFalling ? to + fall : FinishOnItsWay(start, to, _state == WebState.Spawned ? 1 : progress);
        if (_state == WebState.Spawn && progress == 1) WebCone.SpawnAnimation();

        var direction = _shape.Aim(start, to);
        Line.PointCount = (int)(data.PointsDensity * Vector3.Distance(start, to));
        _shape.Lay(Line, start, finish, to, data, data.SpawnFadeFactor.At(isFalling ? 1 - progress : progress));
        if (Line.PointCount > 0) WebCone.SetPosition(Line.Points[^1], direction);

        Line.WidthMultiplier = 1;
        Line.Color = Line.Color.WithAlpha(progress);
        WebCone.SetAlpha(progress);
    }

    private Vector3 FinishOnItsWay(Vector3 start, Vector3 target, float share)
    {
        var direction = (target - start).NormalizedOrZero();
        return Vector3.Lerp(start, target - direction * WebCone.Height, Math.Clamp(share, 0, 1));
    }
}
