using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public sealed class CampaignConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), ICampaignConfiguration
{
    private CampaignConfig Campaign => Config.Campaign;

    public IReadOnlyList<ContentItem> GetRegularReward(int campaignLevel) =>
        Config.CopyVisible(Campaign.RegularRewardSet.GetInTurn(campaignLevel).Rewards);

    public ChestId GetChestReward(int campaignLevel, bool isBossLevel) =>
        FindChestReward(campaignLevel, isBossLevel).ChestId;

    public IPrice GetChestRewardPrice(int campaignLevel, bool isBossLevel) =>
        FindChestReward(campaignLevel, isBossLevel).Price;

    public IReadOnlyList<SkillId> GetSkillsForTrying(int campaignLevel) =>
        [.. Campaign.TrySkillSet.Where(entry => entry.CampaignLevel == campaignLevel).Select(entry => entry.SkillId)
            .Where(Config.HasSkill)];

    public IReadOnlyList<OfferId> GetOneTimeOffers(int campaignLevel) =>
        [.. Campaign.OneTimeOfferSetConfig.Where(entry => entry.CampaignLevel == campaignLevel).Select(entry => entry.OfferId)
            .Where(Config.IsOnSale)];

    public IReadOnlyList<ContentItem> GetCaseReward(int metaGameShownCount, bool isBossLevel)
    {
        AssertUtils.IsValidArg(metaGameShownCount > 0, nameof(metaGameShownCount));
        var cases = isBossLevel ? Campaign.BossCaseRewardSet : Campaign.CaseRewardSet;
        if (cases.Count == 0) throw new ConfigurationException($"{nameof(CampaignCaseRewardSetConfig)} is empty");

        // Past the last case the count is the seed, so that asking again gives the same one.
        var position = metaGameShownCount <= cases.Count
            ? metaGameShownCount - 1
            : new DefaultRandomService(metaGameShownCount).Range(0, cases.Count);
        return Config.CopyVisible(cases[position].Rewards);
    }

    public MetaGameType GetMetaGameType(int campaignLevel) =>
        Campaign.MetaGameTypeSet.GetInTurn(campaignLevel).MetaGameType;

    private CampaignChestRewardConfig FindChestReward(int campaignLevel, bool isBossLevel)
    {
        var campaign = Campaign;
        if (campaign.UseTestChestForReward)
            return new() { CampaignLevel = campaignLevel, ChestId = campaign.TestChestId, Price = ResourcePrice.Zero };
        return isBossLevel
            ? campaign.BossChestRewardSet.GetReached(entry => entry.CampaignLevel, campaignLevel, "for boss campaign level")
            : campaign.ChestRewardSet.GetReached(entry => entry.CampaignLevel, campaignLevel, "for regular campaign level");
    }
}
