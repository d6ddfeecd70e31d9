namespace Arena.Game.Skills.States;

/// <summary>
/// Plays an animation and hears what its clip calls out. It goes on hearing after the clip's end, until the skill leaves the state:
/// some events come that late.
/// </summary>
public abstract class AnimationState(IUnit unit) : IExitableState
{
    /// <summary>Carries the names of the clip's events to the skill.</summary>
    public event Action<string>? HandleTrigger;

    protected IUnit Unit => unit;

    public abstract IEnumerator Play();

    public virtual void Exit() => unit.Animator.UnregisterAnimatorEvent(HearEvent);
    public void Interrupt() => Exit();

    protected void Listen() => unit.Animator.RegisterAnimatorEvent(HearEvent);

    protected virtual void OnEvent(string eventName) => HandleTrigger?.Invoke(eventName);

    protected IEnumerator Play(AnimatorTriggerInfo trigger)
    {
        yield return Wait.Seconds(unit.Animator.SetTrigger(trigger));
    }

    private void HearEvent(string eventName) => OnEvent(eventName);
}
