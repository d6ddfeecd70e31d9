namespace Arena.Common.Metagame.Entities;

/// <summary>A set of rewards, claimed one after the other until a new set starts at a fixed time of day.</summary>
public sealed class DailyRewards
{
    private readonly DailyRewardsState _state;
    private readonly IDailyRewardsConfiguration _dailyRewardsConfiguration;
    private readonly IRandomService _randomService;
    private readonly Timer _refreshTimer;

    public DailyRewards(
        DailyRewardsState state,
        IDailyRewardsConfiguration dailyRewardsConfiguration,
        IDateTimeProvider dateTimeProvider,
        IRandomService randomService)
    {
        _state = AssertUtils.NotNull(state);
        _dailyRewardsConfiguration = AssertUtils.NotNull(dailyRewardsConfiguration);
        _randomService = AssertUtils.NotNull(randomService);
        _refreshTimer = new Timer(state.Timer, dateTimeProvider);

        // The saved set may be gone from the configuration. Without a running timer a new one is drawn at once.
        if (!HasRewardSet) _refreshTimer.Stop();
    }

    public string? RewardSetId
    {
        get => _state.RewardSetId;
        set => _state.RewardSetId = value;
    }

    public int ClaimedCount
    {
        get => _state.ClaimedCount;
        set => _state.ClaimedCount = value;
    }

    public IReadOnlyList<ContentItem> RewardSet =>
        HasRewardSet ? _dailyRewardsConfiguration.GetRewards(RewardSetId!) : [];

    public ITimer RefreshTimer => _refreshTimer;

    private bool HasRewardSet => !string.IsNullOrEmpty(RewardSetId) && _dailyRewardsConfiguration.IsExists(RewardSetId);

    public bool CanClaimReward() => !_refreshTimer.IsExpired && ClaimedCount < RewardSet.Count;

    /// <summary>Counts the next reward as claimed and returns it. Granting it is the caller's part.</summary>
    public ContentItem ClaimReward()
    {
        if (!CanClaimReward()) throw new InvalidOperationException("Can't claim reward now");
        return RewardSet[ClaimedCount++];
    }

    public void Refresh()
    {
        RewardSetId = _dailyRewardsConfiguration.GetRewardSetId(_randomService);
        ClaimedCount = 0;
        RestartTimer();
    }

    public void RestartTimer() => SetExpirationTimerAtTime(_dailyRewardsConfiguration.TimerRefreshTimestamp);
    public void SetExpirationTimerAtTime(TimeSpan restartAtTime) => _refreshTimer.RestartUntil(restartAtTime);
}
