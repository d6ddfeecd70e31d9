/*
 * Takes pictures through the game's own camera manager in an arena: lobby, battle, awkward places
 * and the won level. Run sets the stage once and then goes through the shots in order, moving the
 * hero or the camera's axes before each group. The shots build on each other, because cameras and
 * hero carry their state from one to the next. Shoot lets frames pass before it saves, which gives
 * the cameras time to react to the change.
 */
using Arena.Content;
using Arena.Content.Enemies.Costumes;
using Arena.Engine.Composition;
using Arena.Engine.Maths;
using Arena.Engine.Storage;
using Arena.Game.Cameras;
using Arena.Game.Foundation.Storage;

namespace Arena.Gallery;

/// <summary>What the player sees: the lobby, the three circles of the battle, the way between them, the won level.</summary>
public static class CameraGallery
{
    private const string Folder = "gallery/camera";

    public static void Run(string[] args)
    {
        using var stage = new Stage();
        // Only the first argument counts; without one it is the rooftop.
        var place = ArenaList.Named(args is [var name, ..] ? name : "rooftop");
        stage.Enter(place);
        var cameras = Build(stage);
        var hero = AddHero(stage, cameras, place.Start, place.Portrait.HeroBearing);
        Crowd(stage, place.Start);

        var look = new SceneObject(stage.World, "look");
        // The portrait is composed around its own hero spot. Taking that spot away and adding the
        // start moves eye and target alike, so the hero is seen from the same side at the same
        // distance.
        look.Transform.Position = place.Portrait.Eye - place.Portrait.Hero + place.Start;
        look.Transform.LookAt(place.Portrait.Target - place.Portrait.Hero + place.Start);
        cameras.SetLobbyTarget(look.Transform);
        Shoot(stage, "lobby", 10);

        hero.Transform.Rotation = Rotations.Euler(0, place.StartBearing, 0);
        cameras.SetCamera(CameraType.Game);
        // Pictures at 11, 22, 33, 44 and 55 frames after the switch catch the camera on its way.
        for (var i = 0; i < 5; i++) Shoot(stage, $"way to battle {i}", 11);
        foreach (var height in (float[])[0, 0.25f, 0.5f, 0.75f, 1])
        {
            cameras.PlayerCamera.AxisRotations = new(20, height);
            Shoot(stage, $"battle {height:0.00}", 2);
        }

        foreach (var height in (float[])[0, 0.5f])
        {
            // Turns the camera nearly half around from the 20 degrees above, hence 40 frames
            // rather than 2 before the picture.
            cameras.PlayerCamera.AxisRotations = new(-170, height);
            Shoot(stage, $"through enemies {height:0.00}", 40);
        }

        var prop = place.Props[0];
        // Puts the hero on the line from the arena's origin to the first prop, at 0.6 of the way.
        // The camera looks from the prop towards the origin, 10 degrees aside, so the prop is
        // behind the hero. The arena must have at least one prop.
        hero.Transform.Position = prop.Position.Flat() * 0.6f;
        cameras.PlayerCamera.AxisRotations = new(Angles.BearingOf(-prop.Position) + 10, 0);
        Shoot(stage, "from behind a crate", 40);

        hero.Transform.Position = new(0, 3.5f, 9.5f);
        cameras.PlayerCamera.AxisRotations = new(10, 0);
        Shoot(stage, "at the top of a jump", 40);

        hero.Transform.Position = new(0, 0, -11.3f);
        cameras.PlayerCamera.AxisRotations = new(0, 0.5f);
        Shoot(stage, "back to the border", 30);

        hero.Transform.Position = new(3, 0, 2);
        cameras.SetCamera(CameraType.LevelComplete);
        for (var i = 0; i < 4; i++) Shoot(stage, $"won {i}", 18);
    }

    private static CameraManager Build(Stage stage)
    {
        var container = new Container();
        container.Instance(stage.World);
        // The config must be in the container before the manager is built. Its preferences are
        // kept in memory, so a run neither reads nor changes stored settings.
        container.Instance<IThirdPersonCameraConfig>(
            new PlayerCameraConfig(Cameras.Orbits(), new EncryptedPreferences(new MemoryStore(), new(new()), stage.World.Logger)));
        var cameras = container.Build<CameraManager>(Cameras.Manager());
        cameras.Object.SetActive(true);
        return cameras;
    }

    private static SceneObject AddHero(Stage stage, CameraManager cameras, Vector3 position, float bearing)
    {
        var hero = stage.Enliven(LynxCostume.Figure, position, bearing);
        // Both cameras follow the same transform; this is why Run only needs to move the hero.
        cameras.PlayerCamera.FreeLook.Follow = hero.Transform;
        cameras.LevelCompleteCamera.FreeLook.Follow = hero.Transform;
        return hero;
    }

    private static void Crowd(Stage stage, Vector3 around)
    {
        // Offsets are along the world's axes and do not turn with the arena's start bearing.
        stage.Freeze(HoodCostume.First, "hit high", 0.12f, around + new Vector3(-0.12f, 0, 1.42f), 186);
        stage.Freeze(BruteCostume.First, "heavy idle", 0.2f, around + new Vector3(2.4f, 0, 3), 214);
        stage.Freeze(AcrobatCostume.First, "high kick", 0.27f, around + new Vector3(-2.1f, 0, 1.5f), 126);
        stage.Freeze(HoodCostume.Second, "light idle", 0.3f, around + new Vector3(3.1f, 0, 1), 252);
        stage.Freeze(ThugCostume.First, "light idle", 0.5f, around + new Vector3(1.15f, 0, 4.3f), 195);
        stage.Freeze(PunkCostume.First, "light idle", 0.1f, around + new Vector3(-2.6f, 0, 6), 157);
    }

    private static void Shoot(Stage stage, string name, int framesBefore)
    {
        stage.Step(framesBefore);
        stage.Save($"{Folder}/{name}.png");
    }
}
