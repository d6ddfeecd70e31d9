using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

// Plain settings. Some are read at every hit and every sound, so no answer here may cost more than a look.

public interface IGameFeaturesConfiguration
{
    bool IsCombatMessagesFeatureEnabled { get; }
    bool IsComboMeterFeatureEnabled { get; }
    bool IsVibrationEnabled { get; }
    bool IsSoundsEnabled { get; }
    bool IsAutoMoveToEnemyEnabled { get; }
    bool IsRouletteEnabled { get; }
    CampaignCashRewardMultiplierStatus CampaignCashMultiplierStatus { get; }
    bool IsFastStartEnabled { get; }
    bool IsPremiumSubscriptionEnabled { get; }
    bool IsFamilyPolicyEnabled { get; }
    bool IsInterstitialFallbackAdEnabled { get; }
    bool IsRewardedFallbackAdEnabled { get; }
}

public interface IGameSettingsConfiguration
{
    float SlowMotionDuration { get; }
    int ShowInterstitialsOnLevel { get; }
    bool ShowInterstitialsBeforeLevelCompletion { get; }
    float NextStageTriggerDistance { get; }
    int LoyalPassConversionLevel { get; }
}

public interface IRateUsConfiguration
{
    bool ShowOncePerSession { get; }
    bool DoNotBlockAds { get; }
    bool ShouldShowAfterLevel(int level);
}

public interface IRouletteConfiguration
{
    float Speed { get; }
}

public interface IAdConfiguration
{
    int InterstitialDelaySeconds { get; }
}

public interface IMediationAdConfiguration
{
    string SdkKey { get; }
    string InterstitialAdUnitId { get; }
    string InterstitialFallbackAdUnitId { get; }
    string RewardedAdUnitId { get; }
    string RewardedFallbackAdUnitId { get; }
    bool IsVerboseLogging { get; }
}

public interface IAttributionEventsConfiguration
{
    string AppToken { get; }
    string InAppPurchaseEventToken { get; }
    string LoyalPassEventToken { get; }
    string ControlGroupEventToken { get; }
    string ExperimentGroupAEventToken { get; }
    string ExperimentGroupBEventToken { get; }
}
