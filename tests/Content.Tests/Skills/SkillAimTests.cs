using Arena.Content.Demonstrations;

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

    /// <summary>One that would miss must not start: its cooldown would be gone.</summary>
    [Theory]
    [InlineData("CometSparksFly")]
    [InlineData("CometScatteredRockets")]
    [InlineData("CometFlareForDrama")]
    [InlineData("VanguardPlanB")]
    [InlineData("JesterPartyPopper")]
    [InlineData("JesterLaughingGas")]
    public void No_shot_goes_past_who_stands_aside_or_behind(string id)
    {
        var skill = HeroList.Skills.First(known => $"{known}" == id);
        foreach (var place in (Vector2[])[new(5, 0), new(0, -5), new(-3, -4)])
        {
            var fight = new Fight(HeroList.OwnerOf(skill).Figure.Name, [skill.Id, .. skill.Demo.Needs.Select(need => need.Id)]);
            var enemy = fight.AddEnemy("Brute", place);
            var input = skill.DemoInputs[0];
            fight.Player.Hold(ScriptedButtons.KeyOf(input.Family));
            fight.Step(input.IsHold ? 18 : 2);
            fight.Player.ReleaseAll();
            fight.Step();
            if (!fight.Hero.CombatManager.ActiveSkills.HasActive) continue;
            for (var frame = 0; frame < 4 * Second && enemy.Health.Normalize >= 1; frame++) fight.Step();
            Assert.True(enemy.Health.Normalize < 1, $"{id} misses who stands at {place}");
        }
    }
}
