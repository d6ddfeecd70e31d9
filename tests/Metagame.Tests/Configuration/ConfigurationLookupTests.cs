using static Arena.Common.Metagame.Tests.TestConfig;

namespace Arena.Common.Metagame.Tests.Configuration;

public class ConfigurationLookupTests
{
    private readonly TestConfig _config = new();
    private readonly CampaignConfiguration _campaign;

    public ConfigurationLookupTests() => _campaign = new(_config);

    [Theory]
    [InlineData(1, 100)]
    [InlineData(3, 300)]
    [InlineData(4, 100)]
    [InlineData(8, 200)]
    public void Regular_rewards_come_in_turn(int level, int cash) =>
        Assert.Equal(cash, GetCash(_campaign.GetRegularReward(level)));

    [Fact]
    public void Rewards_are_copies() => Assert.NotSame(
        ((ResourceContent)_campaign.GetRegularReward(1)[0].Content).Resource,
        ((ResourceContent)_campaign.GetRegularReward(1)[0].Content).Resource);

    [Theory]
    [InlineData(1, "Wood")]
    [InlineData(4, "Wood")]
    [InlineData(5, "Gold")]
    [InlineData(99, "Wood")]
    public void Chest_rewards_hold_from_their_level_on(int level, string chest) =>
        Assert.Equal(chest, _campaign.GetChestReward(level, isBossLevel: false));

    [Fact]
    public void The_test_chest_replaces_all_others_and_costs_nothing()
    {
        _config.Config.Campaign.UseTestChestForReward = true;
        _config.Config.Campaign.TestChestId = Gold;
        _config.Config.Campaign.ChestRewardSet.Clear();
        Assert.Equal(Gold, _campaign.GetChestReward(7, isBossLevel: false));
        Assert.True(_campaign.GetChestRewardPrice(7, isBossLevel: true).IsZero);
    }

    [Fact]
    public void Cases_come_in_order_and_then_by_a_draw_that_never_changes()
    {
        Assert.Equal([1, 2, 3], Enumerable.Range(1, 3).Select(GetCase));
        var later = Enumerable.Range(4, 40).Select(GetCase).ToList();
        Assert.Equal(later, Enumerable.Range(4, 40).Select(GetCase));
        Assert.Equal(3, later.Distinct().Count());
        Assert.StartsWith("Invalid value of argument", Assert.Throws<ArgumentException>(() => GetCase(0)).Message);
    }

    [Fact]
    public void Entries_for_one_level_come_in_order_or_not_at_all()
    {
        Assert.Equal([Kick, Roll], _campaign.GetSkillsForTrying(3));
        Assert.Empty(_campaign.GetOneTimeOffers(3));
    }

    [Fact]
    public void A_hidden_hero_does_not_exist()
    {
        var heroes = new CharacterConfiguration(_config);
        Assert.False(heroes.IsExists(Ghost));
        Assert.Equal([Lynx, Titan], heroes.GetAllCharacters());
        AssertMissing("Can't find CharacterConfig with id Ghost", () => heroes.GetBaseDamage(Ghost));
    }

    [Fact]
    public void No_reward_pack_or_offer_names_what_is_hidden()
    {
        var (config, packs) = (_config.Config, new ContentPackConfiguration(_config));
        List<ContentItem> hidden = [Item(new SkillContent(Secret, 1)), Item(new CharacterContent(Ghost, 1))];
        config.Campaign.RegularRewardSet[0].Rewards.InsertRange(0, hidden);
        config.Campaign.CaseRewardSet[0].Rewards.InsertRange(0, hidden);
        config.DailyRewards.RewardSets[0].Rewards.InsertRange(0, hidden);
        config.PremiumSubscription.DailyReward = hidden[1];
        config.Campaign.TrySkillSet[0].SkillId = Secret;
        config.CharacterSet.Single(hero => hero.Id == Titan).IsHidden = true;
        config.OfferSet.RemoveAt(0);

        Assert.Single(_campaign.GetRegularReward(1));
        Assert.Single(_campaign.GetCaseReward(1, isBossLevel: false));
        Assert.Equal(2, new DailyRewardsConfiguration(_config).GetRewards("Week").Count);
        Assert.Null(new PremiumSubscriptionConfiguration(_config).DailyReward);
        Assert.Equal([Roll], _campaign.GetSkillsForTrying(3));
        Assert.Empty(packs.GetContentDrop(new("Titan")));
        Assert.Equal(2, packs.GetHiddenDrop(new("Titan")).Count);
        Assert.False(new PromoCharactersConfiguration(_config).HasOffer(2));
        Assert.Empty(_campaign.GetOneTimeOffers(2));
        Assert.Empty(new ShopConfiguration(_config).GetAllProducts());

        static ContentItem Item(IContent content) => new(content, Rarity.Rare, hideByDefault: false);
    }

