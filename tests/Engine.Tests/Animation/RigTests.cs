/*
 * Checks the rig, which turns a pose into joint positions. Solve must run before Position or
 * RowsAt are read, and it remembers the height of the hips from one call to the next, so the tests
 * that look at movement over time solve the same rig repeatedly. The others use a new rig and a
 * single solve. Foot targets are given in leg lengths, while positions come back in units of the
 * rig.
 */
using Arena.Engine.Animation;

namespace Arena.Engine.Tests.Animation;

public class RigTests
{
    private static readonly Pose Standing = new Pose().Hips(0, 0.95, 0)
        .LeftHand(-0.2, -0.8, 0.2).RightHand(0.2, -0.8, 0.2).LeftElbow(-1, 0, -1).RightElbow(1, 0, -1)
        .LeftFoot(-0.15, 0, 0.1).RightFoot(0.15, 0, -0.1).LeftKnee(0, 0, 1).RightKnee(0, 0, 1);

    /// <summary>
    /// Mostly poses that cannot be reached as written, since bone lengths and the floor must win
    /// over the pose.
    /// </summary>
    public static TheoryData<string, Pose> Poses => new()
    {
        { "standing", Standing },
        { "a foot too far away", Standing.LeftFoot(-0.2, 0, 0.95) },
        { "hips in the floor", Standing.Hips(0, -0.5, 0) },
        { "hands in the floor", Standing.Hips(0, 0.3, 0).LeftHand(0, -2, 0).RightHand(0, -2, 0) },
        { "lying", Standing.Hips(0, 0.05, 0).Lean(-90, 0).Look(-80).LeftFoot(-0.1, 0, 0.9).RightFoot(0.1, 0, 0.9) },
        { "head over heels", Standing.Tip(170).Up(-0.4) },
        { "all in one point", new Pose() },
    };

    [Theory]
    [MemberData(nameof(Poses))]
    public void Bones_keep_their_lengths_and_stay_above_the_floor(string _, Pose pose)
    {
        // The second build has other legs, shoulders and neck, so that lengths taken from the
        // average would be noticed.
        foreach (var proportions in new[] { BodyProportions.Average, new() { Leg = 0.84f, Shoulder = 1.5f, NeckDrop = 0.12f } })
        {
            var rig = new Rig(new(proportions));
            rig.Solve(pose, Matrix4x4.Identity, default, 0);
            AssertLength(rig, Bone.LeftUpperArm, Skeleton.UpperArm);
            AssertLength(rig, Bone.RightForearm, Skeleton.Forearm);
            AssertLength(rig, Bone.RightThigh, rig.Skeleton.Thigh);
            AssertLength(rig, Bone.LeftShin, rig.Skeleton.Shin);
            // The tail is left out of this check; the loop ends before its first bone.
            for (var bone = Bone.Hips; bone < Bone.Tail1; bone++) Assert.InRange(rig.Position(bone).Y, -0.01f, 4);
        }
    }

    [Fact]
    public void A_planted_foot_pulls_the_hips_down_instead_of_leaving_the_floor()
    {
        var rig = new Rig(new(BodyProportions.Average));
        var wide = Standing.LeftFoot(-0.2, 0, 0.7).RightFoot(0.2, 0, -0.7);
        rig.Solve(wide, Matrix4x4.Identity, default, 0);
        // The bone of a foot sits at the ankle, so a foot flat on the floor is at AnkleHeight and
        // not at zero.
        Assert.Equal(Skeleton.AnkleHeight, rig.Position(Bone.LeftFoot).Y, 0.01f);
        Assert.Equal(0.7f * rig.Skeleton.Leg, rig.Position(Bone.LeftFoot).Z, 0.03f);
        // Feet 1.4 leg lengths apart cannot both be reached from standing height, so the hips have
        // to give way.
        Assert.True(rig.Position(Bone.Hips).Y < 0.85f);
    }

    [Fact]
    public void Hips_come_up_by_and_by_when_a_foot_leaves_the_floor()
    {
        var rig = new Rig(new(BodyProportions.Average));
        rig.Solve(Standing.LeftFoot(-0.2, 0, 0.9), Matrix4x4.Identity, default, 1 / 60f);
        var low = rig.Position(Bone.Hips).Y;
        rig.Solve(Standing, Matrix4x4.Identity, default, 1 / 60f);
        // One frame may lift the hips only a little, though the pose already asks for full height.
        Assert.InRange(rig.Position(Bone.Hips).Y - low, 0.01f, 0.1f);
        for (var frame = 0; frame < 30; frame++) rig.Solve(Standing, Matrix4x4.Identity, default, 1 / 60f);
        // After half a second more, most of the way must be done.
        Assert.InRange(rig.Position(Bone.Hips).Y - low, 0.2f, 1);
    }

    [Fact]
    public void Rows_take_joints_of_the_bind_pose_to_where_they_are_in_the_world()
    {
        var rig = new Rig(new(BodyProportions.Average));
        // Vectors are rows in System.Numerics, so this scales first, then rotates, then moves.
        var place = Matrix4x4.CreateScale(1.2f) * Matrix4x4.CreateFromQuaternion(Rotations.Euler(0, 70, 0))
            * Matrix4x4.CreateTranslation(3, 1, -2);
        rig.Solve(Standing.Bend(20, 30), place, default, 1 / 60f);
        var rows = rig.RowsAt(place);
        for (var bone = Bone.Hips; bone <= Bone.Tail3; bone++)
        {
            var bind = new Vector4(rig.Skeleton.Bind(bone), 1);
            // Each bone owns three rows, one for each of x, y and z: bone 2 has rows 6 to 8. The 1
            // in the fourth place of the bind position brings in the translation.
            var row = (int)bone * 3;
            var joint = new Vector3(Vector4.Dot(rows[row], bind), Vector4.Dot(rows[row + 1], bind), Vector4.Dot(rows[row + 2], bind));
            // Position is relative to the figure, whereas the rows already contain the place, so
            // only the former is transformed here.
            Assert.True(Vector3.Distance(Vector3.Transform(rig.Position(bone), place), joint) < 1e-3f, $"{bone}");
        }
    }

    /// <summary>
    /// Relies on the order of the Bone values: the next one must be the joint at the far end of the
    /// given bone.
    /// </summary>
    private static void AssertLength(Rig rig, Bone bone, float length) =>
        Assert.Equal(length, Vector3.Distance(rig.Position(bone), rig.Position(bone + 1)), 0.03f);
}
