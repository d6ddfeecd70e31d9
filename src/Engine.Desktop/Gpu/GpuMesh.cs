using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Arena.Engine.Desktop.Gpu;

/// <summary>One field of a vertex, in the order of the shader's locations.</summary>
public readonly record struct VertexField(int Count, bool IsBytes = false, bool IsNormalized = false)
{
    public int Size => Count * (IsBytes ? 1 : 4);
}

/// <summary>Triangles on the graphics card. Outward faces run clockwise in the left-handed world: normal = (c - a) x (b - a).</summary>
public sealed unsafe class GpuMesh<TVertex> : IDisposable where TVertex : unmanaged
{
    private readonly uint _array;
    private readonly uint _vertices;
    private readonly uint _indices;

    public GpuMesh(ReadOnlySpan<TVertex> vertices, ReadOnlySpan<ushort> indices, params ReadOnlySpan<VertexField> fields)
    {
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        fixed (TVertex* first = vertices) _vertices = Rlgl.LoadVertexBuffer(first, sizeof(TVertex) * vertices.Length, false);
        var offset = 0;
        for (var i = 0; i < fields.Length; i++)
        {
            var field = fields[i];
            var kind = field.IsBytes ? Rlgl.UNSIGNED_BYTE : Rlgl.FLOAT;
            Rlgl.SetVertexAttribute((uint)i, field.Count, kind, field.IsNormalized, Unsafe.SizeOf<TVertex>(), offset);
            Rlgl.EnableVertexAttribute((uint)i);
            offset += field.Size;
        }

        fixed (ushort* first = indices) _indices = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
        IndexCount = indices.Length;
    }

    public int IndexCount { get; }

    /// <summary>Replaces vertices in place; their number stays.</summary>
    public void Update(ReadOnlySpan<TVertex> vertices)
    {
        fixed (TVertex* first = vertices) Rlgl.UpdateVertexBuffer(_vertices, first, sizeof(TVertex) * vertices.Length, 0);
    }

    public void Draw() => Draw(0, IndexCount);

    public void Draw(int firstIndex, int count)
    {
        if (count == 0) return;
        Rlgl.EnableVertexArray(_array);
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
