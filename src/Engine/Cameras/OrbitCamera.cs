namespace Arena.Engine.Cameras;

/// <summary>
/// Goes round something on three circles, and between them. Its horizontal axis is the compass bearing of the view.
/// It hangs on a point that follows softly, and never on the thing itself: that is what keeps the picture calm.
/// </summary>
public sealed class OrbitCamera : VirtualCamera
{
    /// <summary>Farther than this nobody walks in a frame.</summary>
    private const float Teleport = 3;

    /// <summary>Tall figures are broad as well, and hide more than they are taller.</summary>
    private const float RisePerHeight = 1.8f, BreadthPerHeight = 1.1f;

    private Transform? _follow;
    private SoftPoint _foot;
    private SoftPoint _aim;
    private SideTurn _sideTurn;
    private Vector3 _subject;
    private Vector2 _axes = new(0, 0.5f);
    private bool _isPlaced;

    public Orbit Top { get; set; } = new(4.5f, 3);
    public Orbit Middle { get; set; } = new(2.2f, 4.5f);
    public Orbit Bottom { get; set; } = new(0.5f, 3.5f);

    /// <summary>Bearing in (-180, 180], and the height from the lowest circle at 0 to the highest at 1.</summary>
    public Vector2 Axes
    {
        get => _axes;
        set => _axes = new(Angles.WrapSigned(value.X), Math.Clamp(value.Y, 0, 1));
    }

    /// <summary>How far the axes turn in this frame. It is used up by then.</summary>
    public Vector2 AxesInput { get; set; }

    /// <summary>Degrees, and share of the height, for an input of 1.</summary>
    public Vector2 InputScale { get; set; } = Vector2.One;

    /// <summary>
    /// Where it begins whenever it is switched on, in degrees from the way that the followed thing faces: 180 looks into its face.
    /// Without it the view begins where it ended.
    /// </summary>
    public float? StartBearing { get; set; }

    /// <summary>The view stands round it.</summary>
    public Transform? Follow
    {
        get => _follow;
        set
        {
            if (_follow != value) _isPlaced = false;
            _follow = value;
        }
    }

    /// <summary>Whom the followed thing fights right now. The view slowly turns until both are seen.</summary>
    public Transform? Opponent { get; set; }

    /// <summary>What it looks at, each with its weight. Without any it looks at what it follows.</summary>
    public List<(Transform Transform, float Weight)> Targets { get; } = [];

    /// <summary>Above the feet of what it looks at.</summary>
    public float AimHeight { get; set; } = 1.35f;

    /// <summary>Share of the picture's width and height within which what it looks at may move without turning the view.</summary>
    public Vector2 AimDeadZone { get; set; }

    /// <summary>The view stands so far to the right that it looks past the followed thing's shoulder.</summary>
    public float Shoulder { get; set; }

    /// <summary>
    /// Metres by which what it follows is taller than an average figure. A view past its shoulder rises with its head, and stands
    /// farther aside.
    /// </summary>
    public float ExtraHeight { get; set; }

    /// <summary>Seconds that it lags behind on the ground.</summary>
    public float Lag { get; set; } = 0.05f;

    /// <summary>Jumps and steps shake the picture least when the view takes its time.</summary>
    public float VerticalLag { get; set; } = 0.18f;

    public override Transform? Followed => _follow.IsAlive() ? _follow : null;
    public override Vector3? Subject => _follow.IsAlive() ? _subject : null;

    protected internal override void Move(float unscaledDeltaTime)
    {
        var turn = AxesInput * InputScale;
        AxesInput = Vector2.Zero;
        var extraHeight = Shoulder > 0 ? ExtraHeight : 0;
        var (rise, breadth) = (extraHeight * RisePerHeight, extraHeight * BreadthPerHeight);
        if (_follow.IsAlive())
        {
            Vector3? opponent = Opponent.IsAlive() ? Opponent.Position : null;
            turn.X += _sideTurn.Next(Transform.Position, _follow.Position, breadth, opponent, turn.X, unscaledDeltaTime);
        }

        Axes += turn;
        if (!_follow.IsAlive()) return;

        FollowSoftly(unscaledDeltaTime);
        var circle = CircleAt(Axes.Y);
        var aside = Angles.DirectionOf(Axes.X + 90) * (Shoulder + breadth);
        _subject = _aim.Position + aside;
        var back = Angles.DirectionOf(Axes.X) * circle.Radius;
        Transform.Position = _foot.Position + aside - back + Vector3.UnitY * (circle.Height + rise);
        Transform.LookAt(_subject);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _isPlaced = false;
        if (StartBearing is { } bearing && _follow.IsAlive()) Axes = Axes with { X = Angles.BearingOf(_follow.Forward) + bearing };
    }

    private void FollowSoftly(float seconds)
    {
        var foot = _follow!.Position;
        var aim = Target() + Vector3.UnitY * AimHeight;
        if (!_isPlaced || Vector3.Distance(foot, _foot.Position) > Teleport)
        {
            _isPlaced = true;
            _foot.Place(foot);
            _aim.Place(aim);
            return;
        }

        var lag = new Vector3(Lag, VerticalLag, Lag);
        _foot.Follow(foot, lag, seconds);
        _aim.Follow(AimDeadZone == Vector2.Zero ? aim : BeyondDeadZone(aim), lag, seconds);
    }

    /// <summary>The nearest aim that keeps a point inside the dead zone.</summary>
    private Vector3 BeyondDeadZone(Vector3 point)
    {
        var picture = World.Drawing.PictureSize;
        var height = Vector3.Distance(Transform.Position, _aim.Position) * MathF.Tan(FieldOfView / 2 * Angles.ToRadians);
        var zone = AimDeadZone * new Vector2(picture.X / picture.Y, 1) * height;
        var way = point - _aim.Position;
        var inside = Vector2.Clamp(new(Vector3.Dot(way, Transform.Right), Vector3.Dot(way, Transform.Up)), -zone, zone);
        return point - Transform.Right * inside.X - Transform.Up * inside.Y;
    }

    private Vector3 Target()
    {
        var sum = Vector3.Zero;
        var weights = 0f;
        foreach (var (target, weight) in Targets)
        {
            if (!target.IsAlive()) continue;
            sum += target.Position * weight;
            weights += weight;
        }

        return weights > 0 ? sum / weights : _follow!.Position;
    }

    /// <summary>A smooth line through the three circles.</summary>
    private Orbit CircleAt(float height)
    {
        var (bottom, middle, top) = (Form(Bottom), Form(Middle), Form(Top));
        var slope = (top - bottom) / 2;
        var form = height < 0.5f
            ? new Hermite(height * 2).Between(bottom, middle - bottom, middle, slope)
            : new Hermite(height * 2 - 1).Between(middle, slope, top, top - middle);
        return new(form.X, form.Y);
    }

    private static Vector2 Form(Orbit orbit) => new(orbit.Height, orbit.Radius);
}
