namespace Arena.Engine.Animation;

/// <summary>
/// Joints and lengths of one figure at scale 1, standing at the origin and facing +z, right hand at +x.
/// In the bind pose every bone's rotation is identity and the arms hang straight, 42° below horizontal.
/// </summary>
public sealed class Skeleton
{
    public const int BoneCount = (int)Bone.Tail3 + 1;
    public const float UpperArm = 0.285f;
    public const float Forearm = 0.262f;
    public const float Arm = UpperArm + Forearm;
    public const float AnkleHeight = 0.095f;

    /// <summary>From the right shoulder along the bind pose's arm.</summary>
    public static readonly Vector3 RightArmDirection = Vector3.Normalize(new(0.74f, -0.67f, 0));
    public static readonly Vector3 LeftArmDirection = RightArmDirection * new Vector3(-1, 1, 1);

    private static readonly sbyte[] Parents =
    [
        -1, 0, 1, 2, 3, 4,
        3, 6, 7, 8, 3, 10, 11, 12,
        0, 14, 15, 16, 0, 18, 19, 20,
        3, 22, 23,
    ];

    private readonly Vector3[] _model = new Vector3[BoneCount];
    private readonly Vector3[] _bind = new Vector3[BoneCount];

    public Skeleton(BodyProportions proportions)
    {
        Proportions = proportions;
        PlaceTrunk();
        PlaceLimbs(-1, Bone.LeftCollar, Bone.LeftThigh);
        PlaceLimbs(1, Bone.RightCollar, Bone.RightThigh);
        PlaceTail();

        for (var i = 0; i < BoneCount; i++) _bind[i] = Warp(_model[i]);

        Thigh = Vector3.Distance(Bind(Bone.RightThigh), Bind(Bone.RightShin));
        Shin = Vector3.Distance(Bind(Bone.RightShin), Bind(Bone.RightFoot));
    }

    public BodyProportions Proportions { get; }
    public float Thigh { get; }
    public float Shin { get; }
    public float Leg => Thigh + Shin;

    /// <summary>From the ankle forward to the ball of the foot. Short legs don't make it shorter.</summary>
    public float Ball => Bind(Bone.RightToe).Z - Bind(Bone.RightFoot).Z;

    /// <summary>A joint in the bind pose.</summary>
    public Vector3 Bind(Bone bone) => _bind[(int)bone];

    /// <summary>A joint as meshes are modelled, before <see cref="Warp"/>.</summary>
    public Vector3 Model(Bone bone) => _model[(int)bone];

    public static Bone? Parent(Bone bone) => bone == Bone.Hips ? null : (Bone)Parents[(int)bone];

    /// <summary>
    /// Takes a modelled point to this figure's bind pose: longer legs and a lowered neck.
    /// So one set of mesh tables serves every height of leg.
    /// </summary>
    public Vector3 Warp(Vector3 point)
    {
        var legShare = Math.Clamp(point.Y - 0.10f, 0, 0.85f);
        var neckShare = Math.Clamp((point.Y - 1.49f) / 0.12f, 0, 1);
        point.Y += (Proportions.Leg - 1) * legShare - Proportions.NeckDrop * neckShare;
        return point;
    }

    private void PlaceTrunk()
    {
        Place(Bone.Hips, 0, 0.99f, 0);
        Place(Bone.Spine, 0, 1.08f, 0);
        Place(Bone.Chest, 0, 1.21f, -0.01f);
        Place(Bone.UpperChest, 0, 1.35f, -0.015f);
        Place(Bone.Neck, 0, 1.53f, -0.02f);
        Place(Bone.Head, 0, 1.615f, 0);
    }

    private void PlaceLimbs(float side, Bone collar, Bone thigh)
    {
        var arm = side < 0 ? LeftArmDirection : RightArmDirection;
        var shoulder = new Vector3(0.205f * Proportions.Shoulder * side, 1.455f, -0.015f);
        Place(collar, 0.035f * side, 1.45f, 0.01f);
        _model[(int)collar + 1] = shoulder;
        _model[(int)collar + 2] = shoulder + arm * UpperArm;
        _model[(int)collar + 3] = shoulder + arm * Arm;

        var hip = 0.098f * Proportions.Hip * side;
        Place(thigh, hip, 0.945f, 0);
        Place(thigh + 1, hip * 1.08f, 0.52f, 0.012f);
        Place(thigh + 2, hip * 1.14f, AnkleHeight, -0.02f);
        Place(thigh + 3, hip * 1.2f, 0.03f, 0.125f);
    }

    private void PlaceTail()
    {
        Place(Bone.Tail1, 0, 1.50f, -0.13f);
        Place(Bone.Tail2, 0, 1.26f, -0.16f);
        Place(Bone.Tail3, 0, 1.02f, -0.18f);
    }

    private void Place(Bone bone, float x, float y, float z) => _model[(int)bone] = new(x, y, z);
}
