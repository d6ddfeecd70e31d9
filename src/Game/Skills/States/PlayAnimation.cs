/*
 * Plays a single clip for its whole length and passes its events on to the skill.
 */
namespace Arena.Game.Skills.States;

public sealed class PlayAnimation(IUnit unit) : AnimationState(unit), IPayloadState<AnimatorTriggerInfo>
{
    private AnimatorTriggerInfo _trigger = AnimatorTriggerInfo.None;

    public void Enter(AnimatorTriggerInfo trigger)
    {
        Listen();
        _trigger = trigger;
    }

    public override IEnumerator Play() => Play(_trigger);
}
