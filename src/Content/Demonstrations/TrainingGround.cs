using Arena.Common.Metagame.Services;
using Arena.Content.Arenas;
using Arena.Engine;
using Arena.Engine.Composition;
using Arena.Engine.Storage;
using Arena.Game.Cameras;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Enemies;
using Arena.Game.Progress;
using Arena.Game.Services.Remote;
using Arena.Game.Skills.Heroes.Throwables;
using Arena.Game.Skills.Motion;
using Arena.Game.Units.Webs;

namespace Arena.Content.Demonstrations;

/// <summary>
/// An arena without a level: a hero, and enemies who do nothing by themselves. For films, tests and measurements of single moves.
/// </summary>
public sealed class TrainingGround
{
    private readonly ArenaGame _game;

    private readonly List<IUnit> _units = [];

    /// <param name="world">An empty one.</param>
    /// <param name="showsArena">Without it the arena's picture is never built; its floor and walls are there all the same.</param>
    /// <param name="place">The rooftop if null.</param>
    public TrainingGround(World world, bool showsArena = true, ArenaScenery? place = null)
    {
        Place = place ?? ArenaList.Named("rooftop");
        _game = new(world, new MemoryStore(), new GameSet(typeof(TrainingGround).Assembly));
        Container.Instance<IGameConfigModifier>(new PlainConfig());
        Container.Resolve<ICloudAppService>().Initialize().Wait();
        Container.Resolve<GameOpener>().Open();
        world.Loop.Run(Container);
        var arena = Container.Build(ArenaTemplate.Of(Place, Scenery));
        arena.Require<PlaceRenderer>().IsEnabled = showsArena;
        arena.SetActive(true);
    }

    public World World => _game.World;
    public Container Container => _game.Container;
    public ArenaScenery Place { get; }
    public PlaceLibrary Scenery => _game.Set.Scenery;

    /// <summary>Heroes who enter from now on have these skills, in place of those that were lent before.</summary>
    public void Lend(IEnumerable<SkillId> skills)
    {
        // Only hired heroes give back what they were lent.
        foreach (var hero in HeroList.All) _game.Hire(hero.Id);
        var service = Container.Resolve<ISkillService>();
        service.RemoveAllTemporary();
        foreach (var skill in skills.Distinct()) service.ObtainTemporary(skill);
    }

    public IUnit EnterHero(string name) => EnterHero(name, Place.Start, Place.StartBearing);

    /// <summary>With the camera behind him. Enemies target him.</summary>
    public IUnit EnterHero(string name, Vector3 position, float bearing)
    {
        var hero = Enter(FindPreset(name), position, bearing, isBot: false);
        hero.IsActive = true;
        var brain = Container.Resolve<IBotsBrainProvider>().Current;
        brain.ClearTargets();
        brain.DeclareTargets(hero);
        var cameras = Container.Resolve<ICameraManager>();
        cameras.PlayerCamera.SetFollowTarget(hero);
        cameras.PlayerCamera.AxisRotations = cameras.PlayerCamera.AxisRotations with { X = bearing };
        cameras.SetCamera(CameraType.Game);
        return hero;
    }

    /// <summary>Looks south, where the hero comes from. The hero's skills do not find him until he is activated.</summary>
    public IUnit EnterEnemy(string name, Vector3 position)
    {
        var enemy = Enter(FindPreset(name).WithoutBehaviour(), position, bearing: 180, isBot: true);
        enemy.Body.Transform.Object.Require<EnemyController>().EnableAI = true;
        return enemy;
    }

    /// <summary>An enemy who faces the hero, and whom the hero's skills find.</summary>
    /// <param name="name">What kind of enemy.</param>
    /// <param name="hero">Has entered already.</param>
    /// <param name="offset">To the hero's right and ahead of him. A wall on the way cuts it short.</param>
    public IUnit EnterOpponent(string name, IUnit hero, Vector2 offset)
    {
        var from = hero.Body.Transform;
        var place = from.Position + from.Right * offset.X + from.Forward * offset.Y;
        var enemy = EnterEnemy(name, WallClearance.Confine(World, from.Position, place, radius: 0.6f));
        enemy.Body.Forward = (from.Position - enemy.Body.Position).Flat();
        Container.Resolve<IActiveEnemyProvider>().ActivateEnemy(enemy.Body.Transform.Object.Require<EnemyController>());
        return enemy;
    }

    /// <summary>It stays until it is broken or the caller destroys it.</summary>
    public SceneObject PlaceCrate(Vector3 place)
    {
        var crate = Container.Build(ArenaTemplate.Whole(Wares.Crate));
        crate.Transform.Position = place;
        crate.SetActive(true);
        return crate;
    }

    /// <summary>Everybody leaves, and so does what they have dropped or shot.</summary>
    public void Clear()
    {
        foreach (var unit in _units) unit.Body.Destroy();
        _units.Clear();
        DestroyAll<WeaponController>();
        DestroyAll<AbstractThrowableContainer>();
        DestroyAll<PoisonField>();
        World.Loop.StepFrames(1);
        Container.Resolve<IWebSpawner>().ClearAll();
    }

    /// <summary>Runs the world until the smoke and the coins of the last fight are gone.</summary>
    public void AwaitEffects()
    {
        const int framesAtOnce = 10, mostFrames = 300;
        for (var frames = 0; frames < mostFrames && IsAnyPlaying(); frames += framesAtOnce) World.Loop.StepFrames(framesAtOnce);

        bool IsAnyPlaying() => World.Drawing.Of<DrawnEffect>().Any(effect => effect is EffectPlayer { IsPlaying: true });
    }

    public UnitPreset FindPreset(string name) => _game.Set.Units.All.FirstOrDefault(preset => preset.Id == new UnitId(name))
        ?? throw new KeyNotFoundException($"There is no unit '{name}'. Known are: {string.Join(", ", _game.Set.Units.All)}.");

    private void DestroyAll<T>() where T : Component
    {
        var found = new List<T>();
        World.Objects.FindAll(found);
        foreach (var component in found) component.Object.Destroy();
    }

    private IUnit Enter(UnitPreset preset, Vector3 position, float bearing, bool isBot)
    {
        var unit = Container.Resolve<IUnitFactory>().CreateUnit(preset, position, isBot);
        _units.Add(unit);
        unit.Body.Transform.Rotation = Rotations.Euler(0, bearing, 0);
        unit.Body.Transform.Object.SetActive(true);
        return unit;
    }

    /// <summary>There are no remote patches here, and a copy costs more than all else in a ground.</summary>
    private sealed class PlainConfig : IGameConfigModifier
    {
        public GameConfig Modify(GameConfig source) => source;
    }
}
