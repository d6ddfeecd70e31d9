using System.Runtime.InteropServices;

namespace Arena.Engine.Physics;

/// <summary>
/// The upright capsule of a unit, standing on its object's place. It moves only when told to: along what is in the way,
/// up and down steps and slopes, pushing loose things. Writing the transform is a teleport.
/// </summary>
public sealed class CharacterController : CapsuleCollider
{
    // Newton, and metres per second.
    private const float StrongestPush = 400;
    private const float FastestPush = 10;

    private const float SmallestLift = 1e-3f;

    private readonly List<Collider> _touched = [];
    private readonly List<Collider> _touchedSinceStep = [];
    private readonly List<Collider> _contacts = [];
    private Vector3 _velocity;
    private float _fallSpeed;
    private float _endedAt;
    private bool _hasMoved;
    private bool _detectsCollisions = true;

    /// <summary>Steps up to this height are taken in passing.</summary>
    public float StepHeight { get; set; } = 0.3f;

    /// <summary>The steepest slope that carries, in degrees.</summary>
    public float SlopeLimit { get; set; } = 45;

    /// <summary>
    /// Off, it and everything that moves pass through each other; walls and floors still hold.
    /// Triggers and queries find it all the same.
    /// </summary>
    public bool DetectsCollisions
    {
        get => _detectsCollisions;
        set
        {
            if (_detectsCollisions == value) return;
            _detectsCollisions = value;
            Body?.ForgetContacts();
        }
    }

    /// <summary>Whether a move first frees it from what it stands in.</summary>
    public bool RecoversFromOverlap { get; set; } = true;

    /// <summary>Whether the last move ended on the ground, from which nobody has lifted the unit since.</summary>
    public bool IsGrounded { get => field && Transform.Position.Y < _endedAt + SmallestLift; internal set; }

    /// <summary>What the last move ran into, the ground included.</summary>
    public ReadOnlySpan<Collider> Touched => CollectionsMarshal.AsSpan(_touched);

    internal float WorldRadius => ScaledRadius(Transform.Scale);
    internal float WorldLength => ScaledLength(Transform.Scale);
    internal float WorldHeight => WorldLength + 2 * WorldRadius;
    internal Vector3 Middle => Transform.Position + LocalCenter * Transform.Scale;

    protected internal override Vector3 LocalCenter => Center + new Vector3(0, Height / 2, 0);

    private protected override bool StaysUpright => true;

    /// <summary>Goes as far of the way as the surroundings allow, however long it is.</summary>
    public void Move(Vector3 way)
    {
        if (!IsRunning) return;
        if (!float.IsFinite(way.LengthSquared())) throw new ArgumentException($"'{Object.Name}' can't move by {way}.", nameof(way));
        var physics = World.Physics;
        var time = physics.FrameTime;
        _velocity = time > 0 ? way / time : Vector3.Zero;
        _hasMoved = true;
        _touched.Clear();
        Go(physics.Motion.Move(this, Middle, way));
        _endedAt = Transform.Position.Y;
    }

    /// <summary>Walks for this frame at a speed over the ground, and falls as the world's gravity has it.</summary>
    public void MoveWithGravity(Vector3 speed)
    {
        if (!IsRunning) return;
        var physics = World.Physics;
        _fallSpeed = IsGrounded ? 0 : _fallSpeed + physics.Gravity.Y * physics.FrameTime;
        Move(new Vector3(speed.X, _fallSpeed, speed.Z) * physics.FrameTime);
    }

    internal void Shove(Vector3 way) => Go(World.Physics.Motion.Shove(this, Middle, way));

    internal void Touch(in Obstacle obstacle)
    {
        var other = obstacle.Collider!;
        if (_touched.Contains(other)) return;
        _touched.Add(other);
        if (!_touchedSinceStep.Contains(other)) _touchedSinceStep.Add(other);
        if (other.Rigidbody is { IsKinematic: false } body) Push(body, obstacle.Normal);
    }

    /// <summary>Once a step. Several moves may come between two steps, or none; without one the contacts stay as they are.</summary>
    internal void ReportContacts(ContactList contacts)
    {
        if (!_hasMoved) return;
        _hasMoved = false;
        for (var i = _contacts.Count - 1; i >= 0; i--)
        {
            if (_touchedSinceStep.Contains(_contacts[i])) continue;
            contacts.End(this, _contacts[i]);
            _contacts.RemoveAt(i);
        }

        foreach (var other in _touchedSinceStep)
        {
            if (_contacts.Contains(other) || other.Body is null) continue;
            _contacts.Add(other);
            contacts.Begin(this, other);
        }

        _touchedSinceStep.Clear();
    }

    internal void ForgetContact(Collider other) => _contacts.Remove(other);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        World.Physics.Crowd.Add(this);
    }

    protected override void OnDisabled()
    {
        World.Physics.Crowd.Remove(this);
        base.OnDisabled();
        IsGrounded = false;
        _fallSpeed = 0;
        _touched.Clear();
        _touchedSinceStep.Clear();
        _contacts.Clear();
    }

    private protected override Component FindCarrier() => this;

    private void Go(Vector3 middle)
    {
        var way = middle - Middle;
        if (way != Vector3.Zero) Transform.Position += way;
    }

    /// <summary>Brings a loose body up to the unit's speed, as far as strength allows. The unit itself stays behind it.</summary>
    private void Push(Rigidbody body, Vector3 normal)
    {
        var direction = -normal.Flat();
        if (direction.Length() < 0.3f) return;
        direction = direction.NormalizedOrZero();
        var wanted = MathF.Min(Vector3.Dot(_velocity, direction), FastestPush);
        var missing = wanted - Vector3.Dot(body.Velocity, direction);
        if (missing > 0) body.AddImpulse(direction * MathF.Min(missing * body.Mass, StrongestPush * World.Physics.FrameTime));
    }
}
