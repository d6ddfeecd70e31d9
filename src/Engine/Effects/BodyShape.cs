using Arena.Engine.Animation;
using Arena.Engine.Drawing;

namespace Arena.Engine.Effects;

/// <summary>The surface of a figure, roughly: round its bones, and more where there is more body.</summary>
public sealed class BodyShape(FigureRenderer body) : IEmissionShape
{
    private static readonly Part[] Parts =
    [
        new(Bone.Hips, Bone.Chest, 0.16f), new(Bone.Hips, Bone.Chest, 0.16f), new(Bone.Chest, Bone.Neck, 0.18f),
        new(Bone.Chest, Bone.Neck, 0.18f),
        new(Bone.Neck, Bone.Head, 0.12f),
        new(Bone.LeftUpperArm, Bone.LeftForearm, 0.06f), new(Bone.LeftForearm, Bone.LeftHand, 0.05f),
        new(Bone.RightUpperArm, Bone.RightForearm, 0.06f), new(Bone.RightForearm, Bone.RightHand, 0.05f),
        new(Bone.LeftThigh, Bone.LeftShin, 0.09f), new(Bone.LeftShin, Bone.LeftFoot, 0.07f),
        new(Bone.RightThigh, Bone.RightShin, 0.09f), new(Bone.RightShin, Bone.RightFoot, 0.07f),
    ];

    public Vector3 Pick(RandomSource random)
    {
        var part = Parts[random.Range(0, Parts.Length)];
        var inside = Vector3.Lerp(body.Joint(part.From), body.Joint(part.To), random.Value);
        var proportions = body.Figure.Proportions;
        return inside + random.OnSphere() * (part.Radius * proportions.Bulk * proportions.Scale);
    }

    private readonly record struct Part(Bone From, Bone To, float Radius);
}
