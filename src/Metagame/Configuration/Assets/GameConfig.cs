namespace Arena.Common.Metagame.Configuration.Assets;

/// <summary>
/// All tuning of the meta-game. Remote changes name its members, so their names are part of an exchange format.
/// Nothing writes to it once the game runs.
/// </summary>
public sealed class GameConfig : ConfigurationAsset
{
    /// <summary>Reported with every analytics event.</summary>
    public string Version { get; set; } = "";

    public GameSettingsConfig GameSettings { get; set; } = new();
    public GameFeaturesConfig GameFeatures { get; set; } = new();
    public AdConfig Ad { get; set; } = new();
    public RateUsConfig RateUs { get; set; } = new();
    public AttributionEventsConfig AttributionEvents { get; set; } = new();
    public RouletteConfig Roulette { get; set; } = new();

    /// <summary>What a new game starts with.</summary>
    public ContentPackId StartGameContentPackId { get; set; } = new(null);

    public StarterPackOfferConfig StarterPackOffer { get; set; } = new();
    public CampaignConfig Campaign { get; set; } = new();
    public DailyRewardsConfig DailyRewards { get; set; } = new();
    public PremiumSubscriptionConfig PremiumSubscription { get; set; } = new();
    public InAppPurchaseSetConfig InAppPurchaseSet { get; set; } = [];
    public CharacterSetConfig CharacterSet { get; set; } = [];
    public ContentPackSetConfig ContentPackSet { get; set; } = [];
    public ChestSetConfig ChestSet { get; set; } = [];
    public WelcomeChestSetConfig WelcomeChestSet { get; set; } = [];
    public GoldenChestSetConfig GoldenChestSet { get; set; } = [];
    public OfferSetConfig OfferSet { get; set; } = [];
    public ShopProductSetConfig ShopProductSet { get; set; } = [];
    public EnemySetConfig EnemySet { get; set; } = [];
    public SkillSetConfig SkillSet { get; set; } = [];
    public CharacterUnlockSequenceConfig CharacterUnlockSequence { get; set; } = new();
    public PromoCharacterSetConfig PromoCharacterSet { get; set; } = [];
    public DefaultCharacterSkinSetConfig DefaultCharacterSkinSet { get; set; } = [];
}
