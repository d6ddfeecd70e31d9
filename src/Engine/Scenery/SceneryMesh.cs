namespace Arena.Engine.Scenery;

/// <summary>Triangles sorted by <see cref="SceneryGroup"/>, so that a frame can leave out what it does not see.</summary>
public sealed class SceneryMesh
{
    private readonly int[] _groupEnds;

    internal SceneryMesh(SceneryVertex[] vertices, ushort[] indices, int[] groupEnds)
    {
        Vertices = vertices;
        Indices = indices;
        _groupEnds = groupEnds;
    }

    public SceneryVertex[] Vertices { get; }
    public ushort[] Indices { get; }
    public int TriangleCount => Indices.Length / 3;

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
}
