using Arena.Engine.Figures;
using static Arena.Engine.Animation.Channel;

namespace Arena.Engine.Animation;

/// <summary>
/// Decides what a figure plays: one move that a trigger asked for, else falling, walking or standing; over it a layer for
/// the upper body.
/// </summary>
internal sealed class Performer
{
    private const float WalkBlend = 0.14f;
    private const float PushOff = 0.6f;

    /// <summary>Degrees a second when "RotateDirection" is 1.</summary>
    private const float FullTurn = 173;

    private readonly AnimatorParameters _parameters;
    private readonly Func<ClipEvent, bool> _raise;
    private readonly Action<string> _complain;
    private readonly ClipRun _run;
    private readonly CrossFade _fade = new();
    private readonly Steps _steps = new();
    private readonly Pose _step = new();
    private TriggerMoves? _move;
    private float _turning;

    /// <param name="raise">Receives clip events. Returns false to leave the clip.</param>
    /// <param name="complain">Reports triggers without a clip.</param>
    public Performer(
        AnimatorParameters parameters, AnimatorController controller, Func<ClipEvent, bool> raise, Action<string> complain)
    {
        _parameters = parameters;
        _raise = raise;
        _complain = complain;
        _run = new(raise);
        Controller = controller;
        UpperBody = new(new(raise));
    }

    public AnimatorController Controller { get; set; }
    public UpperBody UpperBody { get; }
    public ClipEvent? Footfall { get; set; }

    public Clip? Move => _move is null ? null : _run.Clip;

    /// <summary>How the figure looks with what it plays.</summary>
    public Expression Face => _run.Clip?.Face ?? Expression.Calm;

    /// <summary>True while the legs step by themselves.</summary>
    public bool IsWalking => _run.Clip is null;

    /// <summary>On its feet, with nothing else to do.</summary>
    public bool IsStanding => !IsWalking && _move is null && !_parameters.GetBoolean(AnimatorNames.Falling);

    private bool WantsToWalk => MathF.Abs(_parameters.GetFloat(AnimatorNames.MovementSpeed)) > 0.01f;

    /// <param name="since">Triggers set before this time count from here: the figure was switched off.</param>
    public void Take(PendingTriggers triggers, double now, double since)
    {
        if (_move is { While: { } flag } && !_parameters.GetBoolean(flag)) _move = null;
        if (triggers.Take(AnimatorNames.Interrupt) && _move is not { IsFinal: true }) Rest();
        if (!triggers.Any) return;

        var trigger = triggers.TakeWinner(Controller);
        var lead = now - Math.Max(trigger.SetAt, since);
        switch (trigger.Name)
        {
            case AnimatorNames.StartRotate:
                break;
            case AnimatorNames.IdleStyle:
                if (_move is null && StandingClip() is { } idle) Start(idle, lead);
                break;
            default:
                if (Controller.Find(trigger.Name) is not { } move)
                    _complain($"No moves answer the trigger '{trigger.Name}'.");
                else if (MayPlay(move))
                    Play(move, lead);
                break;
        }
    }

    /// <summary>Returns how far the clip carries the body.</summary>
    public RootStep Advance(float seconds)
    {
        if (_move is null) Stand();

        var way = _run.Advance(seconds);
        if (_move is not null && (_run.IsOver || (_run.IsRecovering && WantsToWalk))) End();
        UpperBody.Advance(seconds);
        return way;
    }

    /// <summary>Degrees by which the figure turns on the spot.</summary>
    public float Turn(float seconds)
    {
        var isTurning = _move is null && !IsWalking && _parameters.GetBoolean(AnimatorNames.Rotate);
        var wanted = isTurning ? Math.Clamp(_parameters.GetFloat(AnimatorNames.RotateDirection), -1, 1) : 0;
        _turning += Math.Clamp(wanted - _turning, -8 * seconds, 8 * seconds);
        return _turning * FullTurn * seconds;
    }

    /// <param name="speed">Right and forward, in leg lengths a second.</param>
    public void Sample(Pose into, Vector2 speed, float seconds)
    {
        if (_run.Clip is { } clip)
        {
            clip.Sample(_run.Time, into);
        }
        else
        {
            var style = Controller.StyleAt(_parameters.GetInteger(AnimatorNames.MoveStyle));
            var before = _steps.Phase;
            _steps.Advance(style, speed, seconds);
            if (Footfall is { } footfall && Steps.HasLanded(before, _steps.Phase)) _raise(footfall);
            _steps.Sample(style, speed, into);
            Controller.Carry?.Invoke(into);
            if (IsAnotherWay(into, seconds)) _fade.Begin(WalkBlend);
            into.CopyTo(_step);
        }

        into[HeadTurn] += new Vector3(0, _turning * 24, 0);
        into[ChestTurn] += new Vector3(0, _turning * 10, 0);
        UpperBody.Apply(into, seconds);
        _fade.Apply(into, seconds);
    }

    /// <summary>For a figure that isn't shown for a while.</summary>
    public void ForgetPose() => _fade.Forget();

    /// <summary>Whoever goes back or aside holds himself otherwise than ahead: no step swings arms or hips as fast as that.</summary>
    private bool IsAnotherWay(Pose step, float seconds) =>
        Vector3.Distance(step[LeftHand], _step[LeftHand]) > 18 * seconds
        || Vector3.Distance(step[RightHand], _step[RightHand]) > 18 * seconds
        || MathF.Abs(step[HipsTurn].Y - _step[HipsTurn].Y) > 1500 * seconds;

    private void Rest()
    {
        _move = null;
        UpperBody.Stop();
    }

    private bool MayPlay(TriggerMoves move)
    {
        if (move.While is { } flag && !_parameters.GetBoolean(flag)) return false;
        if (move.IsPolite && (_move is not null || UpperBody.IsOn)) return false;
        return _move is not { IsFinal: true } || move == _move;
    }

    private void Play(TriggerMoves move, double lead)
    {
        var index = _parameters.GetInteger(move.IndexParameter);
        if (Controller.ClipFor(move.Trigger, index) is not { } clip)
        {
            _complain($"No clip answers the trigger '{move.Trigger}' with index {index}.");
            return;
        }

        if (move.IsUpperBody)
        {
            _move = null;
            UpperBody.Start(clip, lead);
            return;
        }

        UpperBody.Stop();
        _move = move;
        Start(clip, lead);
    }

    private void Start(Clip clip, double lead)
    {
        _run.Start(clip, lead);
        _fade.Begin(clip.BlendIn);
    }

    /// <summary>What still lasts comes back, such as a guard after a hit.</summary>
    private void End()
    {
        var ended = _move;
        _move = null;
        foreach (var move in Controller.Lasting)
            if (move != ended && _parameters.GetBoolean(move.While!))
                Play(move, 0);
    }

    private void Stand()
    {
        var clip = StandingClip();
        if (ReferenceEquals(clip, _run.Clip)) return;
        if (clip is null)
        {
            _run.Stop();
            _steps.Phase = PushOff;
            _fade.Begin(WalkBlend);
        }
        else
        {
            Start(clip, 0);
        }
    }

    /// <summary>Null while walking.</summary>
    private Clip? StandingClip()
    {
        if (_parameters.GetBoolean(AnimatorNames.Falling)) return Controller.Clip(Controller.Fall);
        if (WantsToWalk) return null;
        return Controller.ClipFor(AnimatorNames.IdleStyle, _parameters.GetInteger(AnimatorNames.IdleStyleId))
            ?? Controller.ClipFor(AnimatorNames.IdleStyle, 0);
    }
}
