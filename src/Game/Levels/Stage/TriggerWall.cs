/*
 * Wraps a box trigger and calls one stored action when the player's collider leaves it on the side
 * of smaller X. InitCollider sets up the box, SetAction the action; without an action an exit does
 * nothing.
 */
using Arena.Game.Foundation.Objects;

namespace Arena.Game.Levels.Stage;

/// <summary>Tells when the hero has left through it towards the west.</summary>
public sealed class TriggerWall : Component, ITriggerListener
{
    private Action? _exitAction;

    public BoxCollider? Trigger { get; private set; }

    public void InitCollider(Vector3 size, bool isTrigger)
    {
        // Repeated calls reuse the same collider and change only its size and kind.
        Trigger ??= Object.Get<BoxCollider>() ?? Object.Add<BoxCollider>();
        Trigger.IsTrigger = isTrigger;
        Trigger.Size = size;
    }

    public void SetAction(Action? exitAction) => _exitAction = exitAction;

    public void OnTriggerExit(Collider own, Collider other)
    {
        if (other.Object.Tag == ArenaLayers.Player && other.Transform.Position.X < Transform.Position.X) _exitAction?.Invoke();
    }
}
