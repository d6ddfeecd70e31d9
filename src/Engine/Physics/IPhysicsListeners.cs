namespace Arena.Engine.Physics;

/// <summary>
/// Hears what enters and leaves a trigger: on the object of the trigger and on that of the one who enters.
/// Triggers notice bodies and character controllers; a trigger on a body also notices standing colliders.
/// </summary>
public interface ITriggerListener
{
    void OnTriggerEnter(Collider own, Collider other)
    {
    }

    /// <summary>Also when one of the two was switched off or destroyed.</summary>
    void OnTriggerExit(Collider own, Collider other)
    {
    }
}

/// <summary>Hears when a body or a character controller begins and ends to touch something solid. Both sides hear it.</summary>
public interface ICollisionListener
{
    void OnCollisionEnter(Collider own, Collider other)
    {
    }

    void OnCollisionExit(Collider own, Collider other)
    {
    }
}
