namespace Arena.Engine.Animation;

/// <summary>The floor as a figure's pose sees it.</summary>
/// <param name="Leg">Its length in metres.</param>
/// <param name="Ball">Metres from the ankle forward to the ball of the foot.</param>
internal readonly record struct FootContext(Vector2 Body, float Heading, float Leg, float Ball, bool IsUpright)
{
    public Vector2 ToWorld(Vector3 place) => Body + Turned(new(place.X, place.Z), Heading) * Leg;

    public Vector3 ToFigure(Vector2 place, float height)
    {
        var local = Turned(place - Body, -Heading) / Leg;
        return new(local.X, height, local.Y);
    }

    /// <summary>x right, y forward; turned to the right.</summary>
    public static Vector2 Turned(Vector2 way, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Angles.ToRadians);
        return new(way.X * cos + way.Y * sin, way.Y * cos - way.X * sin);
    }
}

/// <summary>
/// One foot. It stands on its ball, about which it may pivot. When the pose wants it too far away, it steps there.
/// Lengths are in leg lengths unless a name says otherwise.
/// </summary>
internal sealed class StandingFoot(Channel foot, Channel turn)
{
    private const float Raised = 0.025f;

    /// <summary>Height from which a foot in the air moves freely. Lower down it would be seen to scrape along the floor.</summary>
    private const float Clear = 0.08f;

    private const float StepFrom = 0.13f;
    private const float StepFromTwist = 30;
    private const float Farthest = 0.32f;
    private const float StepSeconds = 0.17f;

    /// <summary>For a step as long as the leg.</summary>
    private const float LongStepSeconds = 0.26f;

    /// <summary>A foot that can't stay behind any longer is carried, not dragged.</summary>
    private const float CarriedHeight = 0.05f;

    /// <summary>As long as the pose of walking melts into that of standing.</summary>
    private const float LandingSeconds = 0.12f;

    /// <summary>Share of a step after which the foot only comes down.</summary>
    private const float Arrival = 0.8f;

    // From where the pose wants the foot to where it is: the way on the floor in metres of the world, and the turn.
    private Vector2 _off;
    private float _twist;

    private Vector2 _ballInWorld;
    private bool _isPlanted;
    private float _step = 1;
    private float _stepSeconds = StepSeconds;
    private Vector2 _offAtStep;
    private float _twistAtStep;

    private Shown _shown;
    private Shown _landed;
    private float _landing = 1;
    private bool _mayStayBehind;
    private float _carried;

    private bool IsStepping => _step < Arrival;

    public void Forget()
    {
        _off = default;
        _twist = 0;
        _step = 1;
        _isPlanted = false;
        _landing = 1;
        _mayStayBehind = false;
        _carried = 0;
    }

    /// <summary>The legs have stopped: the foot comes down where it is, and steps to where the pose wants it when it is its turn.</summary>
    public void Land()
    {
        _landed = _shown;
        _ballInWorld = _shown.Ball;
        _isPlanted = _mayStayBehind = true;
        _landing = 0;
        _step = 1;
    }

    /// <param name="canStep">False while the legs step anyway.</param>
    /// <param name="other">Only one foot steps at a time, unless this one is left far behind.</param>
    public void Apply(Pose pose, in FootContext ground, float turned, bool canStep, StandingFoot other, float seconds)
    {
        var place = pose[foot] + pose[Channel.Lift];
        var heading = ground.Heading + pose[turn].Y;
        var ball = FootContext.Turned(new(0, ground.Ball), heading);
        var wanted = ground.ToWorld(place) + ball;

        if (!canStep || !ground.IsUpright) (_landing, _mayStayBehind) = (1, false);
        var isLanding = _landing < 1;
        if (isLanding) place.Y = ComeDown(pose, heading, seconds);

        if (!ground.IsUpright || (place.Y > Raised && !isLanding)) Swing(ground.IsUpright ? place.Y : Clear, seconds);
        else if (IsStepping) Step(seconds);
        else Stand(wanted, turned, canStep, other, ground.Leg, seconds);

        var lift = (_step < 1 ? StepHeight(ground.Leg) : 0) + CarriedHeight * _carried;
        _shown = new(wanted + _off, place.Y + lift, pose[turn].X, heading + _twist);
        if (_off == default && _twist == 0) return;
        ball = FootContext.Turned(ball, _twist);
        pose[foot] = ground.ToFigure(wanted + _off - ball, place.Y + lift) - pose[Channel.Lift];
        pose[turn] += new Vector3(lift * 200, _twist, 0);
    }

    /// <summary>Returns the height.</summary>
    private float ComeDown(Pose pose, float heading, float seconds)
    {
        if (_landing == 0) _twist = Angles.Difference(heading, _landed.Heading);
        _landing = MathF.Min(1, _landing + seconds / LandingSeconds);
        var rest = 1 - Ease.Smooth(_landing);
        pose[turn] = pose[turn] with { X = _landed.Pitch * rest };
        return _landed.Height * rest;
    }

    /// <summary>The clip itself carries the foot: it finds its way while it is in the air.</summary>
    private void Swing(float height, float seconds)
    {
        _isPlanted = false;
        _step = 1;
        _carried = 0;
        var rest = MathF.Exp(-seconds / 0.05f * Ease.Smooth(Raised, Clear, height));
        _off *= rest;
        _twist *= rest;
    }

    private void Stand(Vector2 wanted, float turned, bool canStep, StandingFoot other, float leg, float seconds)
    {
        _step = MathF.Min(1, _step + seconds / _stepSeconds);
        _carried = MathF.Max(0, _carried - seconds / 0.08f);
        if (!_isPlanted)
        {
            _isPlanted = true;
            _ballInWorld = wanted + _off;
        }

        _off = _ballInWorld - wanted;
        _twist -= turned;
        var far = _off.Length() / leg;
        var isOff = far > StepFrom || MathF.Abs(_twist) > StepFromTwist;
        if (canStep && _step == 1 && isOff && (!other.IsStepping || (far > Farthest && !_mayStayBehind)))
        {
            BeginStep(far);
        }
        else if (far > Farthest && !_mayStayBehind)
        {
            _carried = MathF.Min(1, _carried + seconds / 0.02f);
            _off *= Farthest / far;
            _ballInWorld = wanted + _off;
        }
    }

    private void BeginStep(float far)
    {
        _step = 0;
        _stepSeconds = MathF.Max(StepSeconds, far * LongStepSeconds);
        _mayStayBehind = false;
        _carried = 0;
        _offAtStep = _off;
        _twistAtStep = _twist;
        _isPlanted = false;
    }

    private float StepHeight(float leg) =>
        MathF.Sin(_step * MathF.PI) * MathF.Min(0.08f, 0.02f + 0.35f * _offAtStep.Length() / leg);

    private void Step(float seconds)
    {
        _step += seconds / _stepSeconds;
        var rest = 1 - Ease.Smooth(MathF.Min(1, _step / Arrival));
        _off = _offAtStep * rest;
        _twist = _twistAtStep * rest;
    }

    /// <summary>How the foot was seen last.</summary>
    private readonly record struct Shown(Vector2 Ball, float Height, float Pitch, float Heading);
}
