/*
 * Holds the walk until an animation event arrives, a given one or any, and can store the event's
 * name. HandleAnimationEvent raises a flag that OnUpdate checks each time it is resumed.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Flow;

[NodeInfo(
    "Handlers/AnimatorEvent",
    "Выполняется до тех пор пока не получит событие от аниматора. Если указать конкретный эвент, то будет ожидаться именно он",
    Name = "AnimationEventHandler", Color = NodeColors.Wait)]
public sealed class WaitForAnimatorEventTaskNode : TwoSideSkillNode
{
    [Shared] public StringSharedVariable? OutputEventName;
    public StringSharedVariable? WaitedEvent;

    private bool _isHandledEvent;

    public override bool Instant => false;

    public override void HandleAnimationEvent(string eventName)
    {
        // Without a name to wait for, any event passes. Otherwise other events change neither the
        // flag nor the output.
        if (WaitedEvent?.Value is { Length: > 0 } waited && waited != eventName) return;
        OutputEventName?.Value = eventName;
        _isHandledEvent = true;
    }

    public override IEnumerator OnUpdate()
    {
        while (!_isHandledEvent) yield return null;
    }

    /// <summary>
    /// Events reach the node even when it does not run, so the flag may already be raised; left so,
    /// the wait would end at once.
    /// </summary>
    protected override void OnEnter() => _isHandledEvent = false;

    protected override void OnExit() => _isHandledEvent = false;
}
