/*
 * Gathers the parameters that Analytics adds to its cloud events, and gives it the current level
 * and the characters. Nothing is cached here: the level, the total paid and the connection are
 * read again for each event, so they describe the moment of sending.
 */
using System.Globalization;
using Arena.Game.Progress;

namespace Arena.Game.Services.Reporting;

/// <summary>Describes the player and the session for every event.</summary>
public interface IAnalyticProvider
{
    /// <summary>0 without a saved game.</summary>
    int CurrentLevelNumber { get; }

    ICharactersProvider? CharactersProvider { get; }

    Dictionary<string, object?> GetDefaultStatistic();
}

public sealed class ArenaAnalyticProvider(
    IInAppPurchaseStatsProvider purchaseStats,
    ICharactersProvider charactersProvider,
    IGameConfigVersionProvider configVersion,
    IGameStateStorage gameStateStorage,
    SessionCounter sessions,
    IReachability reachability) : IAnalyticProvider
{
    public ICharactersProvider CharactersProvider => charactersProvider;

    public int CurrentLevelNumber
    {
        get
        {
            // GetDefaultStatistic reads this property too, so an exception here would cost an
            // event all its defaults and not just the level.
            try
            {
                return gameStateStorage.IsStateExists() ? gameStateStorage.Get().CampaignProgress.CurrentLevel : 0;
            }
            catch (Exception)
            {
                // The first events come before the save is opened. GameOpener reports an unreadable one.
                return 0;
            }
        }
    }

    /// <summary>
    /// The total is formatted with the invariant culture, so 4.5 is sent as "4.50" on a computer
    /// that writes decimal commas too.
    /// </summary>
    public Dictionary<string, object?> GetDefaultStatistic() => new()
    {
        ["session_count"] = (long)sessions.Count,
        ["session_isFirst"] = sessions.IsFirst,
        ["config_version"] = configVersion.GetVersion(),
        ["CurrentLevel"] = CurrentLevelNumber,
        ["TotalPaid"] = purchaseStats.GetTotalUSD().ToString("0.00", CultureInfo.InvariantCulture),
        ["Online"] = reachability.IsReachable,
    };
}
