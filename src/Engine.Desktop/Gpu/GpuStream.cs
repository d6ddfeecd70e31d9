/*
 * Keeps several sets of buffers, each with room for a fixed number of vertices and indices. Load
 * moves on to the next set and overwrites it, and Draw reads the set loaded last, so a range is
 * valid only until the next Load. Indices come either once, through the constructor, or with each
 * Load.
 */
using Raylib_cs;

namespace Arena.Engine.Desktop.Gpu;

/// <summary>
/// Triangles that are new in every frame. Several buffers take turns, so that nothing is written which the card may still
/// be reading.
/// </summary>
public sealed unsafe class GpuStream<TVertex> : IDisposable where TVertex : unmanaged
{
    private const int BufferCount = 3;

    private readonly uint[] _arrays = new uint[BufferCount];
    private readonly uint[] _vertices = new uint[BufferCount];
    private readonly uint[] _indices = new uint[BufferCount];
    private int _turn;

    /// <summary>For vertices that always come in the same order.</summary>
    public GpuStream(int mostVertices, ReadOnlySpan<ushort> indices, params ReadOnlySpan<VertexField> fields)
        : this(mostVertices, indices.Length, fields)
    {
        // Every set needs the indices, since each of them gets its turn to be drawn.
        for (var i = 0; i < BufferCount; i++) LoadIndices(i, indices);
    }

    public GpuStream(int mostVertices, int mostIndices, params ReadOnlySpan<VertexField> fields)
    {
        for (var i = 0; i < BufferCount; i++)
        {
            _arrays[i] = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(_arrays[i]);
            // Null only reserves the room. Later loads write into it and can't enlarge it, so they
            // must keep to the given maximum.
            _vertices[i] = Rlgl.LoadVertexBuffer(null, mostVertices * sizeof(TVertex), true);
            VertexField.Describe(fields, sizeof(TVertex));
            _indices[i] = Rlgl.LoadVertexBufferElement(null, mostIndices * sizeof(ushort), true);
        }

        Rlgl.DisableVertexArray();
    }

    /// <summary>Uploads vertices for the calls of <see cref="Draw"/> that follow.</summary>
    public void Load(ReadOnlySpan<TVertex> vertices)
    {
        // Moves on before writing: from 0 the turns go 1, 2, 0, so a set just drawn is left alone
        // during the next two loads.
        _turn = (_turn + 1) % BufferCount;
        Rlgl.EnableVertexArray(_arrays[_turn]);
        fixed (TVertex* first = vertices) Rlgl.UpdateVertexBuffer(_vertices[_turn], first, vertices.Length * sizeof(TVertex), 0);
        Rlgl.DisableVertexArray();
    }

    public void Load(ReadOnlySpan<TVertex> vertices, ReadOnlySpan<ushort> indices)
    {
        Load(vertices);
        // Only after the vertices, whose Load changes the turn: both must land in the same set.
        LoadIndices(_turn, indices);
    }

    public void Draw(int firstIndex, int count)
    {
        if (count == 0) return;
        Rlgl.EnableVertexArray(_arrays[_turn]);
        Rlgl.DrawVertexArrayElements(firstIndex, count, null);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        for (var i = 0; i < BufferCount; i++)
        {
            Rlgl.UnloadVertexArray(_arrays[i]);
            Rlgl.UnloadVertexBuffer(_vertices[i]);
            Rlgl.UnloadVertexBuffer(_indices[i]);
        }
    }

    private void LoadIndices(int turn, ReadOnlySpan<ushort> indices)
    {
        // A vertex array remembers its index buffer, and updating binds that buffer. With another
        // array bound, that one would end up with the wrong indices.
        Rlgl.EnableVertexArray(_arrays[turn]);
        fixed (ushort* first = indices) Rlgl.UpdateVertexBufferElements(_indices[turn], first, indices.Length * sizeof(ushort), 0);
        Rlgl.DisableVertexArray();
    }
}
