using System.Collections;
using Arena.Engine.Routines;

namespace Arena.Engine.Tests.Stories;

/// <summary>A sequence of three steps that can be stopped.</summary>
public class ComboStoryTests
{
    private readonly TestWorld _test = new();
    private readonly List<string> _blows = [];

    [Fact]
    public void A_combo_strikes_three_times()
    {
        var combo = _test.World.Routines.Start(Combo());
        _test.Step(30);
        Assert.Equal(["left", "right", "kick"], _blows);
        Assert.False(combo.IsRunning);
    }

    [Fact]
    public void A_hit_taken_breaks_it_off()
    {
        var combo = _test.World.Routines.Start(Combo());
        _test.Step(15);
        combo.Stop();
        _test.Step(30);
        Assert.Equal(["left", "right"], _blows);
    }

    private IEnumerator Combo()
    {
        yield return Strike("left", 0.2f);
        yield return Strike("right", 0.2f);
        yield return Strike("kick", 0);
    }

    private IEnumerator Strike(string blow, float recovery)
    {
        _blows.Add(blow);
        yield return Wait.Seconds(recovery);
    }
}
