/*
 * Collects tubes into shared vertex and index lists and hands them out as one mesh. Each Add
 * appends a grid of vertices, ring by ring, then the triangles between them, and notes which
 * indices the tube took. RemoveBuried works on the tubes added up to then, so whatever must stay
 * whole is added after it. Finish comes last and renumbers what is left.
 */
using Arena.Engine.Animation;

namespace Arena.Engine.Figures;

/// <summary>Turns the tubes of a figure into one mesh.</summary>
internal sealed class FigureMesher(Skeleton skeleton)
{
    /// <summary>
    /// Compared with the squared length of a cross product, which is twice the area: 1e-13 stands
    /// for about 0.16 square millimetres.
    /// </summary>
    private const float SmallestTriangle = 1e-13f;

    private readonly List<FigureVertex> _vertices = [];
    private readonly List<ushort> _indices = [];
    private readonly List<Range> _parts = [];

    public int IndexCount => _indices.Count;

    /// <summary>Without the vertices that no triangle needs.</summary>
    public FigureMesh Finish()
    {
        // New numbers go out in order of first use: indices 7, 3, 7 become 0, 1, 0. TryAdd leaves
        // a number already given alone. The order of triangles stays, so an IndexCount read
        // earlier still divides the finished mesh at the same place.
        var places = new Dictionary<ushort, ushort>();
        var indices = new ushort[_indices.Count];
        for (var i = 0; i < indices.Length; i++)
        {
            places.TryAdd(_indices[i], (ushort)places.Count);
            indices[i] = places[_indices[i]];
        }

        var vertices = new FigureVertex[places.Count];
        foreach (var (old, place) in places) vertices[place] = _vertices[old];
        return new(vertices, indices);
    }

    public void Add(TubeSurface surface)
    {
        var (normals, isInsideOut) = NormalsOf(surface);
        var first = _vertices.Count;
        // The column after the last segment lies on the seam: it repeats the first column's
        // normal, hence the remainder, but has its own texture place at the far edge.
        for (var ring = 0; ring < surface.Rings.Length; ring++)
            for (var column = 0; column < surface.Columns; column++)
                _vertices.Add(VertexAt(surface, ring, column, normals[ring, column % surface.Tube.Segments] * (isInsideOut ? -1 : 1)));
        var firstIndex = _indices.Count;
        // Mirroring a left tube reverses its winding, and so does being inside out. When both
        // apply they cancel, and the faces need no turning.
        AddFaces(surface, first, isInsideOut != surface.Tube.IsLeft);
        _parts.Add(firstIndex.._indices.Count);
    }

    /// <summary>Leaves out what nobody can see of the parts so far.</summary>
    public void RemoveBuried()
    {
        BuriedFaces.Remove(_vertices, _indices, _parts);
        // The ranges describe the index list before the removal, so they must not be used again.
        _parts.Clear();
    }

    private FigureVertex VertexAt(TubeSurface surface, int ring, int column, Vector3 normal)
    {
        var tube = surface.Tube;
        var point = surface[ring, column];
        // Weights are taken from the point before the skeleton warps it. Mirroring comes last, so
        // everything up to here works on the right side.
        var (bones, weights) = tube.Weights(point, surface.Rings[ring].Mark).Pack(tube.IsLeft);
        var place = skeleton.Warp(point);
        // Normals of opposite faces can cancel out, and normalizing a zero sum would give NaN, so
        // such a point gets straight up.
        normal = normal.LengthSquared() < 1e-14f ? Vector3.UnitY : Vector3.Normalize(normal);
        if (tube.IsLeft)
        {
            place.X = -place.X;
            normal.X = -normal.X;
        }

        return new(place, normal, TextureAt(surface, ring, column), bones, weights);
    }

    private static Vector2 TextureAt(TubeSurface surface, int ring, int column)
    {
        var tube = surface.Tube;
        // The middle of the swatch's cell serves all vertices, so the tube has one flat colour.
        if (tube.Part == BodyPart.Swatch) return AtlasLayout.Of(tube.Swatch).At(0.5f, 0.5f);
        var across = AtlasLayout.Across(tube.Part, column / (float)tube.Segments);
        return AtlasLayout.Of(tube.Part, tube.IsLeft).Inner.At(across, surface.Heights[ring]);
    }

    /// <summary>Sums of the faces' normals, and whether they point into the tube.</summary>
    private static (Vector3[,] Normals, bool IsInsideOut) NormalsOf(TubeSurface surface)
    {
        var segments = surface.Tube.Segments;
        var rings = surface.Rings;
        var normals = new Vector3[rings.Length, segments];
        var outwards = 0f;
        for (var ring = 0; ring + 1 < rings.Length; ring++)
        {
            var middle = (rings[ring].Centre + rings[ring + 1].Centre) / 2;
            for (var column = 0; column < segments; column++)
            {
                var (a, b) = (surface[ring, column], surface[ring + 1, column]);
                var (c, d) = (surface[ring + 1, column + 1], surface[ring, column + 1]);
                // The cross product of the diagonals is as long as twice the face's area, so large
                // faces weigh more in the sums.
                var normal = Vector3.Cross(c - a, d - b);
                var next = (column + 1) % segments;
                normals[ring, column] += normal;
                normals[ring + 1, column] += normal;
                normals[ring + 1, next] += normal;
                normals[ring, next] += normal;
                // Positive where the normal points away from the tube's middle. Only the sign of
                // the total counts, so a few odd faces don't turn the tube.
                outwards += Vector3.Dot(normal, (a + b + c + d) / 4 - middle);
            }
        }

        if (rings[0].IsTip) ShareNormal(normals, 0, segments);
        if (rings[^1].IsTip) ShareNormal(normals, rings.Length - 1, segments);
        return (normals, outwards < 0);
    }

    /// <summary>All points of a closed tip move out as one, or the ink's hull would open there.</summary>
    private static void ShareNormal(Vector3[,] normals, int ring, int segments)
    {
        var sum = Vector3.Zero;
        for (var column = 0; column < segments; column++) sum += normals[ring, column];
        for (var column = 0; column < segments; column++) normals[ring, column] = sum;
    }

    private void AddFaces(TubeSurface surface, int first, bool isTurned)
    {
        for (var ring = 0; ring + 1 < surface.Rings.Length; ring++)
        {
            for (var column = 0; column < surface.Tube.Segments; column++)
            {
                // With first 100, 9 columns, ring 2 and column 3, a is 121 and b is 130; the
                // triangles are 121, 130, 131 and 121, 131, 122.
                var a = first + ring * surface.Columns + column;
                var b = a + surface.Columns;
                AddTriangle(a, b, b + 1, isTurned);
                AddTriangle(a, b + 1, a + 1, isTurned);
            }
        }
    }

    private void AddTriangle(int a, int b, int c, bool isTurned)
    {
        var corner = _vertices[a].Position;
        // Rings drawn together to a point give triangles without area. Vertices left unused by
        // this are dropped in Finish.
        if (Vector3.Cross(_vertices[b].Position - corner, _vertices[c].Position - corner).LengthSquared() < SmallestTriangle) return;
        _indices.Add((ushort)a);
        _indices.Add((ushort)(isTurned ? b : c));
        _indices.Add((ushort)(isTurned ? c : b));
    }
}
