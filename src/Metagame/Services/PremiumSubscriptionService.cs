/*
 * Runs the subscription's daily reward and its one unasked showing. The rules are in the entity,
 * which each call gets from the provider; changes to it are made inside Change.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class PremiumSubscriptionService(
    IGameStateStorage gameStateStorage,
    IPremiumSubscriptionProvider premiumSubscriptionProvider,
    IContentModel contentModel) : IPremiumSubscriptionService
{
    public bool CanClaimDailyReward() => premiumSubscriptionProvider.Get().CanClaimDailyReward();

    public ContentItem ClaimDailyReward() => gameStateStorage.Change(game =>
    {
        // One entity serves both the claim and the reading of its reward. The content is applied
        // in the same Change, so the claim and what it grants belong to one step.
        var subscription = premiumSubscriptionProvider.Get();
        subscription.ClaimDailyReward();
        var reward = subscription.DailyReward!;
        contentModel.ApplyContent(game, reward.Content);
        return reward;
    });

    public void RefreshDailyRewardTimer() =>
        gameStateStorage.Change(_ => premiumSubscriptionProvider.Get().RefreshDailyRewardTimer());

    public bool CanShow() => !premiumSubscriptionProvider.Get().IsShown;
    public void Show() => gameStateStorage.Change(_ => premiumSubscriptionProvider.Get().Show());
}
