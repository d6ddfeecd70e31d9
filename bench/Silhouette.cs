using Arena.Engine.Animation;
using Arena.Engine.Drawing;
using Arena.Engine.Maths;

namespace Arena.Bench;

/// <summary>What is seen of figures, found without a picture: a body is a string of beads along its bones. Forearms don't count: they are thin and quick.</summary>
internal sealed class Silhouette
{
    /// <summary>A figure that is printed this thinly hides nothing.</summary>
    private const float Thin = 0.6f;

    private static readonly (Bone From, Bone To, float Radius)[] Parts =
    [
        (Bone.Hips, Bone.Chest, 0.17f), (Bone.Chest, Bone.Neck, 0.19f), (Bone.LeftUpperArm, Bone.RightUpperArm, 0.08f),
        (Bone.Neck, Bone.Head, 0.10f),
        (Bone.LeftUpperArm, Bone.LeftForearm, 0.07f), (Bone.RightUpperArm, Bone.RightForearm, 0.07f),
        (Bone.LeftThigh, Bone.LeftShin, 0.10f), (Bone.LeftShin, Bone.LeftFoot, 0.07f),
        (Bone.RightThigh, Bone.RightShin, 0.10f), (Bone.RightShin, Bone.RightFoot, 0.07f),
    ];

    public readonly List<(Vector3 Middle, float Radius)> _beads = [];
    public readonly Vector3[] _marks;

    private readonly bool _isThin;

    public Silhouette(FigureRenderer figure)
    {
        _isThin = figure.Presence < Thin;
        var proportions = figure.Figure.Proportions;
        var (neck, joint) = (figure.Joint(Bone.Neck), figure.Joint(Bone.Head));
        var head = joint + (joint - neck).NormalizedOrZero() * (0.14f * proportions.Scale);
        _beads.Add((head, 0.15f * proportions.Scale * proportions.Head));
        foreach (var (from, to, radius) in Parts)
            for (var share = 0f; share <= 1; share += 0.25f)
                _beads.Add((Vector3.Lerp(figure.Joint(from), figure.Joint(to), share), radius * proportions.Scale * proportions.Bulk));
        _marks = [head, figure.Joint(Bone.UpperChest), figure.Joint(Bone.Hips)];
    }

    /// <summary>Whether others stand before two of its head, chest and hips.</summary>
    public bool IsHidden(Vector3 eye, params IEnumerable<Silhouette> others) =>
        _marks.Count(mark => others.Any(other => !other._isThin && other.Covers(eye, mark))) >= 2;

    private bool Covers(Vector3 eye, Vector3 point)
    {
        var (way, length) = ((point - eye).NormalizedOrZero(), Vector3.Distance(point, eye));
        foreach (var (middle, radius) in _beads)
        {
            var along = Vector3.Dot(middle - eye, way);
            if (along > 0 && along < length && Vector3.Distance(middle, eye + way * along) < radius) return true;
        }

        return false;
    }
}
