/*
 * Uploads vertices and indices once and draws all or part of them through a vertex array that
 * remembers both. The buffers last until Dispose, after which nothing may be drawn.
 */
using Raylib_cs;

namespace Arena.Engine.Desktop.Gpu;

/// <summary>Triangles on the graphics card. Outward faces run clockwise in the left-handed world: normal = (c - a) x (b - a).</summary>
public sealed unsafe class GpuMesh<TVertex> : IDisposable where TVertex : unmanaged
{
    private readonly uint _array;
    private readonly uint _vertices;
    private readonly uint _indices;

    public GpuMesh(ReadOnlySpan<TVertex> vertices, ReadOnlySpan<ushort> indices, params ReadOnlySpan<VertexField> fields)
    {
        _array = Rlgl.LoadVertexArray();
        // Must be bound while the buffers are loaded: it records the vertex layout and the index
        // buffer, so that Draw has to bind nothing else.
        Rlgl.EnableVertexArray(_array);
        fixed (TVertex* first = vertices) _vertices = Rlgl.LoadVertexBuffer(first, sizeof(TVertex) * vertices.Length, false);
        VertexField.Describe(fields, sizeof(TVertex));
        fixed (ushort* first = indices) _indices = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
        IndexCount = indices.Length;
    }

    public int IndexCount { get; }

    public void Draw() => Draw(0, IndexCount);

    public void Draw(int firstIndex, int count)
    {
        if (count == 0) return;
        Rlgl.EnableVertexArray(_array);
        // The start counts indices, not bytes, and null means that they come from the bound
        // buffer.
        Rlgl.DrawVertexArrayElements(firstIndex, count, null);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_vertices);
        Rlgl.UnloadVertexBuffer(_indices);
    }
}
