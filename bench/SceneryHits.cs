/*
 * Tests whether scenery stands between an eye and a point, by trying a line against triangles. The
 * constructor turns the place and its props into one list of triangles in world coordinates, each
 * marked with the group it is seen with. LookFrom picks those that matter for one eye, and Hits
 * tries only these. Call LookFrom first, and again when the eye moves or a prop's Presence
 * changes; before the first call Hits finds nothing.
 */
using Arena.Engine.Drawing;
using Arena.Engine.Scenery;

namespace Arena.Bench;

/// <summary>Finds out what of an arena's picture lies before a point, without drawing it.</summary>
internal sealed class SceneryHits
{
    private readonly List<Triangle> _all = [];
    private readonly List<Triangle> _near = [];
    private Vector3 _eye;

    public SceneryHits(PlaceModel model, DrawingWorld drawing)
    {
        for (var group = 0; group < SceneryGroups.Count; group++)
        {
            Add(model.Solid, group, Matrix4x4.Identity, group, isInk: false);
            Add(model.Ink, group, Matrix4x4.Identity, group, isInk: true);
        }

        foreach (var prop in drawing.Of<PropRenderer>().Cast<PropRenderer>())
            for (var group = 0; group < SceneryGroups.Count; group++)
            {
                // Taken from where the prop stands, not from the group of its mesh, so that
                // LookFrom drops the prop along with that border.
                var side = SideOf(prop.Transform.Position);
                Add(prop.ModelIn(model.Light).Solid, group, prop.Transform.Matrix, side, isInk: false, prop);
                Add(prop.ModelIn(model.Light).Ink, group, prop.Transform.Matrix, side, isInk: true, prop);
            }
    }

    public string Name = "";
    public string Last = "";

    public void LookFrom(Vector3 eye)
    {
        _eye = eye;
        _near.Clear();
        // The renderer looks through what hangs over the ground.
        var gone = Sides.All.ToArray().Where(side => SceneryView.IsBeyond(eye, side)).Select(SceneryGroups.BorderOf).ToArray();
        // Left out are props with a Presence under 0.6, triangles out of reach, borders that are
        // looked through and, for an eye above 4, the place's own middle. A triangle with a radius
        // of 0.5 is within reach while its middle is nearer than 8.5.
        foreach (var triangle in _all)
            if (triangle.Prop is not { Presence: < 0.6f } && Vector3.Distance(triangle.Middle, eye) < triangle.Radius + 8 && !gone.Contains(triangle.Group)
                && !(triangle.Group == SceneryGroups.Middle && triangle.Prop is null && eye.Y > 4))
                _near.Add(triangle);
    }

    /// <summary>Whether something lies on the way to a point, or a share of it.</summary>
    public bool Hits(Vector3 point, float share)
    {
        // Not scaled to length 1, so a share of 1 means the point itself and 0.9 ignores the last
        // tenth of the way.
        var way = point - _eye;
        foreach (var triangle in _near)
            if (triangle.IsHit(_eye, way, share))
            {
                // This is the first hit found, which needn't be the nearest.
                Last = $"{triangle.Group} {triangle.Middle}";
                return true;
            }

        return false;
    }

    /// <summary>Loose things on a border are seen with it.</summary>
    private static int SideOf(Vector3 position)
    {
        foreach (var side in Sides.All)
            if (Vector3.Dot(position, side.Outward()) > ArenaScenery.HalfWidth - 0.3f)
                return SceneryGroups.BorderOf(side);
        return SceneryGroups.Middle;
    }

    /// <summary>
    /// The group picks the run of indices, while seenWith is what the triangles are stored under. A
    /// group without a run adds nothing.
    /// </summary>
    private void Add(SceneryMesh mesh, int group, Matrix4x4 place, int seenWith, bool isInk, PropRenderer? prop = null)
    {
        var first = group;
        if (!mesh.NextRun(default(SceneryGroups).With(group), ref first, out var start, out var count)) return;
        for (var i = start; i < start + count; i += 3)
            _all.Add(new(Corner(i), Corner(i + 1), Corner(i + 2), seenWith, isInk, prop));

        Vector3 Corner(int index) => Vector3.Transform(mesh.Vertices[mesh.Indices[index]].Position, place);
    }

    private readonly record struct Triangle(Vector3 A, Vector3 B, Vector3 C, int Group, bool IsInk, PropRenderer? Prop)
    {
        public readonly Vector3 Middle = (A + B + C) / 3;
        /// <summary>
        /// Distance to the farthest corner. The middle is worked out again because a field
        /// initialiser can't read another instance field.
        /// </summary>
        public readonly float Radius = MathF.Max(Vector3.Distance((A + B + C) / 3, A),
            MathF.Max(Vector3.Distance((A + B + C) / 3, B), Vector3.Distance((A + B + C) / 3, C)));

        /// <summary>
        /// Finds where the line meets the triangle's plane: u and v are the weights of B and C,
        /// share the position along the way. With A (0,0,0), B (0,1,0), C (1,0,0), from
        /// (0.25,0.25,1) and way (0,0,-2), volume is -2, u and v are 0.25 and share is 0.5, so a
        /// solid triangle is hit if most is above 0.5.
        /// </summary>
        public bool IsHit(Vector3 from, Vector3 way, float most)
        {
            var (ab, ac) = (B - A, C - A);
            var across = Vector3.Cross(way, ac);
            var volume = Vector3.Dot(ab, across);
            // Near zero the line runs along the plane or the triangle has no area, and the
            // divisions below would be meaningless.
            if (MathF.Abs(volume) < 1e-9f) return false;

            // Ink is drawn inside out.
            if (Vector3.Dot(Vector3.Cross(ac, ab), way) < 0 == IsInk) return false;
            var offset = from - A;
            var u = Vector3.Dot(offset, across) / volume;
            if (u is < 0 or > 1) return false;
            var turned = Vector3.Cross(offset, ab);
            var v = Vector3.Dot(way, turned) / volume;
            if (v < 0 || u + v > 1) return false;
            var share = Vector3.Dot(ac, turned) / volume;
            return share > 0 && share < most;
        }
    }
}
