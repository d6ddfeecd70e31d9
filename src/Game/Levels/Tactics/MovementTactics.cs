namespace Arena.Game.Levels.Tactics;

/// <summary>Moves an enemy while he does not attack.</summary>
public interface IMovementTactic
{
    Vector3 TargetPoint { get; }
    bool IsComplete { get; }
    void Enter();
    void Exit();
    void Update(float deltaTime);
}

public interface IMovementTacticsFactory
{
    /// <summary>Without settings the enemy does nothing.</summary>
    IMovementTactic? Build(IMovementTacticConfig? config);
}

public interface IMovementTacticStateMachine
{
    IMovementTactic? CurrentTactic { get; }

    /// <summary>Also without a tactic.</summary>
    bool CurrentStateComplete { get; }

    void SetState(IMovementTactic? tactic);
    void Update(float deltaTime);
}
