/*
 * Puts together the GameConfig with the settings that lie outside a fight. Create writes plain
 * switches, delays and ids in place and takes the larger sets from the classes that own them, such
 * as Offers, Chests, Campaign and HeroList. The parts refer to one another by id, so whatever a
 * setting names has to be in the matching set as well: the pack that Start builds is listed beside
 * those of the chests and offers.
 */
using static Arena.Content.Progress.Grants;

namespace Arena.Content.Progress;

/// <summary>All tuning of the game between the battles.</summary>
public static class ProgressConfig
{
    /// <summary>
    /// Names the pack both in StartGameContentPackId and in Start. The two have to agree, or the
    /// new game would ask for a pack that no set holds.
    /// </summary>
    private const string StartPack = "Start";

    /// <summary>
    /// HeroList.All feeds the characters, the skills and the default skins, so a hero added there
    /// gets all three, and his skin takes his own id. Purchases, offers and store packs come from
    /// one list in Offers, so each offer's id is found in all three sets. The unlock sequence is
    /// given the multiplier that the subscription also uses, so the two can't drift apart.
    /// </summary>
    public static GameConfig Create() => new()
    {
        Version = "1",
        GameSettings = new()
        {
            SlowMotionDuration = 0.75f,
            ShowInterstitialsOnLevel = 5,
            ShowBannerOnLevel = 5,
            NextStageTriggerDistance = 5,
            LoyalPassConversionLevel = 10,
        },
        GameFeatures = new()
        {
            IsCombatMessagesFeatureEnabled = true,
            IsComboMeterFeatureEnabled = true,
            IsVibrationEnabled = true,
            IsSoundsEnabled = true,
            IsAutoMoveToEnemyEnabled = true,
            IsRouletteEnabled = true,
            IsFastStartEnabled = true,
            IsPremiumSubscriptionEnabled = true,
            IsFamilyPolicyEnabled = true,
        },
        Ad = new()
        {
            InterstitialDelaySeconds = 120,
            MediationAd = new()
            {
                SdkKey = "local",
                InterstitialAdUnitId = "interstitial",
                InterstitialFallbackAdUnitId = "interstitial-fallback",
                RewardedAdUnitId = "rewarded",
                RewardedFallbackAdUnitId = "rewarded-fallback",
            },
        },
        AttributionEvents = new()
        {
            AppToken = "local",
            InAppPurchaseEventToken = "in_app_purchase",
            LoyalPassEventToken = "loyal_pass",
            ControlGroupEventToken = "control_group",
            ExperimentGroupAEventToken = "experiment_group_a",
            ExperimentGroupBEventToken = "experiment_group_b",
        },
        RateUs = new() { Levels = [6, 12, 24, 48] },
        Roulette = new() { Speed = 1 },
        StartGameContentPackId = new(StartPack),
        StarterPackOffer = Offers.StarterPack,
        Campaign = Campaign.Create(),
        DailyRewards = DailyRewardSets.Create(),
        PremiumSubscription = Offers.Subscription,
        InAppPurchaseSet = Offers.Purchases,
        CharacterSet = [.. HeroList.All.Select(hero => hero.Growth.ToCharacter(hero.Id))],
        ContentPackSet = [Start, .. Chests.Packs, .. Offers.Packs],
        ChestSet = Chests.All,
        WelcomeChestSet = Chests.Welcome,
        GoldenChestSet = Chests.ForTokens,
        OfferSet = Offers.Set,
        ShopProductSet = Offers.Shop,
        EnemySet = EnemyGrowth.Create(),
        SkillSet = [.. HeroList.All.SelectMany(hero => hero.SkillTree())],
        CharacterUnlockSequence = HeroUnlocks.UnlockSequence(Offers.PremiumMultiplier),
        PromoCharacterSet = Offers.PromotedHeroes,
        DefaultCharacterSkinSet =
            [.. HeroList.All.Select(hero => new DefaultCharacterSkinConfig { CharacterId = hero.Id, SkinId = new(hero.Id) })],
    };

    // The hero comes first: a skill is lost when its hero is not there.
    private static ContentPackConfig Start =>
        Pack(new(StartPack), Hero(LynxHero.Id, level: 1), Skill(ZipKick.Id), Coins(100));
}
