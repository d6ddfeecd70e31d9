using Arena.Common.Metagame.Services;
using Arena.Game.App.States;

namespace Arena.Content.Tests.Flow;

/// <summary>The bench plays hundreds of such games.</summary>
public class MonkeyTests
{
    [Fact]
    public void A_monkey_breaks_nothing() => Assert.Empty(new MonkeyGame(seed: 2).Play());

    [Fact]
    public void The_ledger_notices_a_second_grant()
    {
        var (flow, complaints) = (new FlowFixture(level: 2).SkipTo<GamePreparedState>(), new List<string>());
        var ledger = new Ledger(complaints.Add);
        ledger.Watch(flow.Game);
        ledger.Check();
        ledger.AllowGain();
        foreach (var expected in (int[])[0, 1])
        {
            flow.Get<IInventoryService>().AddCash(new(50));
            ledger.Check();
            Assert.Equal(expected, complaints.Count);
        }
    }
}
