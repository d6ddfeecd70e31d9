/*
 * Keeps a box's unscaled edge lengths and gives them, scaled, to its physics shape.
 */
using Jitter2.Collision.Shapes;

namespace Arena.Engine.Physics;

public sealed class BoxCollider : Collider
{
    private Vector3 _size = Vector3.One;

    /// <summary>Full length of the edges.</summary>
    public Vector3 Size
    {
        get => _size;
        set
        {
            if (_size == value) return;
            _size = value;
            OnSizeChanged();
        }
    }

    private protected override RigidBodyShape CreateShape() => new ColliderBox(this);

    /// <summary>
    /// The limit holds for each edge alone: a zero or negative one becomes SmallestSize, the others
    /// stay.
    /// </summary>
    private protected override void Resize(RigidBodyShape shape, Vector3 scale) =>
        ((ColliderBox)shape).Size = Vector3.Max(_size * scale, new(SmallestSize));
}
