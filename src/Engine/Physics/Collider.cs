using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Arena.Engine.Physics;

/// <summary>
/// A form that others bump into or, as a trigger, only notice. Below a <see cref="Physics.Rigidbody"/> it is part of that body;
/// elsewhere it stands where its object stands. Switched off, it is out of every query at once.
/// </summary>
public abstract class Collider : Component
{
    private protected const float SmallestSize = 0.001f;

    private RigidBodyShape? _form;
    private OffsetShape? _offsetForm;
    private PhysicsBody? _ownBody;
    private bool _isTrigger;
    private Vector3 _center;
    private Vector3 _fromBody;
    private Quaternion _turn;

    public bool IsTrigger
    {
        get => _isTrigger;
        set
        {
            if (_isTrigger == value) return;
            var isIn = Body is not null;
            if (isIn) Leave();
            _isTrigger = value;
            if (isIn) Join();
        }
    }

    /// <summary>In the object's own space.</summary>
    public Vector3 Center
    {
        get => _center;
        set
        {
            if (_center == value) return;
            _center = value;
            OnSizeChanged();
        }
    }

    public Layer Layer => Object.Layer;

    /// <summary>The body that it is part of, while it is switched on.</summary>
    public Rigidbody? Rigidbody { get; private set; }

    public Vector3 WorldCenter => Transform.ToWorldPoint(LocalCenter);

    protected internal virtual Vector3 LocalCenter => _center;

    /// <summary>Null while it is switched off.</summary>
    internal PhysicsBody? Body { get; private set; }

    internal RigidBodyShape Shape { get; private set; } = null!;

    /// <summary>For a trigger: who is in it.</summary>
    internal List<Collider> Inside { get; } = [];

    /// <summary>The body or controller that carries it about. Things with one carrier take no notice of each other.</summary>
    internal Component? Carrier { get; private set; }

    private protected virtual bool StaysUpright => false;

    /// <summary>The point of it that is nearest to another one, or that very point if it lies inside.</summary>
    public Vector3 NearestPoint(Vector3 to)
    {
        if (Body is null) return WorldCenter;
        World.Physics.FollowTransforms();
        var body = Body.Handle;
        var isOutside = NarrowPhase.Distance(
            SupportPrimitives.CreatePoint(), Shape, JQuaternion.Identity, body.Orientation, to, body.Position,
            out _, out var nearest, out _, out _);
        return isOutside ? nearest : to;
    }

    internal bool IsCarriedWith(Collider other) => Carrier is not null && Carrier == other.Carrier;

    internal bool Overlaps<TForm>(in TForm form, Vector3 center) where TForm : struct, ISupportMappable
    {
        var body = Body!.Handle;
        return NarrowPhase.Overlap(form, Shape, JQuaternion.Identity, body.Orientation, center, body.Position);
    }

    internal bool Overlaps(Collider other)
    {
        var (body, otherBody) = (Body!.Handle, other.Body!.Handle);
        return NarrowPhase.Overlap(Shape, other.Shape, body.Orientation, otherBody.Orientation, body.Position, otherBody.Position);
    }

    /// <summary>Fits the shape to the object's size and to its place within the body.</summary>
    internal void Arrange(Vector3 fromBody, Quaternion turn)
    {
        (_fromBody, _turn) = (fromBody, turn);
        _form ??= CreateShape();
        Resize(_form, Vector3.Abs(Transform.Scale));
        if (fromBody.LengthSquared() < 1e-8f && MathF.Abs(turn.W) > 0.99999f)
        {
            Shape = _form;
            return;
        }

        _offsetForm ??= new(this, _form);
        _offsetForm.Translation = fromBody;
        _offsetForm.Transformation = JMatrix.CreateFromQuaternion(turn);
        Shape = _offsetForm;
    }

    internal bool IsArranged(Vector3 fromBody, Quaternion turn) =>
        Vector3.DistanceSquared(fromBody, _fromBody) < 1e-6f && MathF.Abs(Quaternion.Dot(turn, _turn)) > 0.99999f;

    internal override void FollowParent()
    {
        if (Body is not null && FindCarrier() != Carrier) Rejoin();
    }

    /// <summary>After a body was put on the object or above it.</summary>
    internal void Rejoin()
    {
        if (Body is null) return;
        Leave();
        Join();
    }

    protected override void OnEnabled() => Join();

    protected override void OnDisabled() => Leave();

    protected override void OnDestroyed() => _ownBody?.Dispose();

    private protected void OnSizeChanged() => Body?.Arrange();

    private protected abstract RigidBodyShape CreateShape();

    /// <summary>Writes the sizes, multiplied by the object's own, to the shape.</summary>
    private protected abstract void Resize(RigidBodyShape shape, Vector3 scale);

    private protected virtual Component? FindCarrier()
    {
        for (var at = Object; at is not null; at = at.Parent)
        {
            if (at.Get<Rigidbody>() is { } body) return body;
            if (at.Get<CharacterController>() is { } unit) return unit;
        }

        return null;
    }

    private void Join()
    {
        Carrier = FindCarrier();
        Rigidbody = IsTrigger ? null : Carrier as Rigidbody;
        Body = Rigidbody?.Body ?? (_ownBody ??= new(World.Physics, Transform) { StaysUpright = StaysUpright });
        Body.Add(this);
        if (IsTrigger) World.Physics.Zones.Add(this);
    }

    private void Leave()
    {
        var physics = World.Physics;
        if (IsTrigger) physics.Zones.Remove(this);
        else physics.Zones.Forget(this);
        physics.Contacts.Forget(this);
        Body!.Remove(this);
        Body = null;
    }
}
