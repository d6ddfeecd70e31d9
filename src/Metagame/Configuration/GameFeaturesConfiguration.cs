using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public sealed class GameFeaturesConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IGameFeaturesConfiguration
{
    private GameFeaturesConfig Features => Config.GameFeatures;

    public bool IsCombatMessagesFeatureEnabled => Features.IsCombatMessagesFeatureEnabled;
    public bool IsComboMeterFeatureEnabled => Features.IsComboMeterFeatureEnabled;
    public bool IsVibrationEnabled => Features.IsVibrationEnabled;
    public bool IsSoundsEnabled => Features.IsSoundsEnabled;
    public bool IsAutoMoveToEnemyEnabled => Features.IsAutoMoveToEnemyEnabled;
    public bool IsRouletteEnabled => Features.IsRouletteEnabled;
    public CampaignCashRewardMultiplierStatus CampaignCashMultiplierStatus => Features.CampaignCashMultiplierStatus;
    public bool IsFastStartEnabled => Features.IsFastStartEnabled;
    public bool IsPremiumSubscriptionEnabled => Features.IsPremiumSubscriptionEnabled;
    public bool IsFamilyPolicyEnabled => Features.IsFamilyPolicyEnabled;
    public bool IsInterstitialFallbackAdEnabled => Features.IsInterstitialFallbackAdEnabled;
    public bool IsRewardedFallbackAdEnabled => Features.IsRewardedFallbackAdEnabled;
}
