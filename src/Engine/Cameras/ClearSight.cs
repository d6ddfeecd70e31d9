using Arena.Engine.Animation;
using Arena.Engine.Drawing;
using Arena.Engine.Physics;
using Arena.Engine.Scenery;

namespace Arena.Engine.Cameras;

/// <summary>
/// Thins out whatever stands between the eye and whom it follows. Enough of it stays to see what it does, and what is done behind it.
/// Right before the eye its dots would lie over half the picture: there it goes altogether.
/// </summary>
internal sealed class ClearSight
{
    private const float Thinned = 0.42f;
    private const float SecondsToThin = 0.2f;
    private const float ChestHeight = 1.3f;

    /// <summary>Of an average body. Who is thinned must go a little farther aside to come back.</summary>
    private const float Radius = 0.26f, RadiusWhenThinned = 0.38f;

    /// <summary>Thickness of the shoulders, as a share of the body's.</summary>
    private const float ShoulderShare = 0.6f;

    /// <summary>So much nearer to the eye than the hero somebody hides him instead of standing beside him.</summary>
    private const float InFront = 0.15f;

    /// <summary>Figures have gone at the first distance, where they would fill the picture, and are all there at the second.</summary>
    private const float FigureGone = 1.5f, FigureThere = 2;

    /// <summary>The same for loose things: some are thrown past the eye.</summary>
    private const float PropGone = 0.7f, PropThere = 1.7f;

    private readonly RayHit[] _hits = new RayHit[8];

    /// <param name="eye">Where the picture is taken from.</param>
    /// <param name="view">If it follows nobody, everything is fully there.</param>
    /// <param name="seconds">Since the last frame.</param>
    public void Update(Vector3 eye, VirtualCamera view, float seconds)
    {
        var change = seconds / SecondsToThin;
        var way = view.Followed is { } followed ? followed.Position + Vector3.UnitY * ChestHeight - eye : Vector3.Zero;
        ThinFigures(view, eye, change);
        ThinProps(view.World, eye, way, view.Obstacles, change);
    }

    private static void ThinFigures(VirtualCamera view, Vector3 eye, float change)
    {
        var figures = view.World.Drawing.Of<FigureRenderer>();
        var (first, second) = (FindFigure(figures, view.Followed), FindFigure(figures, view.AlsoFollowed));
        for (var i = 0; i < figures.Count; i++)
        {
            var figure = (FigureRenderer)figures[i];
            var isShown = figure == first || figure == second || (first ?? second) is null;
            figure.Presence = Change(figure.Presence, isShown ? 1 : PresenceOf(figure, eye, first, second), change);
        }
    }

    private static float PresenceOf(FigureRenderer figure, Vector3 eye, FigureRenderer? first, FigureRenderer? second)
    {
        var distance = new Body(figure).DistanceTo(eye) / figure.Figure.Proportions.Scale;
        var isInTheWay = IsInTheWay(figure, eye, first) || IsInTheWay(figure, eye, second);
        return MathF.Min(isInTheWay ? Thinned : 1, PresenceAt(distance, FigureGone, FigureThere));
    }

    private static FigureRenderer? FindFigure(IReadOnlyList<DrawnComponent> figures, Transform? carrier)
    {
        for (var i = 0; i < figures.Count && carrier is not null; i++)
            if (figures[i].Transform.IsWithin(carrier))
                return (FigureRenderer)figures[i];
        return null;
    }

    private void ThinProps(World world, Vector3 eye, Vector3 way, LayerMask obstacles, float change)
    {
        var hits = _hits.AsSpan(0, world.Physics.RayAll(eye, way, way.Length(), obstacles, _hits));
        var props = world.Drawing.Of<PropRenderer>();
        for (var i = 0; i < props.Count; i++)
        {
            var prop = (PropRenderer)props[i];
            var isInTheWay = false;
            foreach (var hit in hits) isInTheWay |= hit.Collider.Object == prop.Object;
            var most = PresenceAt(Vector3.Distance(eye, prop.Transform.Position), PropGone, PropThere);
            prop.Presence = MathF.Min(Change(prop.Presence, isInTheWay ? Thinned : 1, change), most);
        }
    }

    private static float Change(float presence, float wanted, float change) =>
        presence + Math.Clamp(wanted - presence, -change, change);

    private static float PresenceAt(float distance, float gone, float there) => Math.Clamp((distance - gone) / (there - gone), 0, 1);

    private static bool IsInTheWay(FigureRenderer figure, Vector3 eye, FigureRenderer? followed)
    {
        if (followed is null) return false;
        var seen = new Body(followed);
        var body = new Body(figure);
        var build = figure.Figure.Proportions;
        var radius = (figure.Presence < 1 ? RadiusWhenThinned : Radius) * build.Scale * build.Bulk;
        var hidden = 0;
        for (var share = 0f; share <= 1; share += 0.5f)
            if (body.Hides(Vector3.Lerp(seen.Head, seen.Hips, share), eye, radius))
                hidden++;
        return hidden >= 2;
    }

    /// <summary>A figure as two lines: from its head to its knees, and from shoulder to shoulder.</summary>
    private readonly struct Body(FigureRenderer figure)
    {
        public readonly Vector3 Head = figure.Joint(Bone.Head);
        public readonly Vector3 Hips = figure.Middle;
        private readonly Vector3 _left = figure.Joint(Bone.LeftUpperArm);
        private readonly Vector3 _right = figure.Joint(Bone.RightUpperArm);

        private Vector3 Knees => Hips + (Hips - Head) * 0.7f;

        public float DistanceTo(Vector3 point) => Vectors.DistanceToLine(point, Head, Knees);

        public bool Hides(Vector3 point, Vector3 eye, float radius) =>
            IsBefore(point, eye, Head, Knees, radius) || IsBefore(point, eye, _left, _right, radius * ShoulderShare);

        /// <summary>As seen along the way to the point, where all that matters is how far aside the line lies.</summary>
        private static bool IsBefore(Vector3 point, Vector3 eye, Vector3 from, Vector3 to, float radius)
        {
            var way = point - eye;
            var distance = way.Length();
            var (start, end) = ((from - eye).ProjectOnPlane(way), (to - eye).ProjectOnPlane(way));
            var line = end - start;
            var share = Math.Clamp(-Vector3.Dot(start, line) / MathF.Max(line.LengthSquared(), 1e-6f), 0, 1);
            var depth = Vector3.Dot(Vector3.Lerp(from, to, share) - eye, way) / distance;
            return depth > 0 && depth < distance - InFront && (start + line * share).Length() < radius;
        }
    }
}
