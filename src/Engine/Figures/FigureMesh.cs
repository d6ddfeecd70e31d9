using System.Runtime.InteropServices;
using Arena.Engine.Animation;

namespace Arena.Engine.Figures;

/// <summary>A point of a mesh in the bind pose. Four bones and their weights are packed into one number each, lowest byte first.</summary>
public readonly record struct FigureVertex(Vector3 Position, Vector3 Normal, Vector2 Texture, uint Bones, uint Weights);

/// <summary>A point of a mesh where it is seen in the world.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct PosedVertex(Vector3 Position, Vector3 Normal, Vector2 Texture);

/// <summary>Outward faces run clockwise in the left-handed world: normal = (c - a) x (b - a).</summary>
public sealed record FigureMesh(FigureVertex[] Vertices, ushort[] Indices)
{
    /// <summary>How many indices belong to the body; the rest is its own weapon.</summary>
    public int BodyIndexCount { get; init; } = Indices.Length;

    public int TriangleCount => Indices.Length / 3;

    /// <summary>Takes every vertex to its place in the world, as a figure's bones carry it.</summary>
    /// <param name="boneRows">Three rows for each bone, as renderers have them.</param>
    public void Pose(ReadOnlySpan<Vector4> boneRows, Span<PosedVertex> posed)
    {
        Span<Matrix4x4> bones = stackalloc Matrix4x4[Skeleton.BoneCount];
        for (var i = 0; i < bones.Length; i++) bones[i] = BoneRows.MatrixOf(boneRows, (Bone)i);
        for (var i = 0; i < Vertices.Length; i++)
        {
            ref readonly var vertex = ref Vertices[i];
            var place = bones[(byte)vertex.Bones];

            // The strongest bone comes first, and most vertices have no other.
            if ((byte)vertex.Weights < byte.MaxValue)
            {
                place *= (byte)vertex.Weights / 255f;
                for (var shift = 8; shift < 32 && (byte)(vertex.Weights >> shift) is > 0 and var weight; shift += 8)
                    place += bones[(byte)(vertex.Bones >> shift)] * (weight / 255f);
            }

            posed[i] = new(Vector3.Transform(vertex.Position, place), Vector3.TransformNormal(vertex.Normal, place), vertex.Texture);
        }
    }
}
