/*
 * Keeps one entry for each pair of touching colliders, with a count of the reports that hold it
 * open, so that listeners hear one beginning and one end. Reports come from the library's events
 * on bodies passed to ListenTo, or from callers of Begin and End. The first report queues the
 * beginning in PhysicsEvents and the last one withdrawn queues the end. Forget ends a pair
 * whatever its count.
 */
using Jitter2.Dynamics;

namespace Arena.Engine.Physics;

/// <summary>
/// Who touches whom. The library tells of bodies, once for each pair of shapes and once for each side;
/// character controllers tell of what they walk into.
/// </summary>
internal sealed class ContactList
{
    private readonly PhysicsWorld _physics;
    private readonly List<Pair> _pairs = [];
    private readonly Action<Arbiter> _begin;
    private readonly Action<Arbiter> _end;

    public ContactList(PhysicsWorld physics)
    {
        _physics = physics;
        _begin = arbiter => Begin(ColliderIn(arbiter.Body1, arbiter), ColliderIn(arbiter.Body2, arbiter));
        _end = arbiter => End(ColliderIn(arbiter.Body1, arbiter), ColliderIn(arbiter.Body2, arbiter));
    }

    public void ListenTo(RigidBody body)
    {
        body.BeginCollide += _begin;
        body.EndCollide += _end;
    }

    public void Begin(Collider? one, Collider? other)
    {
        if (one is null || other is null) return;
        var index = IndexOf(one, other);
        if (index >= 0)
        {
            // Two listening bodies report the same pair twice: the count goes from 1 to 2, the
            // first End takes it back to 1, and only the second ends the contact.
            _pairs[index] = _pairs[index] with { Reasons = _pairs[index].Reasons + 1 };
            return;
        }

        _pairs.Add(new(one, other, 1));
        _physics.Events.Begin(ContactKind.Collision, one, other);
    }

    public void End(Collider? one, Collider? other)
    {
        // An end for a collider no longer found, or for a pair already forgotten, changes nothing.
        var index = one is null || other is null ? -1 : IndexOf(one, other);
        if (index < 0) return;
        var pair = _pairs[index];
        if (pair.Reasons > 1) _pairs[index] = pair with { Reasons = pair.Reasons - 1 };
        else RemoveAt(index);
    }

    /// <summary>A collider was switched off; the library says nothing then.</summary>
    public void Forget(Collider collider)
    {
        // Runs backwards because RemoveAt shifts the later pairs down.
        for (var i = _pairs.Count - 1; i >= 0; i--)
        {
            var (one, other, _) = _pairs[i];
            if (one != collider && other != collider) continue;
            (one as CharacterController)?.ForgetContact(other);
            (other as CharacterController)?.ForgetContact(one);
            RemoveAt(i);
        }
    }

    private void RemoveAt(int index)
    {
        var pair = _pairs[index];
        _pairs.RemoveAt(index);
        _physics.Events.End(ContactKind.Collision, pair.One, pair.Other);
    }

    private int IndexOf(Collider one, Collider other)
    {
        for (var i = 0; i < _pairs.Count; i++)
        {
            var pair = _pairs[i];
            if ((pair.One == one && pair.Other == other) || (pair.One == other && pair.Other == one)) return i;
        }

        return -1;
    }

    private static Collider? ColliderIn(RigidBody body, Arbiter arbiter)
    {
        // The arbiter's key holds both shape ids, so the one found among this body's shapes is its
        // side. Null once that shape has left the body.
        var (key, shapes) = (arbiter.Handle.Data.Key, body.Shapes);
        for (var i = 0; i < shapes.Count; i++)
            if (shapes[i].ShapeId == key.Key1 || shapes[i].ShapeId == key.Key2)
                return ((IColliderShape)shapes[i]).Collider;
        return null;
    }

    private readonly record struct Pair(Collider One, Collider Other, int Reasons);
}
