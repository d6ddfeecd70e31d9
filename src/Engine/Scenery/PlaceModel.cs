using Arena.Engine.Drawing;

namespace Arena.Engine.Scenery;

/// <summary>Everything that is seen of a place, ready to be drawn. Never changed after it was built.</summary>
public sealed class PlaceModel
{
    /// <summary>Pixels both ways.</summary>
    public const int FinestGround = 2048;

    private PlaceModel(ArenaScenery place, int groundResolution)
    {
        var sun = new PlaceLight(place.Light);
        var draft = new Draft(sun);
        place.Build(new(place, draft));
        Light = new(place.Light, draft.Lamps);

        var paint = new GroundPaint();
        place.PaintGround(paint);
        var ground = Task.Run(() => GroundPainter.Paint(paint, Light, draft.Shadows, ArenaScenery.HalfWidth, groundResolution));
        var belt = Task.Run(() =>
            GroundPainter.Paint(paint, Light, draft.Shadows, ArenaScenery.HalfWidth + ArenaScenery.BeltWidth, groundResolution / 2));
        var borderShadows = Task.Run(() => BorderShadowPainter.Paint(draft.Shadows));
        Solid = draft.BuildFaces(Light, Vector3.Zero, Quaternion.Identity);
        Ink = draft.Ink.Build();
        Houses = draft.Houses.Build();
        Halos = draft.Halos.Build();
        Sky = SkyDome.Build(place.Light.Sky, draft.Random);
        Ground = ground.GetAwaiter().GetResult();
        Belt = belt.GetAwaiter().GetResult();
        BorderShadows = borderShadows.GetAwaiter().GetResult();
    }

    public PlaceLight Light { get; }
    public SceneryMesh Solid { get; }
    public SceneryMesh Ink { get; }
    public SceneryMesh Houses { get; }
    public SceneryMesh Halos { get; }
    public SceneryMesh Sky { get; }
    public PackedTexture Ground { get; }

    /// <summary>The ground and what lies beyond its border, more roughly.</summary>
    public PackedTexture Belt { get; }

    /// <summary>Which shadows on both belong to which border, since they vanish with it: see <see cref="BorderShadowPainter"/>.</summary>
    public PackedTexture BorderShadows { get; }

    /// <summary>Takes a while, and as many threads as there are: call it in the background.</summary>
    public static PlaceModel Build(ArenaScenery place, int groundResolution = FinestGround) => new(place, groundResolution);
}
