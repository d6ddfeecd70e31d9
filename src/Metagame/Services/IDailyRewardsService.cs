using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public interface IDailyRewardsService
{
    DailyRewards Get();
    bool CanClaimReward();
    ContentItem ClaimReward();

    /// <summary>Starts a new set, also when rewards of the old one are left.</summary>
    void Refresh();
}
