using Arena.Engine.Effects;
using Raylib_cs;

namespace Arena.Engine.Desktop.Effects;

/// <summary>Carries triangles that are new in every frame to the graphics card.</summary>
public sealed unsafe class TriangleStream : IDisposable
{
    /// <summary>Several in turn: never write what the card may still be reading.</summary>
    private const int BufferCount = 3;

    private readonly uint[] _arrays = new uint[BufferCount];
    private readonly uint[] _vertices = new uint[BufferCount];
    private readonly uint[] _indices = new uint[BufferCount];
    private readonly TriangleBuffer _triangles;
    private int _turn;

    public TriangleStream(TriangleBuffer triangles)
    {
        _triangles = triangles;
        for (var i = 0; i < BufferCount; i++)
        {
            _arrays[i] = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(_arrays[i]);
            _vertices[i] = Rlgl.LoadVertexBuffer(null, triangles.MostVertices * sizeof(EffectVertex), true);
            _indices[i] = Rlgl.LoadVertexBufferElement(null, triangles.MostIndices * sizeof(ushort), true);
            Rlgl.SetVertexAttribute(0, 3, Rlgl.FLOAT, false, sizeof(EffectVertex), 0);
            Rlgl.EnableVertexAttribute(0);
            Rlgl.SetVertexAttribute(1, 4, Rlgl.UNSIGNED_BYTE, true, sizeof(EffectVertex), sizeof(float) * 3);
            Rlgl.EnableVertexAttribute(1);
        }

        Rlgl.DisableVertexArray();
    }

    /// <summary>Uploads the triangles and makes them the ones that <see cref="Draw"/> takes from.</summary>
    public void Load()
    {
        _turn = (_turn + 1) % BufferCount;
        Rlgl.EnableVertexArray(_arrays[_turn]);
        fixed (EffectVertex* first = _triangles.Vertices) Rlgl.UpdateVertexBuffer(_vertices[_turn], first, _triangles.Vertices.Length * sizeof(EffectVertex), 0);
        fixed (ushort* first = _triangles.Indices) Rlgl.UpdateVertexBufferElements(_indices[_turn], first, _triangles.Indices.Length * sizeof(ushort), 0);
    }

    public void Draw(int firstIndex, int count) => Rlgl.DrawVertexArrayElements(firstIndex, count, null);

    public void Dispose()
    {
        for (var i = 0; i < BufferCount; i++)
        {
            Rlgl.UnloadVertexArray(_arrays[i]);
            Rlgl.UnloadVertexBuffer(_vertices[i]);
            Rlgl.UnloadVertexBuffer(_indices[i]);
        }
    }
}
