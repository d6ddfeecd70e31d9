/*
 * Puts scenery meshes on the graphics card when they are first drawn, and draws only the groups
 * asked for.
 */
using Arena.Engine.Scenery;

namespace Arena.Engine.Desktop.Scenery;

/// <summary>The meshes of places on the graphics card.</summary>
internal sealed class SceneryMeshes
{
    private readonly GpuCache<SceneryMesh, GpuMesh<SceneryVertex>> _meshes = new(Load);

    public void Draw(SceneryMesh mesh) => Draw(mesh, SceneryGroups.All);

    public void Draw(SceneryMesh mesh, SceneryGroups groups)
    {
        if (mesh.Indices.Length == 0) return;
        var copy = _meshes[mesh];
        // Each run is a first index and a count. The variable group keeps the place in the mesh
        // between calls, and the loop ends when NextRun finds no more.
        for (var group = 0; mesh.NextRun(groups, ref group, out var first, out var count);) copy.Draw(first, count);
    }

    public void Tidy() => _meshes.Tidy();

    public void Clear() => _meshes.Clear();

    private static GpuMesh<SceneryVertex> Load(SceneryMesh mesh) => new(
        mesh.Vertices,
        mesh.Indices,
        new(3),
        new(4, IsBytes: true),
        new(4, IsBytes: true),
        new(2));
}
