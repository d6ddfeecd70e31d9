using System.Runtime.InteropServices;

namespace Arena.Engine.Figures;

/// <summary>A point of a mesh in the bind pose. Four bones and their weights are packed into one number each, lowest byte first.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct FigureVertex(Vector3 Position, Vector3 Normal, Vector2 Texture, uint Bones, uint Weights);

/// <summary>Outward faces run clockwise in the left-handed world: normal = (c - a) x (b - a).</summary>
public sealed record FigureMesh(FigureVertex[] Vertices, ushort[] Indices)
{
    /// <summary>How many indices belong to the body; the rest is its own weapon.</summary>
    public int BodyIndexCount { get; init; } = Indices.Length;

    public int TriangleCount => Indices.Length / 3;
}
