using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

/// <summary>Answers one kind of question about the configuration and keeps nothing of it.</summary>
public abstract class ConfigurationFacade(IGameConfigProvider gameConfigProvider)
{
    private readonly IGameConfigProvider _gameConfigProvider = AssertUtils.NotNull(gameConfigProvider);

    protected GameConfig Config => _gameConfigProvider.Get();
}
