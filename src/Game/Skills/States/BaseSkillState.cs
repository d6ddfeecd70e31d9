namespace Arena.Game.Skills.States;

/// <summary>A state that changes its unit through a scope, so that leaving it undoes the changes.</summary>
public abstract class BaseSkillState(IUnit unit) : IExitableState
{
    /// <summary>A listener or a routine of the state has thrown.</summary>
    public event Action? Failed
    {
        add => Scope.Failed += value;
        remove => Scope.Failed -= value;
    }

    protected IUnit Unit => unit;

    /// <summary>Closes when the state is left.</summary>
    protected SkillScope Scope { get; } = new(unit.World);

    public abstract IEnumerator Play();

    public void Exit() => Scope.Close();
    public void Interrupt() => Exit();
}
