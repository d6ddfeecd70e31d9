/*
 * Creates the states that SkillStateMachine enters, looked up by type in one table for all
 * factories.
 */
namespace Arena.Game.Skills.States;

public interface ISkillStatesFactory
{
    /// <summary>A new instance each time; null for a state that the factory doesn't know.</summary>
    TState? GetState<TState>() where TState : class, IExitableState;
}

public abstract class AbstractSkillStatesFactory(IUnit unit) : ISkillStatesFactory
{
    /// <summary>
    /// Shared by all factories, so each entry takes the unit as an argument instead of capturing
    /// one.
    /// </summary>
    private static readonly Dictionary<Type, Func<IUnit, IExitableState>> States = new()
    {
        [typeof(PlayAnimation)] = static unit => new PlayAnimation(unit),
        [typeof(JumpAnimation)] = static unit => new JumpAnimation(unit),
        [typeof(DamageAnimation)] = static unit => new DamageAnimation(unit),
        [typeof(ReactionState)] = static _ => new ReactionState(),
        [typeof(TurnToTarget)] = static unit => new TurnToTarget(unit),
        [typeof(MoveToCameraState)] = static unit => new MoveToCameraState(unit),
        [typeof(CurveJumpState)] = static unit => new CurveJumpState(unit),
        [typeof(DashState)] = static unit => new DashState(unit),
        [typeof(SlideToPositionState)] = static unit => new SlideToPositionState(unit),
    };

    /// <summary>
    /// Matches the exact type only: a base class or an interface finds no entry and gives null, on
    /// which SkillStateMachine.ChangeState throws. Each entry must create the type of its key, or
    /// the cast fails.
    /// </summary>
    public TState? GetState<TState>() where TState : class, IExitableState =>
        States.TryGetValue(typeof(TState), out var create) ? (TState)create(unit) : null;
}

public sealed class BaseSkillStatesFactory(IUnit unit) : AbstractSkillStatesFactory(unit);
