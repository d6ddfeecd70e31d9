using Arena.Engine.Logging;
using Jitter2.Dynamics;

namespace Arena.Engine.Physics;

/// <summary>
/// The library's body for one transform. It follows the transform before anybody asks for it;
/// one that moves by itself carries the transform along after a step.
/// </summary>
internal sealed class PhysicsBody
{
    private readonly PhysicsWorld _physics;
    private readonly Transform _transform;
    private readonly List<Collider> _colliders = [];
    private Vector3 _scale = Vector3.One;
    private (Layer, int) _rules;
    private bool _isStale;
    private bool _isDisposed;
    private bool _isCarrying;

    public PhysicsBody(PhysicsWorld physics, Transform transform)
    {
        _physics = physics;
        _transform = transform;
        Handle = physics.Library.CreateRigidBody();
        Handle.MotionType = MotionType.Static;
        transform.Changed += MarkStale;
    }

    public RigidBody Handle { get; }
    public Rigidbody? Owner { get; init; }
    public List<Collider> Colliders => _colliders;

    public Vector3 Position => Handle.Position;
    public bool IsDynamic => Handle.MotionType == MotionType.Dynamic;

    /// <summary>Character controllers keep standing however their object is turned.</summary>
    public bool StaysUpright { get; init; }

    /// <summary>From the object's place to the body's, in the object's axes: a body turns about the middle of its first collider.</summary>
    public Vector3 Pivot { get; private set; }

    /// <summary>The smallest edge of what it is made of.</summary>
    public float Thickness { get; private set; }

    public void Add(Collider collider)
    {
        _colliders.Add(collider);
        if (_colliders.Count == 1)
        {
            Pivot = PlaceOf(collider);
            Place();
        }

        if (collider.Transform != _transform) collider.Transform.Changed += MarkStale;
        AddShape(collider);
        Owner?.UpdateMass();
    }

    public void Remove(Collider collider)
    {
        _colliders.Remove(collider);
        if (collider.Transform != _transform) collider.Transform.Changed -= MarkStale;
        Handle.RemoveShape(collider.Shape, MassInertiaUpdateMode.Preserve);
    }

    /// <summary>Brings the shapes in line with the sizes and places of their colliders.</summary>
    public void Arrange()
    {
        foreach (var collider in _colliders) Handle.RemoveShape(collider.Shape, MassInertiaUpdateMode.Preserve);
        if (_colliders.Count > 0) Pivot = PlaceOf(_colliders[0]);
        Place();
        Thickness = 0;
        foreach (var collider in _colliders) AddShape(collider);
        Owner?.UpdateMass();
    }

    public void Follow()
    {
        _isStale = false;
        if (_isDisposed) return;
        if (_scale != _transform.Scale || HasChangedForm()) Arrange();
        else Place();
    }

    /// <summary>Takes the object to where the body has got to.</summary>
    public void Carry()
    {
        _isCarrying = true;
        _transform.Rotation = Handle.Orientation;
        _transform.Position = Position - Vector3.Transform(Pivot, _transform.Rotation);
        _isCarrying = false;
    }

    public void NoticeLayers()
    {
        var rules = (_transform.Object.Layer, _physics.Matrix.Version);
        if (rules == _rules) return;
        _rules = rules;
        ForgetContacts();
    }

    /// <summary>Contacts of old hold whatever the rules say now, and bodies at rest ask nobody.</summary>
    public void ForgetContacts()
    {
        Handle.ClearContactCache();
        Handle.SetActivationState(true);
    }

    public void Dispose()
    {
        _isDisposed = true;
        _transform.Changed -= MarkStale;
        _physics.Library.Remove(Handle);
    }

    private void Place()
    {
        _scale = _transform.Scale;
        var rotation = StaysUpright ? Quaternion.Identity : _transform.Rotation;
        var position = _transform.Position + Vector3.Transform(Pivot, rotation);
        if (!float.IsFinite(position.LengthSquared()))
        {
            _physics.Logger.Error(
                $"'{_transform.Object.Name}' was moved to {position}, which is no place. Its colliders stay where they were.");
            return;
        }

        Handle.Position = position;
        if ((Quaternion)Handle.Orientation != rotation) Handle.Orientation = rotation;
    }

    /// <summary>Whether a collider of a child has moved among the others.</summary>
    private bool HasChangedForm()
    {
        foreach (var collider in _colliders)
            if (collider.Transform != _transform && !collider.IsArranged(PlaceOf(collider) - Pivot, TurnOf(collider)))
                return true;
        return false;
    }

    private void AddShape(Collider collider)
    {
        collider.Arrange(PlaceOf(collider) - Pivot, TurnOf(collider));
        Handle.AddShape(collider.Shape, MassInertiaUpdateMode.Preserve);
        var size = collider.Shape.WorldBoundingBox.Max - collider.Shape.WorldBoundingBox.Min;
        Thickness = MathF.Max(Thickness, MathF.Min(size.X, MathF.Min(size.Y, size.Z)));
    }

    private Vector3 PlaceOf(Collider collider) => collider.Transform == _transform
        ? collider.LocalCenter * _transform.Scale
        : Vector3.Transform(collider.WorldCenter - _transform.Position, Quaternion.Conjugate(_transform.Rotation));

    private Quaternion TurnOf(Collider collider) => collider.Transform == _transform
        ? Quaternion.Identity
        : Quaternion.Conjugate(_transform.Rotation) * collider.Transform.Rotation;

    private void MarkStale()
    {
        if (_isStale || _isCarrying || (_colliders.Count == 0 && Handle.MotionType == MotionType.Static)) return;
        _isStale = true;
        _physics.AddStale(this);
    }
}
