namespace Arena.Content.Tests.Skills;

/// <summary>Skills reach whom the player means, wherever he stands. Places are metres to the hero's right and ahead of him.</summary>
public class SkillAimTests
{
    private const int Second = 60;

    [Theory]
    [InlineData(0, 2.8f, Key.W, true)]
    [InlineData(0, 2.8f, Key.D, false)]
    [InlineData(2.8f, 0, Key.D, true)]
    [InlineData(2.8f, 0, Key.A, false)]
    [InlineData(0, -2, Key.S, true)]
    [InlineData(0, -2, Key.W, false)]
    public void A_dodge_trips_whoever_stands_in_its_way_when_it_gets_there(float right, float ahead, Key stick, bool isTripped)
    {
        var fight = new Fight("Jester", BananaPeel.Id);
        var enemy = fight.AddEnemy("Thug", new(right, ahead));
        var start = enemy.Body.Position;
        fight.Player.Hold(stick);
        fight.Press(Key.Space);
        for (var frame = 0; frame < Second && enemy.Health.Normalize >= 1; frame++) fight.Step();

        Assert.Equal(isTripped, enemy.Health.Normalize < 1);
        if (isTripped) Assert.InRange(Vector3.Distance(fight.Hero.Body.Position, start), 0, 1.3f);
    }
}
