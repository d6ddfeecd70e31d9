/*
 * Notes death requests without acting on them: a unit dies only when the death method is called,
 * which raises the count before it tells listeners. Each further call counts and notifies again.
 */
namespace Arena.Game.Tests.Fakes;

public sealed class FakeDeathHandler : IDeathHandler
{
    public event Action? OnDead;
    public event Action? OnRevive;

    /// <summary>What was asked of it: whether to wait for the skill.</summary>
    public List<bool> Requests { get; } = [];

    public int DeathCount { get; private set; }
    public bool IsWaitingForSkill { get; set; }

    public void StopDeathRequest()
    {
    }

    public void RequestDeath(bool waitForSkillComplete) => Requests.Add(waitForSkillComplete);
    public void Revive() => OnRevive?.Invoke();

    public void Death()
    {
        DeathCount++;
        OnDead?.Invoke();
    }
}
