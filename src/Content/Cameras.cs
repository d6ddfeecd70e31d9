using Arena.Engine.Audio;
using Arena.Engine.Cameras;
using Arena.Game.Cameras;

namespace Arena.Content;

/// <summary>The views of the game, and the main camera with the effects that blows ask for.</summary>
public static class Cameras
{
    private const float BattleFieldOfView = 50;

    /// <summary>
    /// A hero who turns to somebody takes the view along only as far as needed: whoever loses sight of the others can't dodge them.
    /// </summary>
    private const float WidestAngle = 45;

    private static readonly Vector2 StillInView = new(0.7f, 0.9f);

    /// <summary>Degrees, and share of the way from the lowest circle to the highest, for 1 of the rotation pad.</summary>
    private static readonly Vector2 TurnPerInput = new(2, 0.07f);

    /// <summary>The player may move the circles in his settings.</summary>
    public static ThirdPersonCameraConfig Orbits() => new()
    {
        LoadConfigsFromPrefs = true,
        TopOrbit = new(5.5f, 4.6f),
        MiddleOrbit = new(3.6f, 4.8f),
        BottomOrbit = new(1, 5.2f),
    };

    public static Template Manager() => new("cameras", root =>
    {
        root.Add(new CameraManager
        {
            Rig = AddMainCamera(root),
            LobbyCamera = AddLobbyCamera(root),
            PlayerCamera = AddOrbitCamera(root, "player camera", _ => { }),
            LevelCompleteCamera = AddOrbitCamera(root, "level-complete camera", orbit =>
            {
                // From behind him, until he turns round: ahead of him the last enemy is still falling, or a wall stands.
                orbit.StartBearing = -25;
                orbit.Middle = new(1.3f, 4.7f);
                orbit.AimHeight = 1.35f;
                orbit.Shoulder = 0;
                orbit.FieldOfView = 40;
            }),
        });
    });

    private static CameraRig AddMainCamera(SceneObject root)
    {
        var rig = new SceneObject(root, "camera rig");
        var camera = new SceneObject(rig, "main camera");
        camera.Add<Camera>();
        camera.Add<AudioListener>();
        AddEffects(camera);
        return rig.Add<CameraRig>();
    }

    /// <summary>The parts that blows ask to shake, roll, zoom and slow down.</summary>
    /// <param name="camera">A child of whatever carries it: the shake writes its place there.</param>
    public static void AddEffects(SceneObject camera)
    {
        camera.Add(new CamShake
        {
            CamShakeX = Swing(0.6f),
            CamShakeY = Swing(-0.35f),
            CamShakeZ = Swing(0.75f),
            Time = 0.6f,
            Multiplier = 0.1f,
            Randomize = true,
        });
        camera.Add<CameraEulerShaker>();
        camera.Add<CamSlowMotionDelay>();

        // Never follows anything: it only keeps the zoom for the battle's own camera.
        var zoom = new CameraFollow { IsEnabled = false };
        camera.Add(zoom);
        camera.Add(new CameraZoomController { FollowCamera = zoom });
    }

    /// <summary>Full in the frame of contact.</summary>
    private static Curve Swing(float size) => Curve.Smooth(
        (0, size), (0.08f, -0.69f * size), (0.16f, 0.48f * size), (0.24f, -0.33f * size), (0.32f, 0.23f * size), (0.4f, -0.16f * size),
        (0.6f, 0));

    private static LobbyCamera AddLobbyCamera(SceneObject root)
    {
        var view = new SceneObject(root, "lobby camera");
        var camera = view.Add<FixedCamera>(camera => camera.FieldOfView = 40);
        var lobby = new LobbyCamera { Camera = camera };
        view.Add(lobby);
        return lobby;
    }

    private static ThirdPersonCamera AddOrbitCamera(SceneObject root, string name, Action<OrbitCamera> setUp)
    {
        var view = new SceneObject(root, name);
        view.SetActive(false);
        var orbit = view.Add<OrbitCamera>(orbit =>
        {
            orbit.FieldOfView = BattleFieldOfView;
            orbit.Obstacles = root.World.Layers.Mask(ArenaLayers.Environment, ArenaLayers.DestroyableObject);
            orbit.Shoulder = 1.7f;
            orbit.AimHeight = 2.15f;
            orbit.InputScale = TurnPerInput;
            setUp(orbit);
        });
        var camera = new ThirdPersonCamera
        {
            FreeLook = orbit, BaseRotation = new Vector2(0, 0.5f), DeadZone = StillInView, FrameAngle = WidestAngle,
        };
        view.Add(camera);
        return camera;
    }
}
