/*
 * Queues beginnings and ends of contacts and hands them to the listeners when Deliver is called.
 * Begin and End write to one list while Deliver reads the other, and the two are swapped at the
 * start of each delivery. An end that meets its own undelivered beginning cancels it in either
 * list. Each contact is told from both sides, to the components of the collider's object and of
 * its body's object.
 */
namespace Arena.Engine.Physics;

internal enum ContactKind
{
    Trigger,
    Collision,
}

/// <summary>
/// Keeps what began and ended until game code may run: listeners switch colliders and destroy objects.
/// </summary>
internal sealed class PhysicsEvents(World world)
{
    private List<Contact> _waiting = [];
    private List<Contact> _delivering = [];
    private bool _isDelivering;

    public void Begin(ContactKind kind, Collider one, Collider other) => _waiting.Add(new(kind, true, one, other));

    /// <summary>Where nobody has heard of the beginning yet, nobody hears of the end either.</summary>
    public void End(ContactKind kind, Collider one, Collider other)
    {
        // Contacts are compared by value, order included, so an end must name the two colliders in
        // the same order as their beginning did.
        var begun = new Contact(kind, true, one, other);
        if (!_waiting.Remove(begun) && !Cancel(begun)) _waiting.Add(new(kind, false, one, other));
    }

    public void Deliver()
    {
        if (_isDelivering || _waiting.Count == 0) return;

        // What the listeners cause waits for the next delivery, so that two who undo each other can't go on for ever.
        (_waiting, _delivering) = (_delivering, _waiting);
        _isDelivering = true;
        for (var i = 0; i < _delivering.Count; i++)
        {
            var contact = _delivering[i];
            // Blanked before anybody is told: if a listener ends this very contact, End finds no
            // beginning to cancel and queues a proper end for the next delivery.
            _delivering[i] = default;
            if (contact.One is null) continue;
            Tell(contact, contact.One, contact.Other);
            Tell(contact, contact.Other, contact.One);
        }

        _isDelivering = false;
        _delivering.Clear();
    }

    private bool Cancel(Contact begun)
    {
        var index = _delivering.IndexOf(begun);
        if (index < 0) return false;
        // Blanked, not removed, because Deliver is walking this list by index and would skip an
        // entry. It passes over blanks by their null One.
        _delivering[index] = default;
        return true;
    }

    private void Tell(in Contact contact, Collider own, Collider other)
    {
        Tell(own.Object, contact, own, other);
        // A collider on a child object is heard on the body's object too; where both are the same
        // object, it is told once.
        if (own.Rigidbody is { } body && body.Object != own.Object) Tell(body.Object, contact, own, other);
    }

    private void Tell(SceneObject listener, in Contact contact, Collider own, Collider other)
    {
        // The count is read anew each time, since a listener may change the components.
        for (var i = 0; i < listener.Components.Count; i++)
        {
            var component = listener.Components[i];
            // A destroyed component ends the telling for this whole object, not just for itself.
            if (!component.IsAlive()) return;
            try
            {
                // A listener that throws is reported, and the rest still hear of the contact.
                Tell(component, contact, own, other);
            }
            catch (Exception error)
            {
                world.Report($"{component} at the {(contact.IsBegin ? "beginning" : "end")} of a contact with '{other.Object.Name}'",
                    error);
            }
        }
    }

    private static void Tell(Component listener, in Contact contact, Collider own, Collider other)
    {
        if (contact.Kind == ContactKind.Trigger)
        {
            if (listener is not ITriggerListener hearing) return;
            if (contact.IsBegin) hearing.OnTriggerEnter(own, other);
            else hearing.OnTriggerExit(own, other);
        }
        else
        {
            if (listener is not ICollisionListener hearing) return;
            if (contact.IsBegin) hearing.OnCollisionEnter(own, other);
            else hearing.OnCollisionExit(own, other);
        }
    }

    private readonly record struct Contact(ContactKind Kind, bool IsBegin, Collider One, Collider Other);
}
