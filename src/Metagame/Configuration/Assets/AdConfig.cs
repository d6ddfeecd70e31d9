namespace Arena.Common.Metagame.Configuration.Assets;

public sealed class AdConfig
{
    /// <summary>The least time between an advertisement and the next interstitial.</summary>
    public int InterstitialDelaySeconds { get; set; }

    public MediationAdConfig MediationAd { get; set; } = new();
}

/// <summary>What the advertisement mediation issued for the application.</summary>
public sealed class MediationAdConfig
{
    public string SdkKey { get; set; } = "";
    public string InterstitialAdUnitId { get; set; } = "";
    public string InterstitialFallbackAdUnitId { get; set; } = "";
    public string RewardedAdUnitId { get; set; } = "";
    public string RewardedFallbackAdUnitId { get; set; } = "";
    public bool IsVerboseLogging { get; set; }
}

/// <summary>What the attribution service issued for the application.</summary>
public sealed class AttributionEventsConfig : ConfigurationAsset
{
    public string AppToken { get; set; } = "";
    public string InAppPurchaseEventToken { get; set; } = "";
    public string LoyalPassEventToken { get; set; } = "";
    public string ControlGroupEventToken { get; set; } = "";
    public string ExperimentGroupAEventToken { get; set; } = "";
    public string ExperimentGroupBEventToken { get; set; } = "";
}
