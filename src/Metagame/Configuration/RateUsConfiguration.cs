namespace Arena.Common.Metagame.Configuration;

public sealed class RateUsConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IRateUsConfiguration
{
    public bool ShowOncePerSession => Config.RateUs.ShowOncePerSession;
    public bool DoNotBlockAds => Config.RateUs.DoNotBlockAds;
    public bool ShouldShowAfterLevel(int level) => Config.RateUs.Levels.Contains(level);
}
