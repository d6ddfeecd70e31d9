using Arena.Content.Levels;
using static Arena.Content.Progress.Grants;

namespace Arena.Content.Progress;

/// <summary>What follows a won level.</summary>
internal static class Campaign
{
    /// <summary>Counted back from the boss, who leaves a stash whichever level is his.</summary>
    private static readonly MetaGameType[] GamesInTurn =
        [MetaGameType.Cases, MetaGameType.Skills, MetaGameType.Skills, MetaGameType.Cases, MetaGameType.Skills];

    private static readonly ILookup<bool, (int Showing, int Level)> CaseLevelsByBoss = Enumerable.Range(1, Income.Levels)
        .Where(level => GameAfter(level) == MetaGameType.Cases)
        .Index()
        .ToLookup(entry => LevelOrder.HasBoss(entry.Item));

    public static CampaignConfig Create() => new()
    {
        TestChestId = Chests.Wooden,
        RegularRewardSet = [.. Enumerable.Range(1, Income.Levels).Select(RewardOf)],
        ChestRewardSet = [ChestAfter(1, Chests.Wooden, 200), ChestAfter(20, Chests.Iron, 600)],
        BossChestRewardSet = [ChestAfter(1, Chests.Iron, 500), ChestAfter(20, Chests.Golden, 1500)],
        CaseRewardSet = [.. CaseLevelsByBoss[false].Select(CasesAfter)],
        BossCaseRewardSet = [.. CaseLevelsByBoss[true].Select(CasesAfter)],
        TrySkillSet = Trials.Create(),
        OneTimeOfferSetConfig = Offers.OneTimeOffers,
        MetaGameTypeSet =
        [
            .. Enumerable.Range(1, Income.Levels)
                .Select(level => new CampaignMetaGameTypeConfig { CampaignLevel = level, MetaGameType = GameAfter(level) }),
        ],
    };

    private static MetaGameType GameAfter(int level) => GamesInTurn[LevelOrder.LevelsUntilBoss(level) % GamesInTurn.Length];

    private static CampaignRegularRewardConfig RewardOf(int level) => new()
    {
        CampaignLevel = level,
        Rewards =
        [
            Item(Coins(Income.Of(level))),
            .. HeroUnlocks.GrowingAfter(level).Select(hero => Item(Hero(hero.Id, HeroGrowth.LevelAt(level)))),
        ],
    };

    private static CampaignCaseRewardConfig CasesAfter((int Showing, int Level) won) =>
        new() { Rewards = CasePrizes.After(won.Level, won.Showing) };

    private static CampaignChestRewardConfig ChestAfter(int level, ChestId chest, int price) =>
        new() { CampaignLevel = level, ChestId = chest, Price = Price(price) };
}
