/*
 * Builds a named arena in its own World and answers questions about it for the tests. The
 * constructor sets up the layers, builds and activates the template and runs two frames, after
 * which collisions and navigation can be queried. IsFreeFor asks the physics, while DistanceSeen
 * tests the triangles of the solid mesh and ignores colliders.
 */
using Arena.Content.Arenas;
using Arena.Engine.Scenery;

namespace Arena.Content.Tests.Arenas;

/// <summary>An arena as it stands in a running world, and its picture.</summary>
internal sealed class BuiltArena
{
    /// <summary>
    /// Shared by all instances, so tests of the same place can reuse its model.
    /// </summary>
    private static readonly PlaceLibrary Library = new();

    public BuiltArena(string name)
    {
        Place = ArenaList.Named(name);
        ArenaLayers.SetUp(World.Physics.Matrix, World.Layers);
        Root = ArenaTemplate.Of(Place, Library).Build(World);
        Root.SetActive(true);
        World.Loop.StepFrames(2);
    }

    /// <summary>
    /// Initialized before the constructor's body, which already relies on it.
    /// </summary>
    public World World { get; } = new(new() { Layers = ArenaLayers.CreateTable(), Seed = 1 });
    public ArenaScenery Place { get; }
    public SceneObject Root { get; }
    /// <summary>
    /// Blocks until the library has the model ready.
    /// </summary>
    public PlaceModel Model => Library.Get(Place).Result;

    /// <summary>Whether somebody as wide as a hero can stand there.</summary>
    public bool IsFreeFor(string layer, Vector3 point)
    {
        const float radius = 0.35f;
        var mask = World.Physics.Matrix.MaskOf(World.Layers[layer]);
        // Room for one collider is enough, since a single overlap already means that the place is
        // taken. The point's own height is replaced by 1.
        return World.Physics.OverlapSphere(point with { Y = 1 }, radius, mask, new Collider[1]) == 0;
    }

    /// <summary>Distance to the first thing seen in a direction, or infinity.</summary>
    public float DistanceSeen(Vector3 from, Vector3 direction)
    {
        var mesh = Model.Solid;
        var nearest = float.PositiveInfinity;
        // Each three indices form a triangle; the nearest hit wins, and infinity remains if there
        // is none.
        for (var i = 0; i < mesh.Indices.Length; i += 3)
            nearest = MathF.Min(nearest, Hit(from, direction, Corner(i), Corner(i + 1), Corner(i + 2)));
        return nearest;

        Vector3 Corner(int index) => mesh.Vertices[mesh.Indices[index]].Position;
    }

    /// <summary>
    /// Intersects a ray with a triangle from either side; the distance counts in lengths of the
    /// direction. For corners (0,0,0), (1,0,0), (0,1,0), a start at (0.25,0.25,-2) and direction
    /// (0,0,1), volume is -1, u and v are 0.25 and the distance is 2.
    /// </summary>
    private static float Hit(Vector3 from, Vector3 direction, Vector3 a, Vector3 b, Vector3 c)
    {
        var (ab, ac) = (b - a, c - a);
        var across = Vector3.Cross(direction, ac);
        var volume = Vector3.Dot(ab, across);
        // A ray parallel to the triangle, or a triangle without area, would lead to a division by
        // almost 0.
        if (MathF.Abs(volume) < 1e-9f) return float.PositiveInfinity;
        var toStart = from - a;
        var u = Vector3.Dot(toStart, across) / volume;
        var up = Vector3.Cross(toStart, ab);
        var v = Vector3.Dot(direction, up) / volume;
        var distance = Vector3.Dot(ac, up) / volume;
        return u >= 0 && v >= 0 && u + v <= 1 && distance > 0 ? distance : float.PositiveInfinity;
    }
}
