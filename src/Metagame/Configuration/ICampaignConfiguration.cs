namespace Arena.Common.Metagame.Configuration;

public interface ICampaignConfiguration
{
    IReadOnlyList<ContentItem> GetRegularReward(int campaignLevel);
    ChestId GetChestReward(int campaignLevel, bool isBossLevel);
    IPrice GetChestRewardPrice(int campaignLevel, bool isBossLevel);

    /// <summary>Skills lent before this very level, often none.</summary>
    IReadOnlyList<SkillId> GetSkillsForTrying(int campaignLevel);

    /// <summary>Offers made after this very level, often none.</summary>
    IReadOnlyList<OfferId> GetOneTimeOffers(int campaignLevel);

    /// <summary>The same count always gives the same case, also when all authored ones were shown.</summary>
    IReadOnlyList<ContentItem> GetCaseReward(int metaGameShownCount, bool isBossLevel);

    MetaGameType GetMetaGameType(int campaignLevel);
}
