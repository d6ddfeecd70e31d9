namespace Arena.Engine.Desktop.Tests.Window;

public class FrameBudgetTests
{
    private FrameBudget _budget = new(hasGraphicsCard: false);

    [Fact]
    public void Details_go_when_frames_stay_slow_and_come_back_only_when_there_is_ample_time()
    {
        Play(milliseconds: 8);
        Assert.True(_budget.IsKept);
        Play(milliseconds: 14);
        Assert.False(_budget.IsKept);
        Play(milliseconds: 9);
        Assert.False(_budget.IsKept);
        Play(milliseconds: 5);
        Assert.True(_budget.IsKept);
    }

    [Fact]
    public void A_level_that_loads_costs_no_details()
    {
        for (var i = 0; i < 30; i++) _budget.Add(TimeSpan.FromSeconds(1));
        Play(milliseconds: 8);
        Assert.True(_budget.IsKept);
    }

    [Fact]
    public void A_graphics_card_that_waits_for_the_screen_costs_no_details()
    {
        _budget = new(hasGraphicsCard: true);
        Play(milliseconds: 16.6);
        Assert.True(_budget.IsKept);
    }

    /// <summary>Long enough for a verdict.</summary>
    private void Play(double milliseconds)
    {
        for (var i = 0; i < 360; i++) _budget.Add(TimeSpan.FromMilliseconds(milliseconds));
    }
}
