/*
 * Keeps the transform of each bone as three Vector4, which are the first three columns of a
 * Matrix4x4. The fourth column is not stored and counts as 0, 0, 0, 1, so only moves, turns,
 * scales and shears fit, no perspective. Put and Fill write the rows, Then and Move change them in
 * place, and Apply and MatrixOf read them; all find a bone at three times its number.
 */
using Arena.Engine.Animation;

namespace Arena.Engine.Figures;

/// <summary>Three rows for each bone take a point of the bind pose to the world.</summary>
internal static class BoneRows
{
    public const int Count = Skeleton.BoneCount * 3;

    public static Vector3 Apply(ReadOnlySpan<Vector4> rows, Bone bone, Vector3 point)
    {
        var row = (int)bone * 3;
        // The 1 lets the W of each row add the translation.
        var from = new Vector4(point, 1);
        return new(Vector4.Dot(rows[row], from), Vector4.Dot(rows[row + 1], from), Vector4.Dot(rows[row + 2], from));
    }

    public static Matrix4x4 MatrixOf(ReadOnlySpan<Vector4> rows, Bone bone)
    {
        var row = (int)bone * 3;
        var (x, y, z) = (rows[row], rows[row + 1], rows[row + 2]);
        return new(x.X, y.X, z.X, 0, x.Y, y.Y, z.Y, 0, x.Z, y.Z, z.Z, 0, x.W, y.W, z.W, 1);
    }

    /// <summary>Puts everything into one place, unbent.</summary>
    public static void Fill(Span<Vector4> rows, in Matrix4x4 place)
    {
        for (var bone = 0; bone < Skeleton.BoneCount; bone++) Put(rows, (Bone)bone, place);
    }

    public static void Put(Span<Vector4> rows, Bone bone, in Matrix4x4 place)
    {
        var row = (int)bone * 3;
        rows[row] = new(place.M11, place.M21, place.M31, place.M41);
        rows[row + 1] = new(place.M12, place.M22, place.M32, place.M42);
        rows[row + 2] = new(place.M13, place.M23, place.M33, place.M43);
    }

    /// <summary>Moves a bone on in the world.</summary>
    public static void Then(Span<Vector4> rows, Bone bone, in Matrix4x4 next)
    {
        var row = (int)bone * 3;
        // All three old rows are copied first, because each new one is mixed from all of them. The
        // result is the old transform followed by next.
        var (x, y, z) = (rows[row], rows[row + 1], rows[row + 2]);
        rows[row] = x * next.M11 + y * next.M21 + z * next.M31 + new Vector4(0, 0, 0, next.M41);
        rows[row + 1] = x * next.M12 + y * next.M22 + z * next.M32 + new Vector4(0, 0, 0, next.M42);
        rows[row + 2] = x * next.M13 + y * next.M23 + z * next.M33 + new Vector4(0, 0, 0, next.M43);
    }

    /// <summary>Moves the whole figure.</summary>
    public static void Move(Span<Vector4> rows, Vector3 way)
    {
        // Shifting W alone moves every bone without turning it. The length must be a multiple of
        // three.
        for (var row = 0; row < rows.Length; row += 3)
        {
            rows[row].W += way.X;
            rows[row + 1].W += way.Y;
            rows[row + 2].W += way.Z;
        }
    }
}
