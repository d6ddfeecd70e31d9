namespace Arena.Common.Metagame.State;

/// <summary>
/// Everything the game remembers about a player, saved and loaded as a whole. The records hold data only;
/// the entities over them hold the rules. The order of the members is their order in the saved text.
/// </summary>
public sealed class GameState
{
    public string? DeviceId { get; set; }
    public ApplicationStoreName ApplicationStore { get; set; }

    /// <summary>The version of the application that last started with this state.</summary>
    public string? ClientVersion { get; set; }

    public string? ABTestGroup { get; set; }
    public bool IsWelcomeChestShown { get; set; }
    public bool IsNoAdsPurchased { get; set; }
    public bool IsFamilyPolicyAgreed { get; set; }
    public InventoryState Inventory { get; set; } = new();
    public PlayerState Player { get; set; } = new();
    public CampaignProgressState CampaignProgress { get; set; } = new();
    public CharacterSetState CharacterSet { get; set; } = new();
    public OfferSetState OfferSet { get; set; } = new();
    public NotConsumedContentState NotConsumedContent { get; set; } = new();
    public InAppPurchaseStatsState InAppPurchaseStats { get; set; } = new();
    public CampaignStatsState CampaignStats { get; set; } = new();
    public TutorialProgressState TutorialProgress { get; set; } = new();
    public DailyRewardsState DailyRewards { get; set; } = new();
    public InternalStatsState InternalStats { get; set; } = new();

    /// <summary>Read only when a game older than 0.3.0 is brought up to date.</summary>
    public StarterPackOfferState StarterPackOffer { get; set; } = new();

    public CharacterUnlockState CharacterUnlock { get; set; } = new();
    public PremiumSubscriptionState PremiumSubscription { get; set; } = new();
}

public sealed class PlayerState
{
    public string? Nickname { get; set; }
    public string? Country { get; set; }
}
