namespace Arena.Engine.Animation;

/// <summary>Turns what is performed into bones that stand in the world.</summary>
internal sealed class Puppet(Skeleton skeleton, Performer performer)
{
    /// <summary>Nobody runs that far in one frame. Whoever does was put there.</summary>
    private const float Jump = 2;

    /// <summary>Leg lengths a second below which steps are too slow to put a foot right by themselves.</summary>
    private const float Stroll = 1.5f;

    /// <summary>Degrees a second. The game turns bodies at once, but they are seen to turn.</summary>
    private const float FastestTurn = 1800;

    /// <summary>Metres a second at which "MoveSpeedCorrector" is 1.</summary>
    private const float PlainSpeed = 5;

    private readonly Pose _pose = new();
    private readonly Footing _footing = new(skeleton);
    private Vector3 _position;
    private float _heading;
    private Vector3 _velocity;
    private bool _isPlaced;
    private bool _wasWalking;

    public Rig Rig { get; } = new(skeleton);

    /// <summary>Weather that blows into the scarf.</summary>
    public Vector3 Wind { get; set; }

    /// <summary>For a figure that isn't shown for a while.</summary>
    public void Forget() => _isPlaced = false;

    /// <param name="figure">Is turned to where the figure looks.</param>
    /// <param name="clipTurn">Degrees by which the clip itself turned the body.</param>
    public void Pose(Transform place, Transform figure, AnimatorParameters parameters, float clipTurn, float seconds)
    {
        var position = place.Position;
        var bearing = Angles.BearingOf(place.Forward);
        if (!_isPlaced || Vector3.Distance(position, _position) > Jump) PutAt(position, bearing - clipTurn);
        else if (seconds > 0) Follow(position, seconds);

        var scale = place.Scale.Y;
        var behind = Angles.Difference(_heading + clipTurn, bearing);
        var turned = Math.Clamp(behind, -FastestTurn * seconds, FastestTurn * seconds);
        _heading = bearing - (behind - turned);
        figure.FixedRotation = place.Rotation * Rotations.Euler(0, turned - behind, 0);

        var speed = WalkSpeed(parameters, _heading) / (skeleton.Leg * scale);
        performer.Sample(_pose, speed, seconds);
        if (_wasWalking && performer.IsStanding) _footing.Land();
        _wasWalking = performer.IsWalking;
        _footing.Apply(_pose, position, _heading, turned, scale, !performer.IsWalking || speed.Length() < Stroll, seconds);
        Rig.Solve(_pose, figure.Matrix, Wind - _velocity * 2, seconds);
        _position = position;
    }

    private void PutAt(Vector3 position, float heading)
    {
        _isPlaced = true;
        _position = position;
        _heading = heading;
        _velocity = default;
        _footing.Forget();
        performer.ForgetPose();
        Rig.HangTail();
    }

    private void Follow(Vector3 position, float seconds)
    {
        var velocity = (position - _position) / seconds;
        _velocity = Vector3.Lerp(velocity, _velocity, MathF.Exp(-seconds / 0.05f));
    }

    /// <summary>
    /// Right and forward in metres a second. Legs go as fast as the body really does, or feet would slide; somebody who is
    /// held in place marks time.
    /// </summary>
    private Vector2 WalkSpeed(AnimatorParameters parameters, float heading)
    {
        var real = Vector3.Transform(_velocity, Rotations.Euler(0, -heading, 0));
        var speed = new Vector2(real.X, real.Z);
        if (speed.LengthSquared() > 0.1f) return speed;

        var asked = parameters.GetFloat(AnimatorNames.MovementSpeed);
        var way = new Vector2(parameters.GetFloat(AnimatorNames.MoveSide), parameters.GetFloat(AnimatorNames.MoveForward));
        var direction = way == default ? Vector2.UnitY : Vector2.Normalize(way);
        return direction * (asked * PlainSpeed * parameters.GetFloat(AnimatorNames.MoveSpeedCorrector));
    }
}
