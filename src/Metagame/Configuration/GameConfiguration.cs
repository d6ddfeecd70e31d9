namespace Arena.Common.Metagame.Configuration;

public sealed class GameConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IGameConfiguration
{
    public ContentPackId GetInitialContentPack() => Config.StartGameContentPackId;
}
