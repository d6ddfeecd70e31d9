using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public sealed class AdConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IAdConfiguration
{
    public int InterstitialDelaySeconds => Config.Ad.InterstitialDelaySeconds;
}

public sealed class MediationAdConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IMediationAdConfiguration
{
    private MediationAdConfig Mediation => Config.Ad.MediationAd;

    public string SdkKey => Mediation.SdkKey;
    public string InterstitialAdUnitId => Mediation.InterstitialAdUnitId;
    public string InterstitialFallbackAdUnitId => Mediation.InterstitialFallbackAdUnitId;
    public string RewardedAdUnitId => Mediation.RewardedAdUnitId;
    public string RewardedFallbackAdUnitId => Mediation.RewardedFallbackAdUnitId;
    public bool IsVerboseLogging => Mediation.IsVerboseLogging;
}

public sealed class AttributionEventsConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IAttributionEventsConfiguration
{
    private AttributionEventsConfig Events => Config.AttributionEvents;

    public string AppToken => Events.AppToken;
    public string InAppPurchaseEventToken => Events.InAppPurchaseEventToken;
    public string LoyalPassEventToken => Events.LoyalPassEventToken;
    public string ControlGroupEventToken => Events.ControlGroupEventToken;
    public string ExperimentGroupAEventToken => Events.ExperimentGroupAEventToken;
    public string ExperimentGroupBEventToken => Events.ExperimentGroupBEventToken;
}
