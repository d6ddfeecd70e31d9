/*
 * Checks the small counters kept in the game state: purchases, named statistics and finished
 * tutorials. Each provider is built directly over a TestGame, which serves as its storage.
 */
namespace Arena.Common.Metagame.Tests.Services;

public class StatsProvidersTests
{
    private readonly TestGame _game = TestGame.New();

    [Fact]
    public void Purchases_are_counted_and_never_fail()
    {
        var purchases = new InAppPurchaseStatsProvider(_game);
        purchases.MakePurchase(4.99);
        purchases.MakePurchase(4.99);
        Assert.Equal((2, 9.98), (purchases.GetCount(), purchases.GetTotalUSD()));

        // Made without New, this game has no state, and its Get would throw. The purchase is
        // dropped silently and the count reads 0.
        var beforeTheFirstGame = new InAppPurchaseStatsProvider(new TestGame());
        beforeTheFirstGame.MakePurchase(1);
        Assert.Equal(0, beforeTheFirstGame.GetCount());
    }

    [Fact]
    public void Counters_start_at_zero_and_tutorials_are_remembered_once()
    {
        var counters = new InternalStatsProvider(_game);
        counters.IncrementStatValue("Play");
        counters.IncrementStatValue("Play");
        // A name that was never incremented reads as 0.
        Assert.Equal((2, 0), (counters.GetStatValue("Play"), counters.GetStatValue("Shop")));

        var tutorial = new TutorialService(_game);
        tutorial.CompleteSequence("Intro");
        tutorial.CompleteSequence("Intro");
        Assert.Equal(["Intro"], tutorial.GetCompletedSequences());
    }
}
