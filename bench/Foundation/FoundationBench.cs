using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Configuration.Assets;
using Arena.Content;
using Arena.Engine.Composition;
using Arena.Engine.Storage;
using Arena.Game.Cameras;
using Arena.Game.Foundation;
using Arena.Game.Foundation.Localization;
using Arena.Game.Foundation.Pools;
using Arena.Game.Foundation.Settings;
using Arena.Game.Foundation.Sounds;

namespace Arena.Bench.Foundation;

/// <summary>What every frame and every hit asks of the foundation.</summary>
public static class FoundationBench
{
    public static void Run()
    {
        var world = new World(new() { Layers = ArenaLayers.CreateTable() });
        var container = Install(world);
        var cameras = (CameraManager)container.Resolve<ICameraManager>();
        cameras.PlayerCamera.FreeLook.Follow = new SceneObject(world, "hero").Transform;
        cameras.SetCamera(CameraType.Game);
        Figure.Measure("foundation.frame", () => world.Loop.StepFrames(1), goalMicroseconds: 20);

        var settings = container.Resolve<IConfigProviderService>();
        Figure.Measure("foundation.setting", () => settings.Get<MainThemesSettings>(), goalMicroseconds: 0.05);

        var sounds = container.Resolve<ISoundsManager>();
        Figure.Measure("foundation.sound", () => sounds.Play("hit.light"), goalMicroseconds: 5);

        var pools = container.Resolve<IPoolsManager>();
        Figure.Measure("foundation.frameWithPool", () =>
        {
            pools.RetrieveElement<ProgressivePoolObject>("throwTrail")!.ReturnElement();
            world.Loop.StepFrames(1);
        }, goalMicroseconds: 25);

        var camera = world.Drawing.MainCamera!.Object;
        Figure.Measure("foundation.cameraEffect", () => camera.Get<ICameraZoomController>(), goalMicroseconds: 0.1);
    }

    private static Container Install(World world)
    {
        var set = new GameSet(typeof(GameSet).Assembly, new(LanguageCode.English));
        foreach (var clip in set.Sounds["hit.light"]) clip.Make();
        var container = new Container();
        container.Instance(world);
        container.Instance<IPreferenceStore>(new MemoryStore());
        container.Instance<IGameConfigProvider>(new Provider(set.Settings.GameConfig));
        container.Single<GameFeaturesConfiguration>().AsInterfaces();
        container.Install(new FoundationInstaller(set.Content.Foundation), new CameraManagerInstaller(set.Content.Cameras));
        world.Loop.Run(container);
        return container;
    }

    private sealed class Provider(GameConfig config) : IGameConfigProvider
    {
        public GameConfig Get() => config;
    }
}
