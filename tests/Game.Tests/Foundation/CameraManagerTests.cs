/*
 * Checks the switching between the lobby's, the battle's and the closing camera, and the turning
 * of the battle's view toward a target. The constructor wires a whole camera tree around a hero: a
 * rig that carries the one real camera, two orbit cameras and a fixed one for the lobby. Tests
 * choose a view with SetCamera, step the arena so that the rig takes it over, and read the real
 * camera or the orbit's axes.
 */
using Arena.Engine.Cameras;
using Arena.Engine.Drawing;
using Arena.Engine.Storage;
using Arena.Game.Cameras;
using Arena.Game.Foundation.Storage;
using Arena.Game.Units.Animation;

namespace Arena.Game.Tests.Foundation;

public class CameraManagerTests
{
    private readonly TestArena _arena = new();
    private readonly FakeUnit _hero;
    /// <summary>
    /// An orbit is a height, then a radius: (2, 5) puts the camera 2 up and 5 back.
    /// </summary>
    private readonly ThirdPersonCameraConfig _authored = new()
    {
        LoadConfigsFromPrefs = true, TopOrbit = new(4, 3), MiddleOrbit = new(2, 5), BottomOrbit = new(0.5f, 4),
    };

    private readonly PlayerCameraConfig _config;
    private readonly CameraManager _cameras;
    private readonly Camera _camera;
    /// <summary>
    /// No blending, so the camera reaches a newly chosen view at once and a test can read it after
    /// a step or two.
    /// </summary>
    private readonly CameraRig _carrier = new() { BlendTime = 0 };

    public CameraManagerTests()
    {
        _hero = _arena.AddUnit(UnitType.Player);
        _config = new(_authored, new EncryptedPreferences(new MemoryStore(), new(new()), _arena.Log));
        var root = new SceneObject(_arena.World, "cameras");
        var rig = new SceneObject(root, "rig");
        _camera = new SceneObject(rig, "camera").Add<Camera>();
        rig.Add(_carrier);
        var lobby = new SceneObject(root, "lobby");
        var lobbyCamera = new LobbyCamera { Camera = lobby.Add<FixedCamera>() };
        lobby.Add(lobbyCamera);
        _cameras = new() { PlayerCamera = Orbit(root), LevelCompleteCamera = Orbit(root), LobbyCamera = lobbyCamera, Rig = _carrier };
        // The config goes in before the manager joins the tree and the tree is activated.
        _cameras.Construct(_config);
        root.Add(_cameras);
        root.SetActive(true);
        _cameras.PlayerCamera.SetFollowTarget(_hero);
    }

    [Fact]
    public void The_lobby_is_seen_from_a_place_that_may_move()
    {
        var look = new SceneObject(_arena.World, "look").Transform;
        look.Position = new(1, 2, 3);
        look.Rotation = Rotations.Euler(0, 90, 0);
        _cameras.SetLobbyTarget(look);
        // Moved after it was set as the target, to show that the lobby camera follows it and did
        // not keep the first position.
        look.Position = new(4, 2, 3);
        _arena.Step(2);
        Assert.Equal((look.Position, look.Rotation), (_camera.Transform.Position, _camera.Transform.Rotation));

        _cameras.SetCamera(CameraType.Game);
        // The lobby's target moves again, but must no longer matter once the battle's camera is
        // chosen.
        look.Position = Vector3.Zero;
        _arena.Step();
        Assert.Equal(1, _cameras.PlayerCamera.Forward.Y, 5);
        // The hero stands at the origin, so the middle orbit's radius of 5 gives Z = -5.
        Assert.Equal(-5, _camera.Transform.Position.Z, 3);
    }

    [Theory]
    [InlineData(CameraType.Game, null, CameraType.Game)]
    [InlineData(CameraType.Game, CameraType.LevelComplete, CameraType.LevelComplete)]
    [InlineData(CameraType.Game, CameraType.Lobby, CameraType.Lobby)]
    [InlineData(CameraType.LevelComplete, null, CameraType.LevelComplete)]
    public void A_skill_borrows_the_view_from_the_battle_only(CameraType before, CameraType? meanwhile, CameraType after)
    {
        _cameras.SetCamera(before);
        var skill = new SceneObject(_arena.World, "skill's camera");
        skill.Add<SkillCameraController>().Construct(_cameras);
        skill.SetActive(true);
        // The skill takes the view, leaving None, only if the battle's camera was the current one.
        Assert.Equal(before == CameraType.Game, _cameras.CurrentCamera == CameraType.None);

        if (meanwhile is { } chosen) _cameras.SetCamera(chosen);
        // Ending the skill gives the view back to the battle only if nobody chose another camera
        // meanwhile; that choice stands.
        skill.SetActive(false);
        Assert.Equal(after, _cameras.CurrentCamera);
    }

    [Fact]
    public void A_new_arena_is_not_flown_through()
    {
        // Blending is on here, as the test is about cutting a blend short.
        _carrier.BlendTime = 1;
        _cameras.SetCamera(CameraType.Game);
        _arena.Step(90);
        _cameras.SetCamera(CameraType.Lobby);
        // Only 10 of the blend's 60 frames, so the camera is still on its way when the lobby gets
        // a new place.
        _arena.Step(10);

        var look = new SceneObject(_arena.World, "look").Transform;
        look.Position = new(40, 2, 3);
        _cameras.SetLobbyTarget(look);
        _arena.Step();
        // One frame after the new target the camera is already there, without travelling the rest
        // of the way.
        Assert.Equal(look.Position, _camera.Transform.Position);
    }

