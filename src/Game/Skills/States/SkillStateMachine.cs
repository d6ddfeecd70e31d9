namespace Arena.Game.Skills.States;

/// <summary>
/// The step that a skill is in. A skill enters one after the other and waits for the routine of each; when it ends it leaves the last one,
/// when it is broken off it interrupts it.
/// </summary>
public sealed class SkillStateMachine(ISkillStatesFactory factory)
{
    private IExitableState? _activeState;

    public SkillStateMachine(IUnit unit) : this(new BaseSkillStatesFactory(unit))
    {
    }

    /// <summary>The active state has thrown outside the routine that the skill waits for, as in a clip event.</summary>
    public event Action? Failed;

    public TState ChangeState<TState>() where TState : class, IExitableState
    {
        _activeState?.Exit();
        var state = factory.GetState<TState>();
        _activeState = state;
        if (state is BaseSkillState scoped) scoped.Failed += () => Failed?.Invoke();
        return state ?? throw new InvalidOperationException(
            $"No factory makes a {typeof(TState).Name}. Add it to {nameof(AbstractSkillStatesFactory)}.");
    }

    public TState Enter<TState>() where TState : class, IExitableState, IState
    {
        var state = ChangeState<TState>();
        state.Enter();
        return state;
    }

    public TState Enter<TState, T>(T payload) where TState : class, IExitableState, IPayloadState<T>
    {
        var state = ChangeState<TState>();
        state.Enter(payload);
        return state;
    }

    public TState Enter<TState, T1, T2>(T1 payload, T2 payload2) where TState : class, IExitableState, IPayloadState<T1, T2>
    {
        var state = ChangeState<TState>();
        state.Enter(payload, payload2);
        return state;
    }

    public TState Enter<TState, T1, T2, T3>(T1 payload, T2 payload2, T3 payload3)
        where TState : class, IExitableState, IPayloadState<T1, T2, T3>
    {
        var state = ChangeState<TState>();
        state.Enter(payload, payload2, payload3);
        return state;
    }

    public void Exit()
    {
        var state = _activeState;
        _activeState = null;
        state?.Exit();
    }

    public void Interrupt()
    {
        var state = _activeState;
        _activeState = null;
        state?.Interrupt();
    }
}
