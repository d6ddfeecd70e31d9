namespace Arena.Engine.Animation;

/// <summary>The 25 bones of every figure. The order is the order of the bone matrices, parents before children.</summary>
public enum Bone
{
    Hips,
    Spine,
    Chest,
    UpperChest,
    Neck,
    Head,

    LeftCollar,
    LeftUpperArm,
    LeftForearm,
    LeftHand,
    RightCollar,
    RightUpperArm,
    RightForearm,
    RightHand,

    LeftThigh,
    LeftShin,
    LeftFoot,
    LeftToe,
    RightThigh,
    RightShin,
    RightFoot,
    RightToe,

    Tail1,
    Tail2,
    Tail3,
}
