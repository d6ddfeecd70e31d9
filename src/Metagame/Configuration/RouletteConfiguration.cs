namespace Arena.Common.Metagame.Configuration;

public sealed class RouletteConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IRouletteConfiguration
{
    public float Speed => Config.Roulette.Speed;
}