    [Fact]
    public void Store_products_lead_to_the_offer_that_sells_them()
    {
        var offers = new OfferConfiguration(_config);
        Assert.Equal("Titan", offers.FindByInAppProductId(new("android.titan")));
        Assert.Null(offers.FindByInAppProductId(new("ios.titan")));
        Assert.Null(offers.FindByInAppProductId(new("android.premium")));
    }

    [Fact]
    public void Enemies_grow_with_the_campaign()
    {
        var enemies = new EnemyConfiguration(_config);
        Assert.Equal(1, enemies.GetLevel(new("Brute"), 5));
        Assert.Equal(150, enemies.GetStats(new("Thug"), 6)[0].Value);
        AssertMissing("Can't find EnemyConfig for enemy with id Cat", () => enemies.GetLevel(new("Cat"), 1));
        AssertMissing("Can't find EnemyStatsConfig for campaign level 0", () => enemies.GetLevel(new("Thug"), 0));
    }

    [Fact]
    public void What_is_missing_is_named()
    {
        var random = new DefaultRandomService(1);
        AssertMissing("Can't find SkillLevelConfig with level 9", () => new SkillConfiguration(_config).GetLevelUpPrice(Kick, 9));
        AssertMissing("Can't find ContentPackDropConfig with rarity Epic",
            () => new ContentPackConfiguration(_config).GetContentDrop(new("Random"), Rarity.Epic));
        AssertMissing("Can't find ShopProductConfig with offer id Titan",
            () => new ShopProductConfiguration(_config).GetIconId(new("Titan")));
        AssertMissing("Can't find InAppPurchase with in-app purchase id x",
            () => new InAppPurchaseConfiguration(_config).GetPurchase(new("x")));
        AssertMissing("Can't find CampaignChestRewardConfig for boss campaign level 3",
            () => _campaign.GetChestReward(3, isBossLevel: true));
        AssertMissing("Can't find CampaignChestRewardConfig for regular campaign level 0",
            () => _campaign.GetChestReward(0, isBossLevel: false));
        AssertMissing("Can't find DailyRewardSetConfig with id week", () => new DailyRewardsConfiguration(_config).GetRewards("week"));
        AssertMissing("Can't find default skin for character Titan",
            () => new DefaultCharacterSkinSetConfiguration(_config).GetDefaultCharacterSkin(Titan));
        Assert.Equal("Red", new DefaultCharacterSkinSetConfiguration(_config).GetDefaultCharacterSkin(Lynx));

        _config.Config.DailyRewards.RewardSets.Clear();
        AssertMissing("DailyRewardSetListConfig is empty", () => new DailyRewardsConfiguration(_config).GetRewardSetId(random));
    }

    [Fact]
    public void What_is_read_at_every_hit_and_sound_makes_no_garbage()
    {
        var features = new GameFeaturesConfiguration(_config);
        var settings = new GameSettingsConfiguration(_config);
        bool Read() => features.IsVibrationEnabled && !features.IsSoundsEnabled && settings.SlowMotionDuration > 0;

        Assert.True(Read());
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) Read();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void Two_entries_with_one_id_are_a_mistake()
    {
        _config.Config.OfferSet.Add(_config.Config.OfferSet[0]);
        Assert.Throws<InvalidOperationException>(() => new OfferConfiguration(_config).GetPrice(new("Coins")));
    }

    private int GetCase(int shownCount) => GetCash(_campaign.GetCaseReward(shownCount, isBossLevel: false));
    private static int GetCash(IReadOnlyList<ContentItem> items) => ((ResourceContent)items[0].Content).Resource.Amount;

    private static void AssertMissing(string message, Func<object?> lookup) =>
        Assert.Equal(message, Assert.Throws<ConfigurationException>(lookup).Message);
}
