using Arena.Game.Foundation;

namespace Arena.Game.Cameras;

/// <param name="cameras">With a camera manager on its root.</param>
public sealed class CameraManagerInstaller(Template cameras) : IInstaller
{
    public void Install(Container container)
    {
        container.Setting<ThirdPersonCameraConfig>();
        container.Single<PlayerCameraConfig>().AsInterfaces();
        container.PlaceOnce<CameraManager>(cameras).As<ICameraManager>();
        container.Single<PlayerLook>();
        container.Single<PlaceCameras>().AsInterfaces();
    }

    /// <summary>The cameras are there from the first frame on, even if nobody asks for them.</summary>
    private sealed class PlaceCameras(Container container) : IInitializable
    {
        public void Initialize() => container.Resolve<ICameraManager>();
    }
}
