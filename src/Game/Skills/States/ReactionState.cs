/*
 * Holds a skill's routine for as long as the given reaction reports that it is running.
 */
namespace Arena.Game.Skills.States;

/// <summary>Waits until a hit reaction is over.</summary>
public sealed class ReactionState : IExitableState, IPayloadState<IUnitReaction>
{
    private IUnitReaction? _reaction;

    public void Enter(IUnitReaction argument) => _reaction = argument;

    public IEnumerator Play()
    {
        while (_reaction is { Status: SkillStatus.Running }) yield return null;
    }

    /// <summary>
    /// Without a reaction the loop in Play ends at its next check.
    /// </summary>
    public void Exit() => _reaction = null;
    public void Interrupt() => Exit();
}
