using Arena.Engine.Figures;

namespace Arena.Engine.Desktop.Figures;

/// <summary>Which part of <see cref="PosedFigures"/> is one figure.</summary>
internal readonly record struct FigureTriangles(int FirstIndex, int Count)
{
    public int End => FirstIndex + Count;
}

/// <summary>
/// Figures in their poses, made once for all passes, which can draw neighbours in one go. A shader could bend them as well, but without
/// a graphics card it takes ten times as long.
/// </summary>
/// <param name="mostVertices">Indices can tell 65,536 apart, which is some twenty figures at their finest.</param>
internal sealed class PosedFigures(int mostVertices)
{
    /// <summary>A closed surface has twice as many triangles as vertices.</summary>
    private readonly ushort[] _indices = new ushort[mostVertices * 6];

    private readonly PosedVertex[] _vertices = new PosedVertex[mostVertices];
    private readonly GpuStream<PosedVertex> _stream = new(mostVertices, mostVertices * 6, new(3), new(3), new(2));
    private int _vertexCount;
    private int _indexCount;

    public void Clear() => _vertexCount = _indexCount = 0;

    /// <summary>Give it the near ones first: what doesn't fit any more is left out.</summary>
    public FigureTriangles Add(GpuFigure figure, FigureRenderer renderer, FigureDetail detail)
    {
        var first = _indexCount;
        var mesh = figure.Mesh(detail);
        var bones = renderer.Bones;
        var isOwn = figure.Owns(renderer.Weapon);
        var isAdded = Add(mesh, isOwn ? mesh.Indices : mesh.Indices.AsSpan(0, mesh.BodyIndexCount), bones);
        if (isAdded && !isOwn && renderer.Weapon is { } weapon && figure.Held(weapon) is var held) Add(held, held.Indices, bones);
        return new(first, _indexCount - first);
    }

    /// <summary>Uploads all of them for the calls of <see cref="Draw"/> that follow.</summary>
    public void Load() => _stream.Load(_vertices.AsSpan(0, _vertexCount), _indices.AsSpan(0, _indexCount));

    public void Draw(FigureTriangles triangles) => _stream.Draw(triangles.FirstIndex, triangles.Count);

    public void DrawAll() => _stream.Draw(0, _indexCount);

    /// <summary>Draws next to nothing, for a driver that compiles a shader only then.</summary>
    public void WarmUp()
    {
        _stream.Load(new PosedVertex[3], [0, 1, 2]);
        _stream.Draw(0, 3);
    }

    private bool Add(FigureMesh mesh, ReadOnlySpan<ushort> indices, ReadOnlySpan<Vector4> bones)
    {
        if (_vertexCount + mesh.Vertices.Length > _vertices.Length || _indexCount + indices.Length > _indices.Length) return false;
        mesh.Pose(bones, _vertices.AsSpan(_vertexCount));
        var target = _indices.AsSpan(_indexCount, indices.Length);
        for (var i = 0; i < target.Length; i++) target[i] = (ushort)(indices[i] + _vertexCount);
        _vertexCount += mesh.Vertices.Length;
        _indexCount += indices.Length;
        return true;
    }
}
