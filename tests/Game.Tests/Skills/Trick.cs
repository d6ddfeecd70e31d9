/*
 * A skill for tests that runs until it is completed, interrupted or made to throw, and counts what
 * happened to it. Using it takes hold and starts the endless sequence; both ways of ending let go
 * again.
 */
using System.Collections;
using Arena.Game.Skills.States;

namespace Arena.Game.Tests.Skills;

internal sealed class Trick(IUnit unit, TrickModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<TrickModel>(unit, data, configProvider)
{
    public int Steps { get; private set; }
    public int UseCount { get; private set; }

    /// <summary>Something that the skill holds while it runs, and lets go at its end.</summary>
    public bool IsHolding { get; private set; }

    public IReadOnlyList<IUnit> Found => FoundTargets;
    public Action? AtOnce { get; set; }
    public bool ThrowsInSequence { get; set; }
    public SkillScope OpenScope => Scope;
    public SkillStateMachine StateMachine => States;

    public void Complete() => SkillComplete();

    protected override void OnUse()
    {
        UseCount++;
        IsHolding = true;
        // The sequence starts before AtOnce is invoked, so a callback can end the skill while its
        // use is still going on.
        StartSkillSequence();
        AtOnce?.Invoke();
    }

    protected override IEnumerator SkillSequence()
    {
        for (; ; Steps++)
        {
            yield return null;
            if (ThrowsInSequence) throw new InvalidOperationException("The trick went wrong.");
        }
    }

    protected override void OnSkillComplete() => IsHolding = false;
    protected override void OnInterrupt() => IsHolding = false;
}
