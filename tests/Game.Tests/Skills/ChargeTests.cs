/*
 * Checks which contacts with a wall end a hero's charge. An enemy 15 ahead gives him a reason to
 * run; the test then builds a wall, reports the contact by hand and reads from the last animation
 * trigger whether he stopped.
 */
using Arena.Game.Skills.Heroes.Melee;

namespace Arena.Game.Tests.Skills;

public class ChargeTests
{
    /// <summary>Places of the wall's middle and lengths of its sides. The hero runs north from the middle of the world.</summary>
    [Theory]
    [InlineData("straight ahead", 0, 1, 20, true)]
    [InlineData("ahead, with its middle far aside", 9, 1, 20, true)]
    [InlineData("beside him, with its middle far ahead", 1, 9, 1, false)]
    [InlineData("behind him", 0, -1, 20, false)]
    public void Only_a_wall_that_he_runs_into_ends_a_charge(string where, float x, float z, float width, bool isEnd)
    {
        var stage = new SkillStage();
        var (hero, enemy) = (stage.Add(UnitType.Player), stage.Add(UnitType.Enemy, new(0, 0, 15)));
        hero.FakeCombat.Enemies.Add(enemy);
        var charge = stage.Give(hero, new RageRunSkillModel
        {
            Key = "charge",
            SearchConfig = SkillStage.Around(20),
            MaxRunDuration = 9,
            RunAfterHitDuration = 0,
            RunAnimation = new("run"),
            TurnAnimation = new("stop"),
        });
        var world = stage.Arena.World;
        var wall = new SceneObject(world, where) { Layer = world.Layers[ArenaLayers.Stage] };
        wall.Transform.Position = new(x, 0, z);
        // A wall 20 wide at x 9 reaches from -1 to 19 and so crosses his path. One only 1 wide is
        // 20 deep: at x 1 and z 9 it runs along his side.
        wall.Add(new BoxCollider { Size = new(width, 4, width > 1 ? 1 : 20), Center = new(0, 2, 0) });
        wall.SetActive(true);

        hero.FakeAnimator.Duration = 0.2f;
        charge.Use();
        stage.Arena.Step(22);
        Assert.Equal("run", hero.FakeAnimator.Triggers[^1].ParameterName);
        // He has already run for some frames, and the wall's place is meant as seen from the
        // origin.
        hero.Body.Transform.Position = Vector3.Zero;
        ((FakeBody)hero.Body).BeginContact(wall);
        stage.Arena.Step(5);

        Assert.Equal(isEnd ? "stop" : "run", hero.FakeAnimator.Triggers[^1].ParameterName);
    }
}
