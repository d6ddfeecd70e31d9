using Arena.Common.Metagame.Configuration.Assets;
using Arena.Common.Metagame.Utils;

namespace Arena.Game.Progress;

public interface IGameConfigVersionProvider
{
    string GetVersion();
}

/// <summary>
/// The configuration of this run: the authored one with the remote patch applied. It is made once, so a call before the fetch
/// loses the patch for the whole run.
/// </summary>
public sealed class GameConfigProvider(IConfigProviderService configProviderService, IGameConfigModifier gameConfigModifier)
    : IGameConfigProvider, IGameConfigVersionProvider
{
    private readonly IConfigProviderService _configProviderService = AssertUtils.NotNull(configProviderService);
    private readonly IGameConfigModifier _gameConfigModifier = AssertUtils.NotNull(gameConfigModifier);
    private GameConfig? _gameConfig;

    public GameConfig Get() => _gameConfig ??= _gameConfigModifier.Modify(_configProviderService.Get<GameConfig>());
    public string GetVersion() => Get().Version;
}
