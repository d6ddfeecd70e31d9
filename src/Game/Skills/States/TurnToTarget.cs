using Arena.Game.Units.Movement;

namespace Arena.Game.Skills.States;

/// <summary>At once, and whatever the unit is doing.</summary>
public sealed class TurnToTarget(IUnit unit) : IExitableState, IPayloadState<Transform?>
{
    public void Enter(Transform? selectedTarget)
    {
        if (selectedTarget.IsAlive()) unit.Movement.LookAtTarget(selectedTarget, ignoreState: true);
    }

    public IEnumerator Play()
    {
        yield break;
    }

    public void Exit()
    {
    }

    public void Interrupt()
    {
    }
}
