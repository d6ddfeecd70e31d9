/*
 * Plays real battles frame by frame and checks which camera is live and where it stands. The
 * finisher test follows the camera manager through its states, with a pause in between and either
 * a return to the fight or a detour through the lobby.
 */
using Arena.Engine.Cameras;
using Arena.Engine.Scenery;
using Arena.Game.Cameras;
using Arena.Game.UI.Binding.Windows;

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

        // The hero stands at the border of negative Z, so the sign is turned: a camera 4 metres
        // past that border gives 4.
        var beyondBorder = -battle.World.Drawing.MainCamera!.Transform.Position.Z - ArenaScenery.HalfWidth;
        Assert.InRange(beyondBorder, 3, ArenaScenery.BeltWidth);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_pause_keeps_the_view_of_a_finisher_and_leaving_the_battle_ends_it(bool leaves)
    {
        var battle = new PlayedBattle(level: 5, seed: 1, withAllSkills: HeroList.Find("Lynx"));
        var cameras = battle.Game.Container.Resolve<ICameraManager>();
        var windows = battle.Game.Container.Resolve<IWindowProvider>();
        battle.Hero!.State.InitAttackPower(100);
        StepUntil(CameraType.None);
        Assert.IsType<SideCamera>(battle.World.Drawing.LiveCamera);

        windows.GetScreen<BattleScreenViewModel>().OpenPause.Execute();
        // These frames would give a finisher's view time to end if the pause did not hold it.
        battle.World.Loop.StepFrames(120);
        Assert.IsType<SideCamera>(battle.World.Drawing.LiveCamera);

        var pause = windows.GetPopup<PauseViewModel>(asSingle: true);
        (leaves ? pause.BackToLobby : pause.Back).Execute();
        if (leaves)
        {
            // The lobby must be reached first; the wait for the game camera below then covers a
            // new battle.
            StepUntil(CameraType.Lobby);
            Assert.IsType<FixedCamera>(battle.World.Drawing.LiveCamera);
        }

        StepUntil(CameraType.Game);
        Assert.IsType<OrbitCamera>(battle.World.Drawing.LiveCamera);
        Assert.Empty(battle.Log.Errors);

        void StepUntil(CameraType camera)
        {
            // The limit of 3600 frames turns a camera that never comes into a failed assertion
            // instead of an endless loop.
            for (var frame = 0; frame < 3600 && cameras.CurrentCamera != camera; frame++) battle.Step();
            Assert.Equal(camera, cameras.CurrentCamera);
        }
    }
}
