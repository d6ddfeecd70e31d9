namespace Arena.Engine.Figures;

/// <summary>
/// Takes away faces inside another part that moves exactly as they do, such as skin under a helmet. Nobody ever sees them, and without
/// a graphics card each takes its time.
/// </summary>
internal static class BuriedFaces
{
    // Along no axis of a figure, so that it meets hardly any edge.
    private static readonly Vector3 AnyWay = Vector3.Normalize(new(0.31f, 0.83f, 0.47f));

    /// <param name="parts">The indices of each closed surface.</param>
    public static void Remove(List<FigureVertex> vertices, List<ushort> indices, IReadOnlyList<Range> parts)
    {
        var isInside = new bool[vertices.Count];
        var isBuried = new bool[indices.Count / 3];
        var all = indices.ToArray();
        foreach (var range in parts)
        {
            var part = all.AsSpan(range);
            if (part.Length == 0 || RigidBoneOf(part, vertices) is not { } bone) continue;
            FindInside(part, bone, vertices, isInside);
            for (var face = 0; face < isBuried.Length; face++)
            {
                // A part's own faces lie on it, not in it.
                var (a, b, c) = (all[face * 3], all[face * 3 + 1], all[face * 3 + 2]);
                isBuried[face] |= !IsWithin(face * 3, range) && isInside[a] && isInside[b] && isInside[c];
            }
        }

        indices.Clear();
        for (var face = 0; face < isBuried.Length; face++)
            if (!isBuried[face])
                indices.AddRange(all.AsSpan(face * 3, 3));
    }

    private static bool IsWithin(int index, Range range) => index >= range.Start.Value && index < range.End.Value;

    /// <summary>Null for a part that bends.</summary>
    private static uint? RigidBoneOf(ReadOnlySpan<ushort> part, List<FigureVertex> vertices)
    {
        var bone = BoneOf(vertices[part[0]]);
        foreach (var index in part)
            if (BoneOf(vertices[index]) != bone)
                return null;
        return bone;
    }

    private static uint? BoneOf(in FigureVertex vertex) => (vertex.Weights & 255) == 255 ? vertex.Bones & 255 : null;

    private static void FindInside(ReadOnlySpan<ushort> part, uint bone, List<FigureVertex> vertices, bool[] isInside)
    {
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var index in part)
        {
            min = Vector3.Min(min, vertices[index].Position);
            max = Vector3.Max(max, vertices[index].Position);
        }

        for (var i = 0; i < isInside.Length; i++)
        {
            var point = vertices[i].Position;
            isInside[i] = BoneOf(vertices[i]) == bone && Vector3.Clamp(point, min, max) == point && IsInside(point, part, vertices);
        }
    }

    /// <summary>From within a closed surface, every way out crosses it an odd number of times.</summary>
    private static bool IsInside(Vector3 point, ReadOnlySpan<ushort> part, List<FigureVertex> vertices)
    {
        var isInside = false;
        for (var i = 0; i < part.Length; i += 3)
        {
            var corner = vertices[part[i]].Position;
            var (side, otherSide) = (vertices[part[i + 1]].Position - corner, vertices[part[i + 2]].Position - corner);
            var across = Vector3.Cross(AnyWay, otherSide);
            var size = Vector3.Dot(side, across);
            if (size == 0) continue;
            var from = point - corner;
            var u = Vector3.Dot(from, across) / size;
            var turned = Vector3.Cross(from, side);
            var v = Vector3.Dot(AnyWay, turned) / size;
            if (u >= 0 && v >= 0 && u + v <= 1 && Vector3.Dot(otherSide, turned) / size > 0) isInside = !isInside;
        }

        return isInside;
    }
}
