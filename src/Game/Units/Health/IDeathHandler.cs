namespace Arena.Game.Units.Health;

/// <summary>
/// Lets a unit whose health is gone die at the right moment. Reactions that end in death decide that moment themselves:
/// while one of them runs or waits, a request does nothing.
/// </summary>
public interface IDeathHandler
{
    /// <summary>Before anything about the unit changes.</summary>
    event Action? OnDead;

    event Action? OnRevive;

    /// <summary>The unit dies as soon as the skill that hit it last has ended.</summary>
    bool IsWaitingForSkill { get; }

    void StopDeathRequest();

    /// <param name="waitForSkillComplete">The unit dies when the skill that hit it last has ended.</param>
    void RequestDeath(bool waitForSkillComplete);

    void Revive();

    /// <summary>At once. Only a dying unit dies, and only once.</summary>
    void Death();
}
