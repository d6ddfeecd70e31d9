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
internal sealed class PosedFigures
{
    /// <summary>As many as indices can tell apart: some twenty figures at their finest.</summary>
    private const int MostVertices = 1 << 16;

    /// <summary>A closed surface has twice as many triangles as vertices.</summary>
    private const int IndicesPerVertex = 6;

    // A small window shows hardly anybody at his finest and does with half the room.
    private PosedVertex[] _vertices = new PosedVertex[MostVertices / 2];
    private ushort[] _indices = new ushort[MostVertices / 2 * IndicesPerVertex];
    private GpuStream<PosedVertex>? _stream;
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
    public void Load()
    {
        _stream ??= new(_vertices.Length, _indices.Length, new(3), new(3), new(2));
        _stream.Load(_vertices.AsSpan(0, _vertexCount), _indices.AsSpan(0, _indexCount));
    }

    public void Draw(FigureTriangles triangles) => _stream!.Draw(triangles.FirstIndex, triangles.Count);

    public void DrawAll() => _stream!.Draw(0, _indexCount);

    /// <summary>Draws next to nothing, for a driver that compiles a shader only then.</summary>
    public void WarmUp()
    {
        (_vertexCount, _indexCount) = (3, 3);
        Load();
        DrawAll();
    }

    private bool Add(FigureMesh mesh, ReadOnlySpan<ushort> indices, ReadOnlySpan<Vector4> bones)
    {
        if (!HasRoom()) Grow();
        if (!HasRoom()) return false;
        mesh.Pose(bones, _vertices.AsSpan(_vertexCount));
        var target = _indices.AsSpan(_indexCount, indices.Length);
        for (var i = 0; i < target.Length; i++) target[i] = (ushort)(indices[i] + _vertexCount);
        _vertexCount += mesh.Vertices.Length;
        _indexCount += indices.Length;
        return true;

        bool HasRoom() => _vertexCount + mesh.Vertices.Length <= _vertices.Length;
    }

    private void Grow()
    {
        if (_vertices.Length == MostVertices) return;
        Array.Resize(ref _vertices, MostVertices);
        Array.Resize(ref _indices, MostVertices * IndicesPerVertex);
        _stream?.Dispose();
        _stream = null;
    }
}
