using System.Numerics;
using Arena.Game.Levels.Enemies;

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

/// <summary>The exact type of the settings decides which tactic it is.</summary>
public sealed class MovementTacticFactory(EnemyController enemy) : IMovementTacticsFactory
{
    public IMovementTactic? Build(IMovementTacticConfig? config) => config switch
    {
        null => new EmptyMovementTactic(enemy, new()),
        EmptyMovementConfig empty => new EmptyMovementTactic(enemy, empty),
        IdleTacticConfig idle => new IdleTactic(enemy, idle),
        KeepDistanceTacticConfig keepDistance => new KeepDistanceTactic(enemy, keepDistance),
        RandomMoveTacticConfig randomMove => new RandomMoveTactic(enemy, randomMove),
        RetreatMovementTacticConfig retreat => new RetreatMovementTactic(enemy, retreat),
        _ => null,
    };
}

public interface IMovementTacticStateMachine
{
    IMovementTactic? CurrentTactic { get; }

    /// <summary>Also without a tactic.</summary>
    bool CurrentStateComplete { get; }

    void SetState(IMovementTactic? tactic);
    void Update(float deltaTime);
}

public sealed class MovementTacticStateMachine : IMovementTacticStateMachine
{
    public IMovementTactic? CurrentTactic { get; private set; }
    public bool CurrentStateComplete => CurrentTactic?.IsComplete ?? true;

    public void SetState(IMovementTactic? tactic)
    {
        CurrentTactic?.Exit();
        CurrentTactic = tactic;
        tactic?.Enter();
    }

    public void Update(float deltaTime) => CurrentTactic?.Update(deltaTime);
}
