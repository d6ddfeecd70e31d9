using Arena.Common.Metagame.Configuration.Assets;
using Arena.Common.Metagame.Core;
using static Arena.Content.Progress.Grants;

namespace Arena.Content.Progress;

/// <summary>What follows a won level.</summary>
internal static class Campaign
{
    private const int CaseShowings = 60, BossCaseShowings = 24;

    // Parts of what the level pays. The first case costs nothing to open, so the best one comes last.
    private static readonly float[] CaseShares = [0.3f, 0.2f, 0.4f, 0.6f, 1];

    public static CampaignConfig Create() => new()
    {
        TestChestId = Chests.Wooden,
        RegularRewardSet = [.. Enumerable.Range(1, Income.Levels).Select(RewardOf)],
        ChestRewardSet = [ChestAfter(1, Chests.Wooden, 200), ChestAfter(20, Chests.Iron, 600)],
        BossChestRewardSet = [ChestAfter(1, Chests.Iron, 500), ChestAfter(20, Chests.Golden, 1500)],
        CaseRewardSet = [.. Enumerable.Range(1, CaseShowings).Select(showing => CasesAfter(showing * 5 / 2))],
        BossCaseRewardSet = [.. Enumerable.Range(1, BossCaseShowings).Select(showing => CasesAfter(showing * 5))],
        TrySkillSet = Trials.Create(),
        OneTimeOfferSetConfig = Offers.OneTimeOffers(),
        MetaGameTypeSet = [Game(MetaGameType.Skills), Game(MetaGameType.Cases), Game(MetaGameType.Skills), Game(MetaGameType.Skills), Game(MetaGameType.Cases)],
    };

    private static CampaignRegularRewardConfig RewardOf(int level) => new()
    {
        CampaignLevel = level,
        Rewards = [Item(Coins(Income.Of(level))), .. HeroPlans.GrowingAfter(level).Select(hero => Item(Hero(hero.Id, HeroPlan.LevelAt(level))))],
    };

    private static CampaignCaseRewardConfig CasesAfter(int level) => new()
    {
        Rewards = [.. CaseShares.Select(share => Item(Coins((int)(Income.Of(level) * share)), share < 1 ? Rarity.Common : Rarity.Epic))],
    };

    private static CampaignChestRewardConfig ChestAfter(int level, ChestId chest, int price) =>
        new() { CampaignLevel = level, ChestId = chest, Price = Price(price) };

    private static CampaignMetaGameTypeConfig Game(MetaGameType type) => new() { MetaGameType = type };
}
