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

public sealed class GameSettingsConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IGameSettingsConfiguration
{
    public float SlowMotionDuration => Config.GameSettings.SlowMotionDuration;
    public int ShowInterstitialsOnLevel => Config.GameSettings.ShowInterstitialsOnLevel;
    public bool ShowInterstitialsBeforeLevelCompletion => Config.GameSettings.ShowInterstitialsBeforeLevelCompletion;
    public float NextStageTriggerDistance => Config.GameSettings.NextStageTriggerDistance;
    public int LoyalPassConversionLevel => Config.GameSettings.LoyalPassConversionLevel;
}

public sealed class RateUsConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IRateUsConfiguration
{
    public bool ShowOncePerSession => Config.RateUs.ShowOncePerSession;
    public bool DoNotBlockAds => Config.RateUs.DoNotBlockAds;
    public bool ShouldShowAfterLevel(int level) => Config.RateUs.Levels.Contains(level);
}

public sealed class RouletteConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IRouletteConfiguration
{
    public float Speed => Config.Roulette.Speed;
}
