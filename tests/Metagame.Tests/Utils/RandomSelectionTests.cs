/*
 * Checks the seeded random service and the selection extensions built on it. The seed is fixed, so
 * even the statistical test gives the same result on every run.
 */
namespace Arena.Common.Metagame.Tests.Utils;

public class RandomSelectionTests
{
    private readonly DefaultRandomService _random = new(7);

    [Fact]
    public void The_seed_decides_the_sequence()
    {
        // Equal seeds match only while both sides make the same calls in the same order.
        var other = new DefaultRandomService(7);
        for (var i = 0; i < 20; i++) Assert.Equal(_random.Range(0, 1000), other.Range(0, 1000));
    }

    [Fact]
    public void Chances_are_certain_at_their_ends()
    {
        for (var i = 0; i < 500; i++)
        {
            Assert.False(_random.CheckChanceInPercents(0) || _random.CheckChance(0));
            Assert.True(_random.CheckChanceInPercents(100) && _random.CheckChance(1));
            Assert.InRange(_random.Range(-2.5, 4), -2.5, 4);
        }
    }

    [Fact]
    public void Weights_decide_how_often_an_element_comes()
    {
        // The weights add up to 4, so index 1 should come in 3 of 4 draws, about 3000 of 4000. The
        // range below allows 200 either way, and the zero weights must not come at all.
        int[] weights = [0, 3, 0, 1];
        var counts = new int[4];
        for (var i = 0; i < 4000; i++)
            counts[Enumerable.Range(0, 4).SelectWeightedRandom(item => weights[item], _random)]++;

        Assert.Equal(0, counts[0] + counts[2]);
        Assert.InRange(counts[1], 2800, 3200);
    }

    [Fact]
    public void A_draw_of_several_repeats_nothing_and_keeps_the_order_when_all_are_taken()
    {
        int[] items = [5, 6, 7, 8];
        Assert.Equal(3, items.SelectRandom(_random, 3).Distinct().Count());
        Assert.Equal(items, items.SelectRandom(_random, 4));
        Assert.Equal(3, items.SelectWeightedRandom(item => item, _random, 3).Distinct().Count());
        // The weights are 1, 0, 1, 0. Three are asked for but only 5 and 7 can be drawn, so the
        // result is shorter and doesn't fail.
        Assert.Equal([5, 7], items.SelectWeightedRandom(item => item % 2, _random, 3));
        // Sorting the shuffled items gives the source back, so nothing was lost or doubled.
        Assert.Equal(items, items.Shuffle(_random).Order());
    }

    [Fact]
    public void Nothing_to_choose_from()
    {
        // A plain choice from an empty array gives null, whereas the weighted one throws, as it
        // does when all weights are 0.
        Assert.Null(Array.Empty<string>().SelectRandom(_random));
        AssertFails("The collection is empty", []);
        AssertFails("The total weight of items is 0", [0, 0]);
    }

    private void AssertFails(string message, int[] weights) =>
        Assert.Equal(message, Assert.Throws<InvalidOperationException>(
            () => weights.SelectWeightedRandom(weight => weight, _random)).Message);
}
