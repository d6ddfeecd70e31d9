/*
 * Supplies the one game configuration that the tests' expected numbers are worked out from. Create
 * fills the sets and the helpers below it build single entries with fixed prices and levels.
 * Entries refer to each other by id: a shop product names an offer, an offer names a content pack
 * and perhaps a store purchase, and a pack names characters and skills. A renamed id must
 * therefore be changed wherever it is used, and a changed amount affects assertions in several
 * test classes.
 */
using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Tests;

/// <summary>A small configuration with a bit of everything.</summary>
internal sealed class TestConfig : IGameConfigProvider
{
    /// <summary>
    /// Shared by the configuration and the tests, which import them with using static, so both
    /// sides use the same ids.
    /// </summary>
    public static readonly CharacterId Lynx = new("Lynx"), Titan = new("Titan"), Ghost = new("Ghost");
    public static readonly SkillId Punch = new("Punch"), Kick = new("Kick"), Roll = new("Roll"), Spin = new("Spin");
    public static readonly SkillId Slam = new("Slam"), Secret = new("Secret");
    public static readonly ChestId Wood = new("Wood"), Gold = new("Gold");

    /// <summary>
    /// Each TestConfig builds its own object, so a test may edit it freely. Get returns that same
    /// object and not a copy, so an edit also reaches services that were built earlier.
    /// </summary>
    public GameConfig Config { get; set; } = Create();
    public GameConfig Get() => Config;

    /// <summary>
    /// The Start pack fixes where every new game begins: Lynx at level 1, Punch at level 1 and 100
    /// cash. Level 2 is where the starter pack, the one-time offer and the Titan promotion meet, so
    /// a single completed level opens them.
    /// </summary>
    private static GameConfig Create() => new()
    {
        Version = "test",
        GameFeatures = { IsVibrationEnabled = true },
        GameSettings = { SlowMotionDuration = 0.4f },
        RateUs = { Levels = [3, 8] },
        StartGameContentPackId = new("Start"),
        StarterPackOffer = { Offer = new("Starter"), AvailableOnLevel = 2 },
        Campaign =
        {
            RegularRewardSet = [Reward(100), Reward(200), Reward(300)],
            ChestRewardSet = [ChestReward(1, Wood), ChestReward(5, Gold), ChestReward(10, Wood)],
            BossChestRewardSet = [ChestReward(4, Gold)],
            CaseRewardSet = [Case(1), Case(2), Case(3)],
            BossCaseRewardSet = [Case(10)],
            TrySkillSet = [new() { CampaignLevel = 3, SkillId = Kick }, new() { CampaignLevel = 3, SkillId = Roll }],
            OneTimeOfferSetConfig = [new() { CampaignLevel = 2, OfferId = new("Coins") }],
            MetaGameTypeSet = [new() { MetaGameType = MetaGameType.Cases }, new() { MetaGameType = MetaGameType.Skills }],
        },
        DailyRewards =
        {
            RefreshTimerAtUtc = TimeSpan.FromHours(10),
            RewardSets =
            [
                new()
                {
                    // The set has two rewards, 10 cash and then one HeroToken. Its refresh is at
                    // 10:00 UTC, an hour after the time at which TestGame's clock starts.
                    Id = "Week",
                    Rewards = [Item(new ResourceContent(new Cash(10))), Item(new ResourceContent(new HeroToken(1)))],
                },
            ],
        },
        PremiumSubscription =
        {
            PurchaseId = new("premium"),
            DailyReward = Item(new ResourceContent(new Cash(50))),
            CharacterPartsMultiplier = 1.5f,
        },
        InAppPurchaseSet =
        [
            Purchase("coins", InAppPurchaseType.Consumable),
            Purchase("titan", InAppPurchaseType.NonConsumable),
            Purchase("starter", InAppPurchaseType.NonConsumable),
            Purchase("premium", InAppPurchaseType.Subscription),
        ],
        CharacterSet = [Hero(Lynx, maxLevel: 3), Hero(Titan, maxLevel: 2), Hero(Ghost, maxLevel: 1, isHidden: true)],
        SkillSet =
        [
            Skill(Punch, Lynx, opens: [Kick, Secret]),
            Skill(Kick, Lynx, opens: [Spin]),
            Skill(Roll, Lynx, opens: [Spin]),
            Skill(Spin, Lynx),
            Skill(Secret, Lynx, isHidden: true),
            Skill(Slam, Titan),
        ],
        ContentPackSet =
        [
            Pack("Start", new CharacterContent(Lynx, 1), new SkillContent(Punch, 1), new ResourceContent(new Cash(100))),
            Pack("Titan", new CharacterContent(Titan, 2), new SkillContent(Slam, 1)),
            Pack("Coins", new ResourceContent(new Cash(500))),
            Pack("Starter", new NoAdsContent(), new SkillContent(Kick, 1)),
            new()
            {
                Id = new("Random"),
                DropCountSet = [new() { Count = 2, Weight = 1 }],
                DropRaritySet = [new() { Rarity = Rarity.Rare, Weight = 1 }, new() { Rarity = Rarity.Epic }],
                DropSet =
                [
                    new()
                    {
                        // Rare is the only rarity with contents, and the Epic entry above is given
                        // no weight. The only drop count is 2, so opening this pack takes two of
                        // the three contents listed here.
                        Rarity = Rarity.Rare,
                        ContentDrop =
                        [
                            new(5, new ResourceContent(new Cash(20))),
                            new(5, new ResourceContent(new Cash(30))),
                            new(1, new ResourceContent(new HeroToken(1))),
                        ],
                    },
                ],
            },
        ],
        ChestSet = [new() { Id = Wood, ContentPackId = new("Random") }, new() { Id = Gold, ContentPackId = new("Coins") }],
        WelcomeChestSet = [new() { CampaignLevel = 1, ChestId = Wood }],
        GoldenChestSet = [new() { CampaignLevel = 1, ChestId = Gold, OpenPrice = new(3) }],
        OfferSet =
        [
            Offer("Coins", StorePrice("coins")),
            Offer("Titan", StorePrice("titan")),
            Offer("Starter", StorePrice("starter"), isConstant: false),
            new() { Id = new("Bargain"), ContentPackId = new("Coins"), Price = Price(60), IsConstant = true },
        ],
        ShopProductSet = [new() { OfferId = new("Coins"), IconId = new("coins.icon") }],
        EnemySet =
        [
            new()
            {
                // Both units share one stat table. It has entries for levels 1 and 6 only, and
                // just the second one sets baseHealth.
                Units = [new("Thug"), new("Brute")],
                StatSet =
                [
                    new() { CampaignLevel = 1, EnemyLevel = 1 },
                    new() { CampaignLevel = 6, EnemyLevel = 2, Stats = [new("baseHealth", 150)] },
                ],
            },
        ],
        CharacterUnlockSequence =
        {
            Id = "A",
            Sequence =
            [
                new()
                {
                    // Ten parts at five per level reward means that two rewards complete Titan,
                    // provided level 2 is reached as well.
                    CharacterId = Titan,
                    CampaignLevelRequired = 2,
                    CharacterPartsRequired = 10,
                    CharacterPartsLevelReward = 5,
                },
            ],
        },
        PromoCharacterSet = [new() { CampaignLevel = 2, OfferId = new("Titan") }],
        DefaultCharacterSkinSet = [new() { CharacterId = Lynx, SkinId = new("Red") }, new() { CharacterId = Lynx, SkinId = new("Blue") }],
    };

