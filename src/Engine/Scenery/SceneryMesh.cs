namespace Arena.Engine.Scenery;

/// <summary>Triangles sorted into <see cref="SceneryGroups"/>, so that a frame can leave out what it does not see.</summary>
public sealed class SceneryMesh
{
    private readonly int[] _groupEnds;
    private readonly Vector2[][] _footprints;

    internal SceneryMesh(SceneryVertex[] vertices, ushort[] indices, int[] groupEnds)
    {
        Vertices = vertices;
        Indices = indices;
        _groupEnds = groupEnds;
        _footprints = new Vector2[groupEnds.Length][];
        for (var group = 0; group < _footprints.Length; group++) _footprints[group] = FindFootprint(group);
    }

    public SceneryVertex[] Vertices { get; }
    public ushort[] Indices { get; }
    public int TriangleCount => Indices.Length / 3;

    /// <summary>The outline of a group as seen from above. Null for an empty one.</summary>
    public ReadOnlySpan<Vector2> FootprintOf(int group) => _footprints[group];

    /// <summary>Finds the next stretch of indices that is wanted, from a group on. For going through them without garbage.</summary>
    public bool NextRun(SceneryGroups wanted, ref int group, out int first, out int count)
    {
        while (group < _groupEnds.Length && !wanted.Has(group)) group++;
        first = StartOf(group);
        var isFound = group < _groupEnds.Length;
        while (group < _groupEnds.Length && wanted.Has(group)) group++;
        count = StartOf(group) - first;
        return isFound;
    }

    private int StartOf(int group) => group == 0 ? 0 : _groupEnds[group - 1];

    private Vector2[] FindFootprint(int group)
    {
        var points = new Vector2[StartOf(group + 1) - StartOf(group)];
        for (var i = 0; i < points.Length; i++)
        {
            var corner = Vertices[Indices[StartOf(group) + i]].Position;
            points[i] = new(corner.X, corner.Z);
        }

        return [.. ConvexOutline.Around(points)];
    }
}
