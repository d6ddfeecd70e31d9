/*
 * Tests small calculations that stand alone: points on a rectangle, values chosen by split points,
 * weighted draws and overlapping rings. Expected numbers are worked out by hand, and the random
 * tests use fixed seeds so that their results repeat. One test changes the culture of its thread
 * and has to put it back.
 */
using System.Globalization;
using Arena.Game.Foundation.Values;

namespace Arena.Game.Tests.Foundation;

public class ValuesTests
{
    /// <summary>
    /// Angles run clockwise from straight up. The half sizes are 100 and 50, and 45 degrees meets
    /// the corner, so x is scaled by the half width: 400 acts as 40, and tan 40° × 100 is 83.91.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 50)]
    [InlineData(45, 100, 50)]
    [InlineData(90, 100, 0)]
    [InlineData(180, 0, -50)]
    [InlineData(-90, -100, 0)]
    [InlineData(400, 83.91f, 50)]
    public void An_angle_meets_the_border_of_a_rectangle(float angle, float x, float y)
    {
        var point = Vector2Utility.GetPointOnRect(new(200, 100), angle);
        Assert.True(Vector2.Distance(new(x, y), point) < 0.01f, point.ToString());
    }

    [Fact]
    public void A_splitter_gives_each_range_its_value()
    {
        var colors = new ValuesSplitter<string> { Arr = [0.25f, 0.75f], Values = ["red", "green", "blue"] };
        float[] draws = [0, 0.25f, 0.26f, 0.75f, 0.76f, 1];
        // A split point belongs to the range below it: 0.25 is still red, 0.26 is green.
        Assert.Equal(["red", "red", "green", "green", "blue", "blue"], draws.Select(colors.GetValueOfChance));

        // Moving the second point below the first pulls the first down with it, which keeps the
        // points in order.
        colors.UpdatePointValue(1, 0.1f);
        Assert.Equal([0.1f, 0.1f], colors.Arr);
    }

    [Fact]
    public void Split_points_read_the_same_in_every_culture()
    {
        var before = CultureInfo.CurrentCulture;
        // German writes decimals with a comma, so parsing or printing by the current culture would
        // garble "0.25".
        CultureInfo.CurrentCulture = new("de-DE");
        try
        {
            // Values has to be set before SplitterValues: two points need three values, so setting
            // them adds a 0 to the list.
            var splitter = new ValuesSplitter<int> { Values = [7, 8], SplitterValues = "0.25:0.75" };
            Assert.Equal([0.25f, 0.75f], splitter.Arr);
            Assert.Equal([7, 8, 0], splitter.Values);
            Assert.Equal("0.25:0.75", splitter.SplitterValues);
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
    }

    [Fact]
    public void New_points_cut_the_last_range()
    {
        var splitter = new ValuesSplitter<int> { Arr = [0.4f], Values = [1, 2] };
        // The range from 0.4 to 1 is cut into three parts of 0.2, and the new ranges get the
        // default value 0.
        splitter.UpdateSize(3);
        Assert.Equal([0.4f, 0.6f, 0.8f], splitter.Arr.Select(point => MathF.Round(point, 3)));
        Assert.Equal([1, 2, 0, 0], splitter.Values);
    }

    [Fact]
    public void Chances_follow_the_weights()
    {
        var random = new RandomSource(3);
        var counts = new int[4];
        for (var i = 0; i < 4000; i++) counts[random.GetWeightedRandomIndex([0, 3, 0, 1])]++;
        Assert.Equal((0, 0), (counts[0], counts[2]));
        // Weight 3 out of 4 makes 3000 of 4000 draws, give or take 150.
        Assert.InRange(counts[1], 2850, 3150);
        Assert.Equal(0, random.GetWeightedRandomIndex([0, 0]));
    }

    /// <summary>
    /// The ring reaches from 5 to 10. Touching its inner edge counts, as 0 + 5 = 5 shows, but
    /// touching its outer edge does not, as 12 - 2 = 10 shows.
    /// </summary>
    [Theory]
    [InlineData(0, 3, false)]
    [InlineData(0, 5, true)]
    [InlineData(7, 0.1f, true)]
    [InlineData(12, 2, false)]
    [InlineData(12, 2.1f, true)]
    public void A_disc_reaches_a_ring(float distance, float outerRadius, bool isReached)
    {
        var ring = new Ring(Vector3.Zero, new(5, 10));
        var disc = new Ring(new(distance, 0, 0), new(0, outerRadius));
        Assert.Equal(isReached, CircleAreasUtility.HasIntersection(disc, ring));
        // The search may give up after its 1000 tries even where the areas meet, so a miss proves
        // nothing; a hit must mean an overlap.
        if (!new RandomSource(1).TryFindRandomPointInIntersectionOfRings(disc, ring, out var point, 1000)) return;
        Assert.True(isReached && CircleAreasUtility.IsPointInRingArea(disc, point));
    }
}
