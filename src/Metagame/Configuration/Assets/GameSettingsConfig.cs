namespace Arena.Common.Metagame.Configuration.Assets;

public sealed class GameSettingsConfig
{
    /// <summary>In seconds, for hits that name no duration of their own.</summary>
    public float SlowMotionDuration { get; set; }

    public int ShowInterstitialsOnLevel { get; set; }

    /// <summary>Changes nothing: there are no banners.</summary>
    public int ShowBannerOnLevel { get; set; }

    /// <summary>Before the reward screens instead of after them.</summary>
    public bool ShowInterstitialsBeforeLevelCompletion { get; set; }

    /// <summary>Changes nothing.</summary>
    public float NextStageTriggerDistance { get; set; }

    public int LoyalPassConversionLevel { get; set; }
}

public sealed class GameFeaturesConfig
{
    public bool IsCombatMessagesFeatureEnabled { get; set; }
    public bool IsComboMeterFeatureEnabled { get; set; }
    public bool IsVibrationEnabled { get; set; }
    public bool IsSoundsEnabled { get; set; }

    /// <summary>Skills scripted as graphs run to their target by themselves.</summary>
    public bool IsAutoMoveToEnemyEnabled { get; set; }

    public bool IsRouletteEnabled { get; set; }
    public CampaignCashRewardMultiplierStatus CampaignCashMultiplierStatus { get; set; }

    /// <summary>The very first level starts without a stop in the lobby.</summary>
    public bool IsFastStartEnabled { get; set; }

    public bool IsPremiumSubscriptionEnabled { get; set; }
    public bool IsFamilyPolicyEnabled { get; set; }
    public bool IsInterstitialFallbackAdEnabled { get; set; }
    public bool IsRewardedFallbackAdEnabled { get; set; }
}

public sealed class RateUsConfig
{
    /// <summary>Once per run of the game; otherwise once a day.</summary>
    public bool ShowOncePerSession { get; set; }

    public bool DoNotBlockAds { get; set; }
    public List<int> Levels { get; set; } = [];
}

public sealed class RouletteConfig
{
    public float Speed { get; set; }
}
