namespace Arena.Engine.Scenes;

/// <summary>Place, turn and size of a scene object, below its parent's. World values are worked out when asked for.</summary>
public sealed class Transform
{
    private Vector3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private Vector3 _position;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector3 _scale = Vector3.One;
    private int _version;

    // Whoever is stale has only stale children: a child is never worked out without its parents.
    private bool _isStale = true;

    internal Transform(SceneObject owner) => Object = owner;

    public SceneObject Object { get; }
    public Transform? Parent => Object.Parent?.Transform;

    /// <summary>At every change, also of the parents. For mirrors that must be right whenever somebody looks.</summary>
    internal event Action? Changed;

    /// <summary>Counts the changes, also those of the parents: whoever mirrors a transform compares this.</summary>
    public int Version
    {
        get
        {
            Refresh();
            return _version;
        }
    }

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            _localPosition = value;
            Invalidate();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            _localRotation = value.NormalizedOrIdentity();
            Invalidate();
        }
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            _localScale = value;
            Invalidate();
        }
    }

    /// <summary>Stays turned like this in the world, however the parents turn. Null turns with them.</summary>
    internal Quaternion? FixedRotation
    {
        get;
        set
        {
            field = value;
            Invalidate();
        }
    }

    public Vector3 Position
    {
        get
        {
            Refresh();
            return _position;
        }
        set => LocalPosition = Parent is { } parent ? parent.ToLocalPoint(value) : value;
    }

    public Quaternion Rotation
    {
        get
        {
            Refresh();
            return _rotation;
        }
        set => LocalRotation = Parent is { } parent ? Quaternion.Conjugate(parent.Rotation) * value : value;
    }

    /// <summary>Size in the world. Turned parents of uneven size do not skew their children.</summary>
    public Vector3 Scale
    {
        get
        {
            Refresh();
            return _scale;
        }
    }

    public Vector3 Right => Rotation.Right();
    public Vector3 Up => Rotation.Up();

    /// <summary>Setting a direction of no length leaves the rotation alone.</summary>
    public Vector3 Forward
    {
        get => Rotation.Forward();
        set
        {
            if (value.NormalizedOrZero() != Vector3.Zero) Rotation = Rotations.Look(value);
        }
    }

    /// <summary>Pitch, yaw and roll in the world, each in [0, 360).</summary>
    public Vector3 EulerAngles
    {
        get => Rotation.ToEuler();
        set => Rotation = Rotations.Euler(value);
    }

    public Vector3 LocalEulerAngles
    {
        get => LocalRotation.ToEuler();
        set => LocalRotation = Rotations.Euler(value);
    }

    public Matrix4x4 Matrix
    {
        get
        {
            Refresh();
            return Matrix4x4.CreateScale(_scale) * Matrix4x4.CreateFromQuaternion(_rotation) * Matrix4x4.CreateTranslation(_position);
        }
    }

    public Vector3 ToWorldPoint(Vector3 local)
    {
        Refresh();
        return _position + Vector3.Transform(local * _scale, _rotation);
    }

    public Vector3 ToLocalPoint(Vector3 world)
    {
        Refresh();
        return Unscale(Vector3.Transform(world - _position, Quaternion.Conjugate(_rotation)));
    }

    public Vector3 ToWorldDirection(Vector3 local) => Vector3.Transform(local, Rotation);

    public void LookAt(Vector3 point) => Forward = point - Position;

    /// <summary>Whether this is the other one or below it.</summary>
    public bool IsWithin(Transform other)
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at == other)
                return true;
        return false;
    }

    public override string ToString() => Object.Name;

    /// <summary>Takes on a place, a turn and a size in the world, whatever the parent's are.</summary>
    internal void Place(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Position = position;
        Rotation = rotation;
        LocalScale = Parent is { } parent ? parent.Unscale(scale) : scale;
    }

    internal void Invalidate()
    {
        var wasStale = _isStale;
        _isStale = true;
        _version++;
        Changed?.Invoke();
        if (wasStale) return;
        foreach (var child in Object.Children) child.Transform.Invalidate();
    }

    private void Refresh()
    {
        if (!_isStale) return;
        _isStale = false;
        if (Parent is { } parent)
        {
            parent.Refresh();
            _rotation = FixedRotation ?? Quaternion.Normalize(parent._rotation * _localRotation);
            _scale = parent._scale * _localScale;
            _position = parent._position + Vector3.Transform(_localPosition * parent._scale, parent._rotation);
        }
        else
        {
            _rotation = _localRotation;
            _scale = _localScale;
            _position = _localPosition;
        }
    }

    // A parent of no size hides its children; they keep finite values until it grows again.
    private Vector3 Unscale(Vector3 vector)
    {
        Refresh();
        return new(Divide(vector.X, _scale.X), Divide(vector.Y, _scale.Y), Divide(vector.Z, _scale.Z));
    }

    private static float Divide(float value, float scale) => scale == 0 ? 0 : value / scale;
}
