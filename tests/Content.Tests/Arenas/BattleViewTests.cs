using Arena.Engine.Scenery;
using Arena.Game.Cameras;

namespace Arena.Content.Tests.Arenas;

public class BattleViewTests
{
    [Fact]
    public void With_his_back_to_the_border_the_hero_is_not_seen_from_inside_the_hall_s_wall()
    {
        var battle = new PlayedBattle(level: 8, seed: 1);
        battle.Game.Container.Resolve<ICameraManager>().PlayerCamera.AxisRotations = new(0, 0.5f);
        battle.Hero!.Body.Transform.Position = new(3, 0, 0.5f - ArenaScenery.HalfWidth);

        battle.World.Loop.StepFrames(90);

        var beyondBorder = -battle.World.Drawing.MainCamera!.Transform.Position.Z - ArenaScenery.HalfWidth;
        Assert.InRange(beyondBorder, 3, ArenaScenery.BeltWidth);
    }
}
