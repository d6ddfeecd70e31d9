using static Arena.Common.Metagame.Tests.Expect;

namespace Arena.Common.Metagame.Tests.Services;

public class DailyRewardsServiceTests
{
    private readonly TestGame _game = TestGame.New();

    [Fact]
    public void A_set_is_claimed_in_order_until_its_time_of_day()
    {
        _game.DailyRewards.Refresh();
        Assert.Equal(TimeSpan.FromHours(1), _game.DailyRewards.Get().RefreshTimer.RemainingTime);

        _game.DailyRewards.ClaimReward();
        Assert.Equal(110, _game.Cash);
        Assert.IsType<HeroToken>(((ResourceContent)_game.DailyRewards.ClaimReward().Content).Resource);
        AssertFails("Can't claim reward now", () => _game.DailyRewards.ClaimReward());

        _game.UtcNow += TimeSpan.FromHours(1);
        Assert.True(_game.DailyRewards.Get().RefreshTimer.IsExpired);
        _game.DailyRewards.Refresh();
        Assert.Equal(TimeSpan.FromHours(24), _game.DailyRewards.Get().RefreshTimer.RemainingTime);
        Assert.True(_game.DailyRewards.CanClaimReward());
    }

    [Fact]
    public void A_set_that_is_gone_from_the_configuration_asks_for_a_new_one()
    {
        _game.DailyRewards.Refresh();
        _game.Config.Config.DailyRewards.RewardSets[0].Id = "New week";

        var rewards = _game.Restart().DailyRewards.Get();
        Assert.Empty(rewards.RewardSet);
        Assert.False(rewards.CanClaimReward());
        Assert.False(rewards.RefreshTimer.IsStarted);
        rewards.Refresh();
        Assert.Equal(2, rewards.RewardSet.Count);
    }

    [Fact]
    public void The_premium_reward_comes_once_a_day()
    {
        Assert.False(_game.Premium.CanClaimDailyReward());
        _game.Premium.RefreshDailyRewardTimer();
        AssertFails("Can't claim daily reward now", () => _game.Premium.ClaimDailyReward());

        _game.UtcNow += TimeSpan.FromHours(30);
        _game.Premium.ClaimDailyReward();
        Assert.Equal(150, _game.Cash);
        AssertFails("Can't claim daily reward now", () => _game.Premium.ClaimDailyReward());
        _game.UtcNow += TimeSpan.FromHours(24);
        Assert.True(_game.Premium.CanClaimDailyReward());
    }

    [Fact]
    public void The_subscription_is_offered_once()
    {
        Assert.True(_game.Premium.CanShow());
        _game.Premium.Show();
        Assert.False(_game.Restart().Premium.CanShow());
    }
}
