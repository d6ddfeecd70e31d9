/*
 * Tests how the lobby picks and widens its view, and how a finisher's camera switches itself off
 * below an obstacle. The test class itself plays the camera manager, the lobby camera and the
 * level service, and keeps what the controller hands over in _look and _fieldOfView. The level it
 * returns wraps _scheme, so a spawn point set there reaches the controller.
 */
using Arena.Game.Cameras;
using Arena.Game.Levels;
using Arena.Game.Levels.Schemes;

namespace Arena.Game.Tests.Foundation;

public class LobbyCameraTests : ICameraManager, ILobbyCamera, ICurrentLevelService
{
    private readonly World _world = new();
    private readonly LevelScheme _scheme = new();
    private Transform? _look;
    private float _fieldOfView;

    [Theory]
    [InlineData("east", "east")]
    [InlineData("nowhere", "west")]
    public void The_view_of_the_heroes_start_widens(string start, string expected)
    {
        _scheme.PlayerSpawnPoint = new(start);
        var level = new SceneObject(_world, "level");
        var controller = level.Add<LobbyCameraPositionController>();
        // "west" stands first, and it is the view used when no position matches the spawn point,
        // as with "nowhere".
        controller.CameraPositions = [Position("west"), Position("east")];
        controller.Construct(this, this);
        // Activation chooses the view, so positions, services and spawn point must be in place
        // before it.
        level.SetActive(true);
        Assert.Equal((expected, 40), (_look!.Object.Name, _fieldOfView));

        _world.Loop.StepFrames(60);
        // Half of the way from 40 to 60 is done after 60 frames.
        Assert.Equal(50, _fieldOfView, 0.5f);

        level.SetActive(false);
        Assert.Equal(40, _fieldOfView);
        // Switching the level off sets the view back to 40 but does not end the widening, which
        // still arrives at 60, 121 frames after its start.
        _world.Loop.StepFrames(61);
        Assert.Equal(60, _fieldOfView);

        LobbyCameraPosition Position(string name) =>
            new SceneObject(level, name).Add<LobbyCameraPosition>(position => position.Id = new(name));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2.9f, false)]
    public void A_finishers_camera_stays_off_below_an_obstacle(float height, bool isBlocked)
    {
        var roof = new SceneObject(_world, "roof");
        // The box is 0.2 high, so its underside lies 0.1 below its centre: at 0.9 it cuts the
        // sphere of radius 1, at 2.8 it does not.
        roof.Transform.Position = new(0, height, 0);
        roof.Add(new BoxCollider { Size = new(2, 0.2f, 2) });
        roof.SetActive(true);
        var camera = new SceneObject(_world, "camera");
        camera.Add(
            new SafeFatalityCameraController { SphereCenter = camera.Transform, SphereRadius = 1, ObstacleLayerMask = LayerMask.All });
        camera.SetActive(true);
        Assert.Equal(isBlocked, !camera.IsActive);
    }

    /// <summary>
    /// The controller has no business with these cameras, so any access fails the test.
    /// </summary>
    IThirdPersonCamera ICameraManager.PlayerCamera => throw new NotSupportedException();
    IThirdPersonCamera ICameraManager.LevelCompleteCamera => throw new NotSupportedException();
    ILobbyCamera ICameraManager.LobbyCamera => this;

    CameraType ICameraManager.CurrentCamera => CameraType.Lobby;

    void ICameraManager.SetCamera(CameraType type)
    {
    }

    void ICameraManager.SetLobbyTarget(Transform lookTransform) => _look = lookTransform;
    void ICamera.SetFOV(float fov) => _fieldOfView = fov;

    Level ICurrentLevelService.Current => new(new("level"), false, _scheme);
    int ICurrentLevelService.LevelNumber => 1;

    void ICurrentLevelService.CompleteLevel()
    {
    }

    void ICurrentLevelService.Reset()
    {
    }
}
