using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Arena.Engine.Physics;

/// <summary>
/// Opens the contacts of the coming step, oldest shapes first. The library solves and reports contacts in the order in which they were
/// opened, and would open them in the order of a hash table that is seeded anew in every process: no heap of things would fall twice alike.
/// </summary>
internal sealed class ContactOrder
{
    private readonly Jitter2.World _library;
    private readonly List<(RigidBodyShape Older, RigidBodyShape Newer)> _new = [];
    private readonly Action<IDynamicTreeProxy, IDynamicTreeProxy> _keepIfNew;

    public ContactOrder(Jitter2.World library)
    {
        _library = library;
        _keepIfNew = KeepIfNew;
    }

    public void OpenNewContacts()
    {
        _library.DynamicTree.EnumerateOverlaps(_keepIfNew);
        _new.Sort(static (one, other) => (one.Older.ShapeId, one.Newer.ShapeId).CompareTo((other.Older.ShapeId, other.Newer.ShapeId)));
        foreach (var (older, newer) in _new)
            _library.GetOrCreateArbiter(older.ShapeId, newer.ShapeId, older.RigidBody, newer.RigidBody, out _);
        _new.Clear();
    }

    /// <summary>Makes the library's own tests, so that the step fills every contact that is opened here and opens no other.</summary>
    private void KeepIfNew(IDynamicTreeProxy proxyA, IDynamicTreeProxy proxyB)
    {
        var (older, newer) = ((RigidBodyShape)proxyA, (RigidBodyShape)proxyB);
        if (newer.ShapeId < older.ShapeId) (older, newer) = (newer, older);
        RigidBody one = older.RigidBody, other = newer.RigidBody;
        if (!(one.IsActive || other.IsActive) || (one.MotionType != MotionType.Dynamic && other.MotionType != MotionType.Dynamic)) return;
        if (!_library.BroadPhaseFilter!.Filter(older, newer) || _library.GetArbiter(older.ShapeId, newer.ShapeId, out _)) return;
        if (NarrowPhase.MprEpa(older, newer, one.Orientation, other.Orientation, one.Position, other.Position, out _, out _, out _, out _))
            _new.Add((older, newer));
    }
}
