/*
 * Stands in for a unit reaction that reports running at all times: its calls change nothing, and
 * handlers added to its event are discarded.
 */
namespace Arena.Game.Tests.Fakes;

public sealed record FakeReaction(bool HasDeathValidator = false) : IUnitReaction
{
    public event Action<SkillStatus>? SetState
    {
        add { }
        remove { }
    }

    public SkillStatus Status => SkillStatus.Running;

    public void Begin(UnitReactionData? data)
    {
    }

    public void Interrupt()
    {
    }

    public void HideProcess()
    {
    }

    public void PreInitialize(UnitReactionData data)
    {
    }
}
