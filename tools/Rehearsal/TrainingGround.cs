using Arena.Common.Metagame.Core;
using Arena.Content.Arenas;
using Arena.Engine.Composition;
using Arena.Engine.Maths;
using Arena.Engine.Scenery;
using Arena.Engine.Storage;
using Arena.Game.Cameras;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Enemies;
using Arena.Game.Progress;
using Arena.Game.Services.Remote;

namespace Arena.Rehearsal;

/// <summary>
/// An arena without a level: a hero, and enemies who do nothing by themselves. For tests, measurements and pictures of single moves.
/// </summary>
public sealed class TrainingGround
{
    private readonly ArenaGame _game;

    public TrainingGround(World world)
    {
        _game = new(world, new MemoryStore(), new GameSet(typeof(RobotPlayer).Assembly));
        foreach (var enemy in _game.Set.Units.Enemies) enemy.Behaviour = null;
        Container.Resolve<ICloudAppService>().Initialize().Wait();
        Container.Resolve<GameOpener>().Open();
        world.Loop.Run(Container);
        ArenaTemplate.Of(Place, Scenery).Build(world).SetActive(true);
    }

    public Container Container => _game.Container;
    public ArenaScenery Place { get; } = ArenaList.Named("rooftop");
    public PlaceLibrary Scenery => _game.Set.Scenery;

    /// <summary>With the camera behind him. Enemies mean him.</summary>
    public IUnit EnterHero(string name)
    {
        var hero = Enter(name, Place.Start, Place.StartBearing, isBot: false);
        hero.IsActive = true;
        var brain = Container.Resolve<IBotsBrainProvider>().Current;
        brain.ClearTargets();
        brain.DeclareTargets(hero);
        var cameras = Container.Resolve<ICameraManager>();
        cameras.PlayerCamera.SetFollowTarget(hero);
        cameras.SetCamera(CameraType.Game);
        return hero;
    }

    /// <summary>Looks south, where the hero comes from. The hero does not know him as an enemy before he is told.</summary>
    public IUnit EnterEnemy(string name, Vector3 position)
    {
        var enemy = Enter(name, position, bearing: 180, isBot: true);
        enemy.Body.Transform.Object.Require<EnemyController>().EnableAI = true;
        return enemy;
    }

    public UnitPreset FindPreset(string name) => _game.Set.Units.All.FirstOrDefault(preset => preset.Id == new UnitId(name))
        ?? throw new KeyNotFoundException($"There is no unit '{name}'. Known are: {string.Join(", ", _game.Set.Units.All)}.");

    private IUnit Enter(string name, Vector3 position, float bearing, bool isBot)
    {
        var unit = Container.Resolve<IUnitFactory>().CreateUnit(FindPreset(name), position, isBot);
        unit.Body.Transform.Rotation = Rotations.Euler(0, bearing, 0);
        unit.Body.Transform.Object.SetActive(true);
        return unit;
    }
}
