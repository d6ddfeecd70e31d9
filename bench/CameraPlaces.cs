using Arena.Content;
using Arena.Content.Arenas;
using Arena.Content.Settings;
using Arena.Engine.Cameras;
using Arena.Engine.Composition;
using Arena.Engine.Drawing;
using Arena.Engine.Maths;
using Arena.Engine.Scenery;
using Arena.Engine.Storage;
using Arena.Game.Cameras;
using Arena.Game.Foundation.Storage;

namespace Arena.Bench;

/// <summary>
/// Puts a hero on every spot of an arena, on the ground and at the top of a jump, looks at him from all sides, from below, as usual
/// and from above, and counts the views in which something stands before the lens or before him.
/// </summary>
internal sealed class CameraPlaces
{
    private const float Spacing = 1.5f;
    private const int Bearings = 16;
    private const float Jump = 4;

    /// <summary>What is nearer stands before the lens.</summary>
    private const float NearLens = 1;

    /// <summary>Share of the picture that may be covered so.</summary>
    private const float MostCovered = 0.34f;

    private readonly World _world = ArenaGame.CreateWorld(seed: 1, new MemoryLogger());
    private readonly CameraManager _cameras;
    private readonly SceneObject _hero;
    private readonly SceneryHits _scenery;

    private CameraPlaces(ArenaScenery place)
    {
        _place = place.Name;
        var library = new PlaceLibrary();
        var model = library.Get(place).GetAwaiter().GetResult();
        ArenaTemplate.Of(place, library).Build(_world).SetActive(true);
        var container = new Container();
        container.Instance(_world);
        container.Instance<IThirdPersonCameraConfig>(
            new PlayerCameraConfig(Cameras.Orbits(), new EncryptedPreferences(new MemoryStore(), new(new()), _world.Logger)));
        _cameras = container.Build<CameraManager>(Cameras.Manager());
        _cameras.Object.SetActive(true);
        _hero = new(_world, "hero");
        _hero.SetActive(true);
        _cameras.PlayerCamera.FreeLook.Follow = _hero.Transform;
        _cameras.SetCamera(CameraType.Game);
        _world.Loop.StepFrames(3);
        _scenery = new(model, _world.Drawing);
    }

    public static int CountBad(ArenaScenery place) => new CameraPlaces(place).Count();

    private int Count()
    {
        var bad = 0;
        for (var x = -10.5f; x <= 10.5f; x += Spacing)
            for (var z = -10.5f; z <= 10.5f; z += Spacing)
                foreach (var height in (ReadOnlySpan<float>)[0, Jump])
                    foreach (var circle in (ReadOnlySpan<float>)[0, 0.5f, 1])
                        for (var i = 0; i < Bearings; i++)
                            if (IsBad(new(x, height, z), i * 360f / Bearings, circle))
                                bad++;
        return bad;
    }

    private bool IsBad(Vector3 hero, float bearing, float circle)
    {
        _hero.Transform.Position = hero;
        _cameras.PlayerCamera.AxisRotations = new(bearing, circle);
        for (var i = 0; i < 3; i++) _cameras.Rig.UpdateRig(1);

        var camera = _world.Drawing.MainCamera!;
        _scenery.LookFrom(camera.Eye);
        var hidden = 0;
        foreach (var height in (ReadOnlySpan<float>)[0.95f, 1.35f, 1.75f])
            if (_scenery.Hits(hero + Vector3.UnitY * height, 1))
                hidden++;

        var (covered, rays) = (0, 0);
        for (var right = 0.1f; right < 1; right += 0.2f)
            for (var down = 0.1f; down < 1; down += 0.2f, rays++)
                if (_scenery.Hits(camera.ToWorld(new(new Vector2(right, down) * camera.PictureSize, NearLens)), 1))
                    covered++;
        var isBad = hidden >= 2 || covered > MostCovered * rays;
        if (isBad && Environment.GetEnvironmentVariable("V") is not null && _shown++ % 40 == 0)
            Console.WriteLine($"   {_place} hero {hero} bearing {bearing} circle {circle} eye {camera.Eye} hidden {hidden} covered {covered}/{rays} by {_scenery.Last}");
        return isBad;
    }

    private int _shown; private string _place;
}
