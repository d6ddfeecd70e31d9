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

    /// <summary>Closes when the state is left.</summary>
    protected SkillScope Scope { get; } = new(unit.World);

    public abstract IEnumerator Play();

    public void Exit() => Scope.Close();
    public void Interrupt() => Exit();

    protected void Listen() => Scope.Listen(unit, OnEvent);

    protected virtual void OnEvent(string eventName) => HandleTrigger?.Invoke(eventName);

    protected IEnumerator Play(AnimatorTriggerInfo trigger)
    {
        yield return Wait.Seconds(unit.Animator.SetTrigger(trigger));
    }
}
