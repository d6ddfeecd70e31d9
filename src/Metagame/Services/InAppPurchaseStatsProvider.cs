/*
 * Counts store purchases and sums their dollar prices in the saved game. Reads go through Read and
 * writes through MakePurchase; both swallow exceptions, so a caller can't tell a real zero from a
 * failed read.
 */
namespace Arena.Common.Metagame.Services;

public sealed class InAppPurchaseStatsProvider(IGameStateStorage gameStateStorage) : IInAppPurchaseStatsProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);

    public int GetCount() => Read(stats => stats.Count);
    public double GetTotalUSD() => Read(stats => stats.TotalUSD);

    public void MakePurchase(double purchasePriceUSD)
    {
        try
        {
            // Both figures change inside one Change call, so they stay in step: from zero,
            // purchases at 4.99 and 9.99 give a count of 2 and a total of about 14.98.
            _gameStateStorage.Change(game =>
            {
                game.State.InAppPurchaseStats.Count++;
                game.State.InAppPurchaseStats.TotalUSD += purchasePriceUSD;
            });
        }
        catch (Exception)
        {
            // The purchase itself goes on.
        }
    }

    /// <summary>
    /// The struct constraint makes the fallback a plain zero and never null.
    /// </summary>
    private T Read<T>(Func<InAppPurchaseStatsState, T> read) where T : struct
    {
        try
        {
            return read(_gameStateStorage.Get().InAppPurchaseStats);
        }
        catch (Exception)
        {
            // Asked for with the very first event, when there may be no game yet.
            return default;
        }
    }
}
