/*
 * Moves the campaign on after a level and pays out its rewards. Each command runs inside one
 * Change, takes a fresh entity from the progress provider and passes the contents to the content
 * model, so progress and reward are saved together. The chest, case and cash commands work on what
 * the last completed level left behind, so CompleteLevel has to come first.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class CampaignService(
    IGameStateStorage gameStateStorage,
    ICampaignProgressProvider campaignProgressProvider,
    ICampaignLevelInfoProvider campaignLevelInfoProvider,
    IPriceModel priceModel,
    IContentModel contentModel) : ICampaignService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly ICampaignProgressProvider _campaignProgressProvider = AssertUtils.NotNull(campaignProgressProvider);
    private readonly ICampaignLevelInfoProvider _campaignLevelInfoProvider = AssertUtils.NotNull(campaignLevelInfoProvider);
    private readonly IPriceModel _priceModel = AssertUtils.NotNull(priceModel);
    private readonly IContentModel _contentModel = AssertUtils.NotNull(contentModel);

    public void CompleteLevel() => _gameStateStorage.Change(game =>
    {
        var progress = _campaignProgressProvider.Get();
        var loot = _campaignLevelInfoProvider.GetLoot().Select(resource => new ResourceContent(resource));
        // This must run before LastRegularReward is read, or the reward of the level before would
        // be granted.
        progress.CompleteLevel(loot, _campaignLevelInfoProvider.IsBoss);
        _contentModel.ApplyContent(game, progress.LastRegularReward.Select(item => item.Content));
    });

    public bool CanAcceptLastChestReward() =>
        _priceModel.CanPayPrice(_gameStateStorage.GetInventory(), _campaignProgressProvider.Get().LastChestRewardPrice);

    public void AcceptLastChestReward() => _gameStateStorage.Change(game =>
    {
        var progress = _campaignProgressProvider.Get();
        // Both reward and price come from the same entity, and the chest is put together before
        // anything is paid. Exactly one chest is granted.
        var chest = new ChestSet(progress.LastChestReward, 1);
        _priceModel.PayPrice(game.Inventory, progress.LastChestRewardPrice);
        _contentModel.ApplyContent(game, new ResourceContent(chest));
    });

    public ContentItem CollectLastCaseReward(int caseIndex)
    {
        // Only a negative index is refused here, before the state is loaded.
        AssertUtils.IsValidArg(caseIndex >= 0, nameof(caseIndex));
        return _gameStateStorage.Change(game =>
        {
            var item = _campaignProgressProvider.Get().LastCaseReward[caseIndex];
            _contentModel.ApplyContent(game, item.Content);
            return item;
        });
    }

    public Cash MultiplyLastRegularCashReward(int multiplier) => _gameStateStorage.Change(game =>
    {
        var reward = _campaignProgressProvider.Get().GetLastRegularResourceReward<Cash>();
        // The plain reward was granted with the level, so one share is subtracted: 100 at a
        // multiplier of 3 gives 100 * (3 - 1) = 200 more, and at 1 gives 0.
        var extra = new Cash(reward.Amount * (multiplier - 1));
        _contentModel.ApplyContent(game, new ResourceContent(extra));
        return extra;
    });
}
