using System.Numerics;
using Arena.Common.Metagame.Core;
using Arena.Content.Arenas;
using Arena.Content.Cast;
using Arena.Content.Progress;
using Arena.Content.Settings;
using Arena.Content.Units;
using Arena.Engine;
using Arena.Engine.Composition;
using Arena.Engine.Figures;
using Arena.Engine.Input;
using Arena.Engine.Loop;
using Arena.Engine.Maths;
using Arena.Engine.Scenery;
using Arena.Engine.Scenes;
using Arena.Game.Foundation.Cameras;
using Arena.Game.Progress;
using Arena.Game.Units;

namespace Arena.Training;

/// <summary>
/// A hero to run about with and some enemies who only stand there: for trying how things feel, without a level round them.
/// It works the same without a window.
/// </summary>
public sealed class TrainingGround
{
    private readonly World _world;
    private readonly UnitPresets _presets;

    public TrainingGround(World world)
    {
        _world = world;
        Place = ArenaList.Named("rooftop");
        var skins = new UnitSkins(new());
        var phrases = Languages.Phrases();
        _presets = new(skins, phrases);
        Container.Instance(world);
        Container.Install(new TrainingInstaller(skins, phrases, _presets));
        Container.Resolve<GameOpener>().Open();
        world.Loop.Run(Container);

        Scenery = new();
        ArenaTemplate.Of(Place, Scenery).Build(world).SetActive(true);
    }

    public Container Container { get; } = new();
    public Place Place { get; }
    public PlaceLibrary Scenery { get; }

    /// <summary>A hero and three who wait for him. Everything is there to be seen when this returns.</summary>
    public void Open(Wardrobe wardrobe, string hero)
    {
        string[] cast = [hero, "Thug", "Acrobat", "Brute"];
        Task.WaitAll(Scenery.Get(Place), wardrobe.Prepare(cast.Select(name => Roster.Find(name)!)));
        EnterHero(hero);
        for (var i = 1; i < cast.Length; i++) EnterEnemy(cast[i], new(2.4f * (i - 2), 0, 2));
        _world.Input.Device.IsCursorLocked = true;
        _world.Loop.Add(LoopPhase.Pointer, LookAround);
    }

    /// <summary>With the camera behind him.</summary>
    public IUnit EnterHero(string name)
    {
        var hero = Enter(name, Place.Start, Place.StartBearing, isBot: false);
        hero.IsActive = true;
        var cameras = Container.Resolve<ICameraManager>();
        cameras.PlayerCamera.SetFollowTarget(hero);
        cameras.SetCamera(CameraType.Game);
        return hero;
    }

    /// <summary>Looks south, where the hero comes from.</summary>
    public IUnit EnterEnemy(string name, Vector3 position) => Enter(name, position, bearing: 180, isBot: true);

    public UnitPreset FindPreset(string name) => _presets.All.FirstOrDefault(preset => preset.Id == new UnitId(name))
        ?? throw new KeyNotFoundException($"There is no unit '{name}'. Known are: {string.Join(", ", _presets.All)}.");

    /// <summary>Escape sets the mouse free, and catches it again.</summary>
    private void LookAround()
    {
        if (_world.Input.IsPressed(Key.Escape)) _world.Input.Device.IsCursorLocked ^= true;
        Container.Resolve<PlayerLook>().Turn();
    }

    private IUnit Enter(string name, Vector3 position, float bearing, bool isBot)
    {
        var unit = Container.Resolve<IUnitFactory>().CreateUnit(FindPreset(name), position, isBot);
        unit.Body.Transform.Rotation = Rotations.Euler(0, bearing, 0);
        unit.Body.Transform.Object.SetActive(true);
        return unit;
    }
}
