/*
 * Tells whether scenery stands between the camera and a point, by testing triangles against the
 * straight way between them. The constructor collects the triangles of the place and its props
 * once, in world space, so their corners stay where they were then. LookFrom stores the eye and
 * picks the triangles that are near and shown, and IsBlocked tests only those. Call it after each
 * camera move; before the first call nothing is blocked.
 */
using Arena.Engine.Drawing;
using Arena.Engine.Scenery;

namespace Arena.Bench.Sight;

/// <summary>Finds what of an arena lies before a point of its picture, without drawing it.</summary>
internal sealed class ScenerySight
{
    /// <summary>
    /// Added to a triangle's radius, so that large ones count by their edge: with a radius of 2,
    /// the middle may be just under 10 from the eye.
    /// </summary>
    private const float Farthest = 8;

    /// <summary>What is printed more thinly hides nothing.</summary>
    private const float Thinned = 0.6f;

    private readonly List<Triangle> _all = [];
    private readonly List<Triangle> _near = [];
    private readonly BorderFade _borders = new();
    private Vector3 _eye;

    public ScenerySight(PlaceModel model, DrawingWorld drawing)
    {
        for (var group = 0; group < SceneryGroups.Count; group++)
        {
            Add(model.Solid, group, isInk: false);
            Add(model.Ink, group, isInk: true);
        }

        foreach (var prop in drawing.Of<PropRenderer>().Cast<PropRenderer>())
        {
            Add(prop.ModelIn(model.Light).Solid, SceneryGroups.Middle, isInk: false, prop);
            Add(prop.ModelIn(model.Light).Ink, SceneryGroups.Middle, isInk: true, prop);
        }
    }

    /// <summary>In every frame, since borders fade as the camera passes them.</summary>
    public void LookFrom(Camera camera)
    {
        // Borders and eye come first, because IsShown reads both while the list is filled.
        _borders.Update(camera);
        _eye = camera.Transform.Position;
        _near.Clear();
        foreach (var triangle in _all)
            if (Vector3.Distance(triangle.Middle, _eye) < triangle.Radius + Farthest && IsShown(triangle))
                _near.Add(triangle);
    }

    public bool IsBlocked(Vector3 point)
    {
        var way = point - _eye;
        foreach (var triangle in _near)
            if (triangle.IsOn(_eye, way))
                return true;
        return false;
    }

    private bool IsShown(in Triangle triangle)
    {
        // Props come first, since they carry the Middle group too and would otherwise fall under
        // the next rule.
        if (triangle.Prop is { } prop) return prop is { IsRunning: true, Presence: > Thinned } && !_borders.Hides(prop.Transform.Position);
        if (triangle.Group == SceneryGroups.Middle) return !SceneryView.IsAmongHanging(_eye);
        foreach (var side in Sides.All)
            if (triangle.Group == SceneryGroups.BorderOf(side))
                return _borders.PresenceOf(side) > Thinned;
        return true;
    }

    private void Add(SceneryMesh mesh, int group, bool isInk, PropRenderer? prop = null)
    {
        var place = prop?.Transform.Matrix ?? Matrix4x4.Identity;
        var next = group;
        if (!mesh.NextRun(default(SceneryGroups).With(group), ref next, out var first, out var count)) return;
        for (var i = first; i < first + count; i += 3) _all.Add(new(Corner(i), Corner(i + 1), Corner(i + 2), group, isInk, prop));

        Vector3 Corner(int index) => Vector3.Transform(mesh.Vertices[mesh.Indices[index]].Position, place);
    }

    private readonly record struct Triangle(Vector3 A, Vector3 B, Vector3 C, int Group, bool IsInk, PropRenderer? Prop)
    {
        public readonly Vector3 Middle = (A + B + C) / 3;
        /// <summary>
        /// Works out the middle again, because a field initialiser can't read another field.
        /// </summary>
        public readonly float Radius = new[] { A, B, C }.Max(corner => Vector3.Distance(corner, (A + B + C) / 3));

        /// <summary>Whether it is seen on a way, before the way ends.</summary>
        public bool IsOn(Vector3 from, Vector3 way)
        {
            var (ab, ac) = (B - A, C - A);

            // Ink is drawn inside out.
            if (Vector3.Dot(Vector3.Cross(ac, ab), way) < 0 == IsInk) return false;
            var across = Vector3.Cross(way, ac);
            // Equals the dot product tested above, so it is negative for solids and positive for
            // ink; dividing by it evens out the sign.
            var volume = Vector3.Dot(ab, across);
            if (MathF.Abs(volume) < 1e-9f) return false;
            var offset = from - A;
            var turned = Vector3.Cross(offset, ab);
            var (u, v) = (Vector3.Dot(offset, across) / volume, Vector3.Dot(way, turned) / volume);
            // The last value is the share of the way: if that is 4 long, a triangle 1 from the eye
            // gives 0.25 and blocks, while one at the point itself gives 1 and doesn't.
            return u >= 0 && v >= 0 && u + v <= 1 && Vector3.Dot(ac, turned) / volume is > 0 and < 1;
        }
    }
}
