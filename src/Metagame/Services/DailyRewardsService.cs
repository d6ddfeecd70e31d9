/*
 * Lets the player claim daily rewards, with the rules left to the DailyRewards entity, which is
 * built anew from the saved state for each call.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class DailyRewardsService(
    IGameStateStorage gameStateStorage,
    IDailyRewardsConfiguration dailyRewardsConfiguration,
    IContentModel contentModel,
    IDateTimeProvider dateTimeProvider,
    IRandomService randomService) : IDailyRewardsService
{
    public DailyRewards Get() =>
        new(gameStateStorage.Get().DailyRewards, dailyRewardsConfiguration, dateTimeProvider, randomService);

    public bool CanClaimReward() => Get().CanClaimReward();

    public ContentItem ClaimReward() => gameStateStorage.Change(game =>
    {
        // Claiming comes first, so a refused claim throws before any content is applied; both are
        // then saved together.
        var reward = Get().ClaimReward();
        contentModel.ApplyContent(game, reward.Content);
        return reward;
    });

    public void Refresh() => gameStateStorage.Change(_ => Get().Refresh());
}