    /// <summary>
    /// A price in cash alone, public so that tests can build prices in the same way.
    /// </summary>
    public static ResourcePrice Price(int cash) => new([new Cash(cash)]);

    private static ContentItem Item(IContent content) => new(content, Rarity.Rare, hideByDefault: false);
    private static CampaignRegularRewardConfig Reward(int cash) => new() { Rewards = [Item(new ResourceContent(new Cash(cash)))] };
    private static CampaignCaseRewardConfig Case(int cash) => new() { Rewards = [Item(new ResourceContent(new Cash(cash)))] };

    /// <summary>
    /// Each chest reward costs 10 cash, whatever its level or chest.
    /// </summary>
    private static CampaignChestRewardConfig ChestReward(int level, ChestId chestId) =>
        new() { CampaignLevel = level, ChestId = chestId, Price = Price(10) };

    /// <summary>
    /// Derives both store ids from the short one: "titan" becomes "ios.titan" and "android.titan".
    /// The offer tests restore products by the android form.
    /// </summary>
    private static InAppPurchase Purchase(string id, InAppPurchaseType type) => new(new(id), type, 4.99, 0, "ios." + id, "android." + id);
    /// <summary>
    /// The id is the short one from InAppPurchaseSet, such as "coins", not a store id with its
    /// prefix.
    /// </summary>
    private static InAppPurchasePrice StorePrice(string purchaseId) => new(new(purchaseId));

    /// <summary>
    /// Uses one id for the offer and its content pack, so a pack of the same name must exist.
    /// Bargain is written out in full because it sells the Coins pack. An offer that isn't
    /// constant, such as Starter, can be bought only after it was activated.
    /// </summary>
    private static OfferConfig Offer(string id, IPrice price, bool isConstant = true) =>
        new() { Id = new(id), ContentPackId = new(id), Price = price, IsConstant = isConstant };

    /// <summary>
    /// Makes maxLevel + 1 entries, since level 0 is included. For Lynx with maxLevel 3 these are
    /// levels 0 to 3, priced 50, 100, 150 and 200, with baseHealth from 100 to 103.
    /// </summary>
    private static CharacterConfig Hero(CharacterId id, int maxLevel, bool isHidden = false) => new()
    {
        Id = id,
        BaseDamage = 10,
        IsHidden = isHidden,
        Levels = [.. Enumerable.Range(0, maxLevel + 1).Select(level =>
            new CharacterLevelConfig { Level = level, LevelUpPrice = Price(50 * (level + 1)), Stats = [new("baseHealth", 100 + level)] })],
    };

    /// <summary>
    /// Links point downwards: a skill lists those it opens, and one that nobody lists is a root.
    /// The level 0 price is paid to obtain the skill, so buying Kick takes 100 cash down to 70.
    /// Leaving out opens gives an empty list.
    /// </summary>
    private static SkillConfig Skill(SkillId id, CharacterId characterId, SkillId[]? opens = null, bool isHidden = false) => new()
    {
        Id = id,
        CharacterId = characterId,
        UnlockSkills = [.. opens ?? []],
        IsHidden = isHidden,
        Levels = [new() { Level = 0, LevelUpPrice = Price(30) }, new() { Level = 1, LevelUpPrice = Price(60) }],
    };

    /// <summary>
    /// DropAll hands out the full contents without a draw, which keeps test results exact.
    /// DropCountSet and DropRaritySet remain unset, so such a pack can't be drawn once DropAll is
    /// switched off.
    /// </summary>
    private static ContentPackConfig Pack(string id, params IContent[] contents) => new()
    {
        Id = new(id),
        DropAll = true,
        DropSet = [new() { Rarity = Rarity.Common, ContentDrop = [.. contents.Select(content => new ContentDropData(1, content))] }],
    };
}
