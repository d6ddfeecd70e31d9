/*
 * Saved data of the daily rewards and the premium subscription, plain records whose timers
 * GameStateRepair replaces when a save lacks them.
 */
namespace Arena.Common.Metagame.State;

public sealed class DailyRewardsState
{
    public string? RewardSetId { get; set; }
    public int ClaimedCount { get; set; }
    public TimerState Timer { get; set; } = new();
}

public sealed class PremiumSubscriptionState
{
    public TimerState Timer { get; set; } = new();

    /// <summary>The subscription was offered once.</summary>
    public bool IsShown { get; set; }
}
