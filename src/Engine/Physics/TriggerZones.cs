/*
 * Keeps each trigger's Inside list in step with the solids that overlap it, and turns the
 * differences into Begin and End events. Scan covers all registered triggers after a physics step,
 * ScanNew just those added since the last scan. Both compare fresh overlaps from FindInside with
 * Inside; Remove and Forget end contacts without any overlap test.
 */
namespace Arena.Engine.Physics;

/// <summary>Finds out who is inside which trigger, after every step and when a trigger is switched on.</summary>
internal sealed class TriggerZones(PhysicsWorld physics)
{
    private readonly List<Collider> _triggers = [];
    private readonly List<Collider> _new = [];
    private Collider[] _near = new Collider[64];

    public void Add(Collider trigger)
    {
        _triggers.Add(trigger);
        _new.Add(trigger);
    }

    public void Remove(Collider trigger)
    {
        _triggers.Remove(trigger);
        _new.Remove(trigger);
        foreach (var other in trigger.Inside) physics.Events.End(ContactKind.Trigger, trigger, other);
        trigger.Inside.Clear();
    }

    /// <summary>A solid collider was switched off.</summary>
    public void Forget(Collider solid)
    {
        foreach (var trigger in _triggers)
            if (trigger.Inside.Remove(solid))
                physics.Events.End(ContactKind.Trigger, trigger, solid);
    }

    public void Scan()
    {
        // The full pass covers the new ones too, so a following ScanNew doesn't repeat them.
        _new.Clear();
        foreach (var trigger in _triggers) Scan(trigger);
    }

    /// <summary>Those switched on since the last scan.</summary>
    public void ScanNew()
    {
        foreach (var trigger in _new) Scan(trigger);
        _new.Clear();
    }

    private void Scan(Collider trigger)
    {
        var inside = FindInside(trigger);
        for (var i = 0; i < trigger.Inside.Count; i++)
        {
            var other = trigger.Inside[i];
            if (inside.Contains(other)) continue;
            // Stepping back keeps the element that slides into this place from being skipped.
            trigger.Inside.RemoveAt(i--);
            physics.Events.End(ContactKind.Trigger, trigger, other);
        }

        foreach (var other in inside)
        {
            if (trigger.Inside.Contains(other)) continue;
            trigger.Inside.Add(other);
            physics.Events.Begin(ContactKind.Trigger, trigger, other);
        }
    }

    private Span<Collider> FindInside(Collider trigger)
    {
        var near = physics.Gather(trigger.Shape.WorldBoundingBox, LayerMask.All, Triggers.Ignore, ref _near);
        var count = 0;
        for (var i = 0; i < near; i++)
            if (Notices(trigger, _near[i]) && trigger.Overlaps(_near[i]))
                _near[count++] = _near[i];
        // Hits are packed to the front of the shared buffer: if 0 and 2 of three candidates
        // overlap, 2 moves to place 1 and count is 2. The span is good only until the next search.
        return _near.AsSpan(0, count);
    }

    /// <summary>
    /// A solid without a carrier is noticed just by triggers that a Rigidbody carries.
    /// </summary>
    private static bool Notices(Collider trigger, Collider other) =>
        (other.Carrier is not null || trigger.Carrier is Rigidbody) && !trigger.IsCarriedWith(other);
}
