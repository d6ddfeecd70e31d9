using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Arena.Engine.Physics;

/// <summary>
/// Lets an object fall, fly and tumble. Its solid colliders, its own and those of its children, form one body.
/// Writing the transform puts the body there. A kinematic one goes where its velocity or its parent takes it, and nothing pushes it.
/// </summary>
public sealed class Rigidbody : Component
{
    private PhysicsBody? _body;
    private float _mass = 1;
    private bool _isKinematic;
    private bool _usesGravity = true;
    private Vector3 _velocityAtStart;
    private Vector3 _angularVelocityAtStart;

    /// <summary>In kilograms.</summary>
    public float Mass
    {
        get => _mass;
        set
        {
            if (value <= 0) throw new ArgumentOutOfRangeException(nameof(value), value, "A body needs a mass above 0.");
            _mass = value;
            if (_body is not null) UpdateMass();
        }
    }

    /// <summary>Becoming kinematic stops the body.</summary>
    public bool IsKinematic
    {
        get => _isKinematic;
        set
        {
            if (_isKinematic == value) return;
            _isKinematic = value;
            if (!IsRunning) return;
            Handle.MotionType = MotionType;
            if (value) Handle.Velocity = Handle.AngularVelocity = JVector.Zero;
        }
    }

    public bool UsesGravity
    {
        get => _usesGravity;
        set
        {
            if (_usesGravity == value) return;
            _usesGravity = value;
            if (!IsRunning) return;
            Handle.AffectedByGravity = value;
            Handle.SetActivationState(true);
        }
    }

    /// <summary>In metres per second. What is set while the body is switched off counts from its start on.</summary>
    public Vector3 Velocity
    {
        get => IsRunning ? Handle.Velocity : _velocityAtStart;
        set
        {
            if (IsRunning) Handle.Velocity = value;
            else _velocityAtStart = value;
        }
    }

    /// <summary>In radians per second, about the axis that it points along.</summary>
    public Vector3 AngularVelocity
    {
        get => IsRunning ? Handle.AngularVelocity : _angularVelocityAtStart;
        set
        {
            if (IsRunning) Handle.AngularVelocity = value;
            else _angularVelocityAtStart = value;
        }
    }

    internal PhysicsBody Body => _body ??= CreateBody();

    private RigidBody Handle => Body.Handle;
    private MotionType MotionType => _isKinematic ? MotionType.Kinematic : MotionType.Dynamic;

    /// <summary>A push, in newton seconds: the velocity changes at once by its share of the mass.</summary>
    public void AddImpulse(Vector3 impulse)
    {
        if (!_isKinematic) Velocity += impulse / _mass;
    }

    /// <summary>A turning force that lasts for one physics step; to keep on turning, add it in every fixed update.</summary>
    public void AddTorque(Vector3 torque)
    {
        if (_isKinematic || !IsRunning) return;
        Handle.SetActivationState(true);
        Handle.Torque += torque;
    }

    protected override void OnCreated()
    {
        // Colliders that were switched on before this body came stand on their own so far.
        var colliders = new List<Collider>();
        Object.GetAll(colliders);
        foreach (var collider in colliders) collider.Rejoin();
    }

    protected override void OnEnabled()
    {
        Body.Follow();
        Handle.MotionType = MotionType;
        Handle.AffectedByGravity = _usesGravity;
        Handle.Velocity = _velocityAtStart;
        Handle.AngularVelocity = _angularVelocityAtStart;
        _velocityAtStart = _angularVelocityAtStart = Vector3.Zero;
        World.Physics.Add(this);
    }

    /// <summary>What still touches it then meets a thing that stands still.</summary>
    protected override void OnDisabled()
    {
        World.Physics.Remove(this);
        Handle.MotionType = MotionType.Static;
    }

    protected override void OnDestroyed() => _body?.Dispose();

    internal void PrepareStep(float seconds)
    {
        Body.NoticeLayers();
        if (!Handle.IsActive || _isKinematic) return;

        // What flies farther in a step than it is thick would pass through walls.
        Handle.EnableCcd = Handle.Velocity.Length() * seconds > Body.Thickness / 2;
    }

    internal void FinishStep()
    {
        var isCarried = _isKinematic && Velocity == Vector3.Zero && AngularVelocity == Vector3.Zero;
        if (Handle.IsActive && !isCarried) Body.Carry();
    }

    internal void UpdateMass()
    {
        var inertia = JSymmetricMatrix.Zero;
        var volume = 0f;
        foreach (var collider in Body.Colliders)
        {
            collider.Shape.CalculateMassInertia(out var part, out _, out var mass);
            inertia += part;
            volume += mass;
        }

        // Without a form it turns like a ball of half a metre.
        if (volume <= 0) Handle.SetMassInertia(JSymmetricMatrix.Identity * (0.025f * _mass), _mass);
        else Handle.SetMassInertia(inertia * (_mass / volume), _mass);
    }

    private PhysicsBody CreateBody()
    {
        var body = new PhysicsBody(World.Physics, Transform) { Owner = this };
        World.Physics.Contacts.ListenTo(body.Handle);
        return body;
    }
}
