/*
 * Initialize fetches the rewards and starts a coroutine that looks at their timer for as long as
 * it runs. When the timer has run out, Reset renews the set, marks the notification and tells
 * listeners.
 */
using Arena.Common.Metagame.Entities;
using ITimer = Arena.Common.Metagame.Entities.ITimer;

namespace Arena.Game.Lobby;

/// <summary>Keeps the calendar of daily rewards current: starts a new set as soon as the old one has run out.</summary>
public sealed class DailyRewardsController(
    IDailyRewardsService dailyRewardsService, IVisualNotificationsService notifications, ICoroutineRunner runner) : INeedInitialize
{
    private const float CheckInterval = 0.5f;

    /// <summary>
    /// Fetched in Initialize, which must run before any property here is read.
    /// </summary>
    private DailyRewards _dailyRewards = null!;

    public event Action? RewardReset;

    public string? RewardSetId => _dailyRewards.RewardSetId;
    public int ClaimedCount => _dailyRewards.ClaimedCount;
    public ITimer RefreshTimer => _dailyRewards.RefreshTimer;
    public IReadOnlyList<ContentItem> Rewards => _dailyRewards.RewardSet;

    public void Initialize()
    {
        _dailyRewards = dailyRewardsService.Get();
        runner.StartCoroutine(WatchTimer());
    }

    public ContentItem Claim() => dailyRewardsService.ClaimReward();

    private IEnumerator WatchTimer()
    {
        var pause = Wait.RealSeconds(CheckInterval);
        while (true)
        {
            // A timer that was never started counts as run out, so a first set is made too. The
            // check precedes the pause, so an old set does not wait for it.
            if (RefreshTimer.IsExpired || !RefreshTimer.IsStarted) Reset();
            yield return pause;
        }
    }

    private void Reset()
    {
        // Renewed before the event, so that listeners find the new set.
        dailyRewardsService.Refresh();
        notifications.SetAmount(VisualNotificationsList.DailyRewardReset, 1);
        RewardReset?.Invoke();
    }
}
