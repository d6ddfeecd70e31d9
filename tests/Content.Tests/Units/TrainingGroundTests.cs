using Arena.Game.Levels.Stage;

namespace Arena.Content.Tests.Units;

public class TrainingGroundTests
{
    [Fact]
    public void A_crate_breaks_when_it_is_hit()
    {
        var stage = new UnitFixture();
        var crates = new List<BreakableObject>();
        stage.World.Objects.FindAll(crates);
        crates[0].TakeHit(new());
        stage.Step(2);
        Assert.False(crates[0].IsAlive());
        Assert.Empty(stage.Log.Errors);
    }
}
