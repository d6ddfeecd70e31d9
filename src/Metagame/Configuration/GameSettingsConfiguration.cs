namespace Arena.Common.Metagame.Configuration;

public sealed class GameSettingsConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IGameSettingsConfiguration
{
    public float SlowMotionDuration => Config.GameSettings.SlowMotionDuration;
    public int ShowInterstitialsOnLevel => Config.GameSettings.ShowInterstitialsOnLevel;
    public bool ShowInterstitialsBeforeLevelCompletion => Config.GameSettings.ShowInterstitialsBeforeLevelCompletion;
    public float NextStageTriggerDistance => Config.GameSettings.NextStageTriggerDistance;
    public int LoyalPassConversionLevel => Config.GameSettings.LoyalPassConversionLevel;
}
