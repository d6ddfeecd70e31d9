using Arena.Content;
using Arena.Content.Arenas;
using Arena.Engine.Composition;
using Arena.Engine.Scenery;
using Arena.Engine.Storage;
using Arena.Game.Cameras;
using Arena.Game.Foundation.Storage;

namespace Arena.Bench.Sight;

/// <summary>
/// A hero on every spot of an arena, on the ground and at the top of a jump, seen from all sides, from below, as usual and from above.
/// </summary>
internal sealed class ArenaViews
{
    private const float Spacing = 1.5f, Outermost = 10.5f;
    private const float Jump = 4;
    private const int Bearings = 16;

    /// <summary>What is nearer stands before the lens, and may cover this share of the picture.</summary>
    private const float NearLens = 1, MostCovered = 1 / 3f;

    private static readonly float[] Circles = [0, 0.5f, 1];

    /// <summary>Hips, chest and head.</summary>
    private static readonly float[] Marks = [0.95f, 1.35f, 1.75f];

    private readonly World _world = ArenaGame.CreateWorld(seed: 1, new MemoryLogger());
    private readonly SceneObject _hero;
    private readonly CameraManager _cameras;
    private readonly ScenerySight _sight;

    public ArenaViews(ArenaScenery place)
    {
        var library = new PlaceLibrary();
        var model = library.Get(place).GetAwaiter().GetResult();
        ArenaTemplate.Of(place, library).Build(_world).SetActive(true);
        _hero = new(_world, "hero");
        _hero.SetActive(true);

        var container = new Container();
        container.Instance(_world);
        container.Instance<IThirdPersonCameraConfig>(
            new PlayerCameraConfig(Cameras.Orbits(), new EncryptedPreferences(new MemoryStore(), new(new()), _world.Logger)));
        _cameras = container.Build<CameraManager>(Cameras.Manager());
        _cameras.Object.SetActive(true);
        _cameras.PlayerCamera.FreeLook.Follow = _hero.Transform;
        _cameras.SetCamera(CameraType.Game);
        _world.Loop.StepFrames(3);
        _sight = new(model, _world.Drawing);
    }

    /// <summary>The views in which the lens is inside something or covered by it, or in which something hides the hero.</summary>
    public int CountCovered()
    {
        var covered = 0;
        for (var x = -Outermost; x <= Outermost; x += Spacing)
            for (var z = -Outermost; z <= Outermost; z += Spacing)
                covered += CountCovered(new(x, 0, z)) + CountCovered(new(x, Jump, z));
        return covered;
    }

    private int CountCovered(Vector3 place)
    {
        var covered = 0;
        _hero.Transform.Position = place;
        foreach (var circle in Circles)
            for (var i = 0; i < Bearings; i++)
            {
                _cameras.PlayerCamera.AxisRotations = new(i * 360f / Bearings, circle);

                // As it is when it has come to rest.
                for (var second = 0; second < 3; second++)
                {
                    _cameras.Rig.Cut();
                    _cameras.Rig.UpdateRig(1);
                }

                if (IsHeroHidden(place) || IsLensCovered()) covered++;
            }

        return covered;
    }

    private bool IsHeroHidden(Vector3 place)
    {
        _sight.LookFrom(_world.Drawing.MainCamera!);
        return Marks.Count(height => _sight.IsBlocked(place + Vector3.UnitY * height)) >= 2;
    }

    private bool IsLensCovered()
    {
        const int rows = 5;
        var camera = _world.Drawing.MainCamera!;
        var covered = 0;
        for (var i = 0; i < rows * rows; i++)
        {
            var pixel = new Vector2(i % rows + 0.5f, i / rows + 0.5f) / rows * camera.PictureSize;
            if (_sight.IsBlocked(camera.ToWorld(new(pixel, NearLens)))) covered++;
        }

        return covered > MostCovered * rows * rows;
    }
}
