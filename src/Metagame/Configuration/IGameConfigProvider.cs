using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public interface IGameConfigProvider
{
    /// <summary>The same object for the whole run.</summary>
    GameConfig Get();
}
