using static Arena.Content.Progress.Grants;

namespace Arena.Content.Progress;

/// <summary>Everything on sale in the application store. An offer that sells a hero has its header under its id.</summary>
internal static class Offers
{
    public const float PremiumMultiplier = 2;

    private static readonly StoreOffer
        // Nobody ever sees an advertisement between fights, so there is none to sell off.
        Starter = new("Offer.Starter", 2.99, Skill(Catastrophe.Id), Coins(5000)) { IsConstant = false, Discount = 0.5 },
        // Everybody has what the subscription promises, so the cash alone has to be worth the money: more than the shop gives. It comes
        // once, and the test store never renews anything; the popup says so.
        Premium = new("Offer.Premium", 4.99, Coins(9000)) { Type = InAppPurchaseType.Subscription },
        Vanguard = Join(VanguardHero.Definition, 3.99, NotToday.Id,
            PardonMe.Id, LastStand.Id),
        Titan = Join(TitanHero.Definition, 4.99, GroundRules.Id, RushHour.Id, DemolitionDay.Id),
        Comet = Join(CometHero.Definition, 5.99, SoftLanding.Id, SparksFly.Id, Supernova.Id);

    private static readonly StoreOffer[] Cash =
    [
        Money("Offer.Pocketful", 0.99, 1000),
        Money("Offer.Bagful", 2.99, 3500),
        Money("Offer.Suitcase", 4.99, 7000),
        Money("Offer.Safe", 9.99, 16000),
        Money("Offer.GetawayVan", 19.99, 40000),
    ];

    // Skills of the first hero only: he is sure to be there, and a skill without its hero would be lost. The cash makes sure that nobody
    // who learnt the skill in the meantime pays for nothing.
    private static readonly (int Level, StoreOffer Offer)[] OneTime =
    [
        (10, new("Offer.Chandelier", 0.99, Skill(Chandelier.Id), Coins(1000)) { Discount = 0.5 }),
        (18, new("Offer.ReturnToSender", 1.99, Skill(ReturnToSender.Id), Coins(2500)) { Discount = 0.5 }),
        (31, new("Offer.NineLives", 2.99, Skill(NineLives.Id), Coins(4000)) { Discount = 0.5 }),
    ];

    // Each hero once, so that nobody is asked to buy him again, and before his first parts, which would be worth nothing then.
    private static readonly (int Level, StoreOffer Offer, bool IsMystery)[] Promotions =
        [(7, Vanguard, false), (12, Titan, true), (25, Comet, true)];

    public static OfferSetConfig Set => [.. All.Select(offer => offer.ToOffer())];
    public static InAppPurchaseSetConfig Purchases => [.. All.Select(offer => offer.ToPurchase())];
    public static IEnumerable<ContentPackConfig> Packs => All.Select(offer => offer.ToPack());
    public static StarterPackOfferConfig StarterPack =>
        new() { AvailableDurationHours = 24, AvailableOnLevel = 4, Offer = new(Starter.Id) };

    public static ShopProductSetConfig Shop =>
        [.. Cash.Select(offer =>
            new ShopProductConfig { OfferId = new(offer.Id), IconId = new(offer.Id), ContentPreviewId = new("Cash") })];

    public static PremiumSubscriptionConfig Subscription => new()
    {
        PurchaseId = new(Premium.Id),
        DailyReward = Item(Coins(300)),
        CharacterPartsMultiplier = PremiumMultiplier,
    };

    public static OneTimeOfferSetConfig OneTimeOffers =>
        [.. OneTime.Select(entry => new OneTimeOfferConfig { CampaignLevel = entry.Level, OfferId = new(entry.Offer.Id) })];

    public static PromoCharacterSetConfig PromotedHeroes =>
    [
        .. Promotions.Select(entry => new PromoCharacterConfig
        {
            CampaignLevel = entry.Level,
            OfferId = new(entry.Offer.Id),
            IsCharacterHidden = entry.IsMystery,
        }),
    ];

    private static IEnumerable<StoreOffer> All =>
        [Starter, Premium, Vanguard, Titan, Comet, .. Cash, .. OneTime.Select(entry => entry.Offer)];

    // Rewards make a hero stronger only once he would have joined anyway, so he comes as strong as the others will be by then.
    private static StoreOffer Join(HeroDefinition hero, double price, params SkillId[] skills) =>
        new(hero.OfferId, price, [Hero(hero.Id, HeroGrowth.LevelAt(hero.Growth.PartsUntil)), .. skills.Select(Skill)]) { Discount = 0.5 };

    private static StoreOffer Money(string id, double price, int amount) =>
        new(id, price, Coins(amount)) { Type = InAppPurchaseType.Consumable };
}
