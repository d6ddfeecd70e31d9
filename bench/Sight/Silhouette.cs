using Arena.Engine.Animation;
using Arena.Engine.Drawing;
using Arena.Engine.Maths;
using Arena.Game.Units;

namespace Arena.Bench.Sight;

/// <summary>
/// What a figure hides, found without a picture: its body is a string of beads along the bones. Forearms don't count, since they are thin
/// and quick.
/// </summary>
internal sealed class Silhouette
{
    /// <summary>A figure that is printed more thinly hides nothing.</summary>
    private const float Thinned = 0.6f;

    private static readonly (Bone From, Bone To, float Radius)[] Parts =
    [
        (Bone.Hips, Bone.Chest, 0.17f), (Bone.Chest, Bone.Neck, 0.19f), (Bone.Neck, Bone.Head, 0.10f),
        (Bone.LeftUpperArm, Bone.RightUpperArm, 0.08f),
        (Bone.LeftUpperArm, Bone.LeftForearm, 0.07f), (Bone.RightUpperArm, Bone.RightForearm, 0.07f),
        (Bone.LeftThigh, Bone.LeftShin, 0.10f), (Bone.LeftShin, Bone.LeftFoot, 0.07f),
        (Bone.RightThigh, Bone.RightShin, 0.10f), (Bone.RightShin, Bone.RightFoot, 0.07f),
    ];

    private readonly List<(Vector3 Middle, float Radius)> _beads = [];
    private Silhouette(FigureRenderer figure)
    {
        var body = figure.Figure.Proportions;
        var (neck, joint) = (figure.Joint(Bone.Neck), figure.Joint(Bone.Head));
        var head = joint + (joint - neck).NormalizedOrZero() * (0.14f * body.Scale);
        Marks = [head, figure.Joint(Bone.UpperChest), figure.Joint(Bone.Hips)];
        if (figure.Presence < Thinned) return;
        _beads.Add((head, 0.15f * body.Scale * body.Head));
        foreach (var (from, to, radius) in Parts)
            for (var share = 0f; share <= 1; share += 0.25f)
                _beads.Add((Vector3.Lerp(figure.Joint(from), figure.Joint(to), share), radius * body.Scale * body.Bulk));
    }

    /// <summary>Head, chest and hips. Who shows two of them is seen.</summary>
    public IReadOnlyList<Vector3> Marks { get; }

    public static Silhouette Of(IUnit unit) => new(unit.Animator.SelectedSkin!);

    /// <summary>Whether it stands between them.</summary>
    public bool Covers(Vector3 point, Vector3 eye)
    {
        foreach (var (middle, radius) in _beads)
            if (Vectors.DistanceToLine(middle, eye, point) < radius)
                return true;
        return false;
    }
}
