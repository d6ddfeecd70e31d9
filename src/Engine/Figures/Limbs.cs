using Arena.Engine.Animation;

namespace Arena.Engine.Figures;

/// <summary>Directions and weights that body and gear share. Arms hang down and out in the bind pose.</summary>
public static class Limbs
{
    /// <summary>Across the right arm, to where the thumb is.</summary>
    public static readonly Vector3 ThumbSide = new(Skeleton.RightArmDirection.Y, -Skeleton.RightArmDirection.X, 0);

    public static Weighting On(Bone bone)
    {
        var weights = BoneWeights.All(bone);
        return (_, _) => weights;
    }

    public static Weighting Between(Bone bone, Bone other, float share)
    {
        var weights = BoneWeights.All(bone).Give(other, share);
        return (_, _) => weights;
    }
}
