/*
 * Contract for asking whether a game exists, starting one from the values in CreateGameData, and
 * reading it back; the text values in that data may be null.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public interface IGameService
{
    bool IsGameCreated();

    /// <summary>Starts over: a game that exists is replaced.</summary>
    Game CreateGame(CreateGameData data);

    Game Get();
}

public sealed class CreateGameData
{
    public string? Nickname { get; set; }
    public string? DeviceId { get; set; }
    public string? ABTestGroup { get; set; }
    public string? Country { get; set; }
    public ApplicationStoreName ApplicationStore { get; set; }
    public string? ClientVersion { get; set; }
}
