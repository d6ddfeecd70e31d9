namespace Arena.Engine.Scenery;

/// <summary>Collects corners and triangles for one mesh.</summary>
internal sealed class SceneryMeshBuilder
{
    private readonly List<SceneryVertex> _vertices = [];
    private readonly List<ushort>[] _indices = new List<ushort>[SceneryGroups.Count];

    public SceneryMeshBuilder()
    {
        for (var i = 0; i < _indices.Length; i++) _indices[i] = [];
    }

    public int Add(Vector3 position, Vector3 normal, Vector4 color, Vector2 detail)
    {
        if (_vertices.Count > ushort.MaxValue)
            throw new InvalidOperationException(
                $"A mesh has at most {ushort.MaxValue + 1} corners. Build the place of fewer or rougher parts.");
        _vertices.Add(new(position, normal, color, detail));
        return _vertices.Count - 1;
    }

    public void Triangle(int group, int a, int b, int c)
    {
        var indices = _indices[group];
        indices.Add((ushort)a);
        indices.Add((ushort)b);
        indices.Add((ushort)c);
    }

    public void Quad(int group, int a, int b, int c, int d)
    {
        Triangle(group, a, b, c);
        Triangle(group, a, c, d);
    }

    public SceneryMesh Build()
    {
        var ends = new int[_indices.Length];
        var all = new List<ushort>(_indices.Sum(group => group.Count));
        for (var i = 0; i < ends.Length; i++)
        {
            all.AddRange(_indices[i]);
            ends[i] = all.Count;
        }

        return new([.. _vertices], [.. all], ends);
    }
}
