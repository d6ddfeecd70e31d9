using System.Runtime.InteropServices;

namespace Arena.Engine.Effects;

[StructLayout(LayoutKind.Sequential)]
public readonly record struct EffectVertex(Vector3 Position, uint Color);

/// <summary>Indices that are drawn in one go: solid ones without blending, dotted ones apart.</summary>
public readonly record struct TriangleRun(int FirstIndex, bool IsDotted);

/// <summary>All flat triangles of one picture; what comes later lies on top. What does not fit is left out.</summary>
public sealed class TriangleBuffer(int capacity)
{
    private const int MostRuns = 200;

    private readonly EffectVertex[] _vertices = new EffectVertex[capacity];
    private readonly ushort[] _indices = new ushort[capacity * 2];
    private readonly TriangleRun[] _runs = new TriangleRun[MostRuns];
    private int _vertexCount;
    private int _indexCount;
    private int _runCount;

    public ReadOnlySpan<EffectVertex> Vertices => _vertices.AsSpan(0, _vertexCount);
    public ReadOnlySpan<ushort> Indices => _indices.AsSpan(0, _indexCount);
    public ReadOnlySpan<TriangleRun> Runs => _runs.AsSpan(0, _runCount);
    public int MostVertices => _vertices.Length;
    public int MostIndices => _indices.Length;
    public int Count => _indexCount / 3;

    public void Clear() => _vertexCount = _indexCount = _runCount = 0;

    /// <summary>Prepares for so many corners and triangles of one tone, and returns the number of the next corner, or -1.</summary>
    public int Begin(int corners, int triangles, EffectColor tone)
    {
        if (tone.IsGone || _vertexCount + corners > MostVertices || _indexCount + triangles * 3 > MostIndices) return -1;
        if (_runCount == 0 || _runs[_runCount - 1].IsDotted == tone.IsSolid)
        {
            if (_runCount == MostRuns) return -1;
            _runs[_runCount++] = new(_indexCount, !tone.IsSolid);
        }

        return _vertexCount;
    }

    public void Corner(Vector3 position, EffectColor tone) => _vertices[_vertexCount++] = new(position, tone.Packed);

    public void Triangle(int a, int b, int c)
    {
        _indices[_indexCount] = (ushort)a;
        _indices[_indexCount + 1] = (ushort)b;
        _indices[_indexCount + 2] = (ushort)c;
        _indexCount += 3;
    }
}
