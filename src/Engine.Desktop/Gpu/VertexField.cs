using Raylib_cs;

namespace Arena.Engine.Desktop.Gpu;

/// <summary>One field of a vertex, in the order of the shader's locations.</summary>
/// <param name="IsBytes">Each part is a byte, which the shader reads as 0 to 1.</param>
public readonly record struct VertexField(int Count, bool IsBytes = false)
{
    private int Size => Count * (IsBytes ? 1 : 4);

    /// <summary>Tells the card how the vertices of the current buffer are made up.</summary>
    internal static void Describe(ReadOnlySpan<VertexField> fields, int vertexSize)
    {
        var offset = 0;
        for (var i = 0; i < fields.Length; i++)
        {
            var field = fields[i];
            var kind = field.IsBytes ? Rlgl.UNSIGNED_BYTE : Rlgl.FLOAT;
            Rlgl.SetVertexAttribute((uint)i, field.Count, kind, field.IsBytes, vertexSize, offset);
            Rlgl.EnableVertexAttribute((uint)i);
            offset += field.Size;
        }
    }
}
