namespace Arena.Game.Skills.States;

/// <summary>
/// Plays an animation and listens to its events until the skill leaves the state: some events come after the clip's end.
/// </summary>
public abstract class AnimationState(IUnit unit) : BaseSkillState(unit)
{
    /// <summary>Carries the names of the clip's events to the skill.</summary>
    public event Action<string>? HandleTrigger;

    protected void Listen() => Scope.Listen(Unit, OnEvent);

    protected virtual void OnEvent(string eventName) => HandleTrigger?.Invoke(eventName);

    protected IEnumerator Play(AnimatorTriggerInfo trigger)
    {
        yield return Wait.Seconds(Unit.Animator.SetTrigger(trigger));
    }
}
