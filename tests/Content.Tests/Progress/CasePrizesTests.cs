using Arena.Common.Metagame.Services;
using Arena.Content.Levels;
using Arena.Game.Tests.Progress;

namespace Arena.Content.Tests.Progress;

public class CasePrizesTests
{
    /// <summary>The campaign's own levels, before it begins to repeat itself.</summary>
    private const int Levels = 60;

    /// <summary>Parts of what a level pays. All prices are made with these in mind.</summary>
    private const float FreeShare = 0.3f, WholeShare = 2.5f;

    /// <summary>One more level moves the later free cases to others, which pay more or less.</summary>
    private const float FreeTolerance = 0.04f;

    [Fact]
    public void Cases_pay_what_the_prices_count_on_in_an_order_that_nobody_foresees()
    {
        var rows = Play();
        var pay = rows.Sum(row => row.Pay);
        Assert.Equal(FreeShare, rows.Sum(row => row.Cases[0]) / pay, FreeTolerance);
        Assert.Equal(WholeShare, rows.Sum(row => row.Cases.Sum()) / pay, 0.01f);

        // By how many others the free case is beaten.
        var ranks = rows.ConvertAll(row => row.Cases.Count(prize => prize > row.Cases[0]));
        Assert.Equal([0, 1, 2, 3, 4], ranks.Distinct().Order());
        Assert.All(Enumerable.Range(1, 12), period => Assert.NotEqual(ranks.Skip(period), ranks.SkipLast(period)));

        // Whoever quits before he opens one finds the same when he is back.
        Assert.Equal(rows.Select(row => row.Cases), Play().Select(row => row.Cases));
    }

    private static List<(float Pay, List<int> Cases)> Play()
    {
        var meta = TestMeta.Open(config: ProgressConfig.Create());
        var rows = new List<(float, List<int>)>();
        for (var level = 1; level <= Levels; level++)
        {
            meta.IsBoss = LevelOrder.HasBoss(level);
            meta.Get<ICampaignService>().CompleteLevel();
            var progress = meta.Get<ICampaignProgressProvider>().Get();
            if (progress.LastMetaGameType == MetaGameType.Cases)
                rows.Add((progress.GetLastRegularResourceReward<Cash>().Amount, [.. progress.LastCaseReward.Select(AmountOf)]));
        }

        return rows;
    }

    private static int AmountOf(ContentItem item) => ((ResourceContent)item.Content).Resource.Amount;
}