    [Fact]
    public void The_players_own_circles_count_from_the_next_battle_on()
    {
        // Changed before the battle's camera is chosen, which is when the orbits are read.
        _config.MiddleOrbit = new(3, 7);
        _cameras.SetCamera(CameraType.Game);
        _arena.Step();
        Assert.Equal(new(0, 3, -7), Round(_camera.Transform.Position));

        // Without loading from preferences the authored orbit is returned, whatever was assigned.
        _authored.LoadConfigsFromPrefs = false;
        _config.MiddleOrbit = new(9, 9);
        Assert.Equal(_authored.MiddleOrbit, _config.MiddleOrbit);
    }

    /// <summary>Bearings are numbers on a circle: over the north the difference of 350 and 10 is 20 degrees.</summary>
    [Theory]
    [InlineData(40, 100, 80)]
    [InlineData(-10, 10, -10)]
    [InlineData(-10, 80, 60)]
    [InlineData(150, -120, -140)]
    [InlineData(0, 170, 150)]
    public void The_view_turns_by_the_least_that_brings_a_target_near(float view, float target, float expected)
    {
        _cameras.SetCamera(CameraType.Game);
        // The view stops 20 degrees short of the target. From 40 to 100 it ends at 80. From 150 to
        // -120 the short way is 90 degrees across the south, so it ends at 220, which is -140.
        // Between -10 and 10 there are just 20, so it stays.
        _cameras.PlayerCamera.AxisRotations = new(view, 0.5f);
        _arena.Step();
        var direction = Angles.DirectionOf(target);

        // Behind the camera, so that it is surely out of the picture.
        _cameras.PlayerCamera.MoveTargetToFrame(_camera.Transform.Position - _camera.Transform.Forward * 3, direction, 0.3f);
        // The player's own input during the turn must not disturb it. It is left out where no turn
        // is due, since there it would move the view.
        if (view != expected) _cameras.PlayerCamera.AxisRotationsInput = new(50, 0);
        // The turn takes 0.3 seconds, or 18 frames, so 25 are enough.
        _arena.Step(25);

        var turned = _cameras.PlayerCamera.AxisRotations.X;
        // Allows a fifteenth of the way as a remainder: 40 degrees of turning may miss by 2.7.
        // Where no turn is due the allowance is 0.
        Assert.InRange(MathF.Abs(Angles.Difference(turned, expected)), 0, MathF.Abs(Angles.Difference(view, expected)) / 15);
        // Once the turn is over, input counts again, one degree for this step.
        _cameras.PlayerCamera.AxisRotationsInput = new(1, 0);
        _arena.Step();
        Assert.Equal(turned + 1, _cameras.PlayerCamera.AxisRotations.X, 2);
    }

    [Theory]
    [InlineData(0, 3, false)]
    [InlineData(0, -8, true)]
    [InlineData(5, 3, true)]
    public void Only_a_target_out_of_the_middle_of_the_picture_is_turned_to(float x, float z, bool turns)
    {
        _cameras.SetCamera(CameraType.Game);
        // Places the camera first, at about (0, 2, -5), since whether a target is in the picture
        // depends on it. A target at Z 3 is ahead, one at Z -8 is behind, and one at X 5 is off to
        // the side.
        _arena.Step();
        _cameras.PlayerCamera.MoveTargetToFrame(new(x, 1, z), Vector3.UnitX, 0.3f);
        _arena.Step(25);
        Assert.Equal(turns, _cameras.PlayerCamera.AxisRotations.X != 0);
    }

    [Fact]
    public void A_turn_that_a_pause_caught_ends_with_the_battle()
    {
        _cameras.PlayerCamera.SetLookDirection(Vector3.UnitX);
        _cameras.SetCamera(CameraType.Game);
        _arena.Step(5);
        // Five frames into the turn toward 90 degrees the view is under way but not there, so the
        // pause below catches it in the middle.
        Assert.InRange(_cameras.PlayerCamera.AxisRotations.X, 20, 60);

        _arena.World.Clock.IsPaused = true;
        // The battle is left while the clock stands still, so the turn cannot finish by itself.
        _cameras.SetCamera(CameraType.Lobby);
        _arena.World.Clock.IsPaused = false;
        _arena.Step(20);

        // The turn must not resume after the pause; the axes are back at their base.
        Assert.Equal(_cameras.PlayerCamera.BaseRotation, _cameras.PlayerCamera.AxisRotations);
    }

    /// <summary>
    /// Two decimals hide the rounding errors of the rotation.
    /// </summary>
    private static Vector3 Round(Vector3 vector) => new(MathF.Round(vector.X, 2), MathF.Round(vector.Y, 2), MathF.Round(vector.Z, 2));

    /// <summary>
    /// Builds an orbit camera on its own object under the root, with the controller and the
    /// OrbitCamera it steers side by side.
    /// </summary>
    private static ThirdPersonCamera Orbit(SceneObject root)
    {
        var view = new SceneObject(root, "orbit");
        var camera = new ThirdPersonCamera { FreeLook = view.Add<OrbitCamera>() };
        view.Add(camera);
        return camera;
    }
}
