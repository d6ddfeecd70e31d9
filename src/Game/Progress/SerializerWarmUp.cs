using Arena.Common.Metagame.Configuration.Assets;
using Arena.Common.Metagame.State;

namespace Arena.Game.Progress;

/// <summary>
/// The first reading of configuration and saved game takes some 300 ms, most of it compiling. That happens here, in the background,
/// while the program starts. When the game needs them a moment later, they are quick.
/// </summary>
public sealed class SerializerWarmUp(IDataSerializer serializer, IConfigProviderService configProviderService) : IInitializable
{
    public void Initialize()
    {
        var config = configProviderService.Get<GameConfig>();
        Task.Run(() =>
        {
            serializer.Deserialize<GameConfig>(serializer.Serialize(config));
            serializer.Deserialize<GameState>(serializer.Serialize(new GameState()));
        });
    }
}
