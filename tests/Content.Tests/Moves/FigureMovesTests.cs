namespace Arena.Content.Tests.Moves;

public class FigureMovesTests
{
    private static readonly Pose Stance = Stances.Ready.Hips(0, 0.93, -0.02).Lean(2, 24).Bend(6, 0).RightHand(0.3, 0.1, 0.3);

    [Fact]
    public void A_figure_leaves_from_his_own_stance_and_hits_like_everybody()
    {
        var own = new FigureMoves(new() { Stance = Stance });
        var pose = new Pose();
        own.Get("jab").Sample(0, pose);
        Assert.True(Vector3.Distance(Stance[Channel.RightHand], pose[Channel.RightHand]) < 1e-4f);

        var plain = new Pose();
        own.Get("jab").Sample(0.16f, pose);
        MoveLibrary.Get("jab").Sample(0.16f, plain);
        Assert.Equal(plain[Channel.LeftHand], pose[Channel.LeftHand]);
        Assert.Same(own.Get("jab"), own.Get("jab"));
    }

    [Fact]
    public void A_gun_points_at_the_enemy_when_its_owner_aims()
    {
        var moves = new FigureMoves(new() { Stance = Stance, Weapon = WeaponHold.Pistol });
        var pose = new Pose();
        var rig = new Rig(moves.Skeleton);
        moves.Get("gun aim").Sample(0.3f, pose);
        rig.Solve(pose, Matrix4x4.Identity, default, 0);
        var barrel = Vector3.Transform(Skeleton.RightArmDirection, rig.Rotation(Bone.RightHand));
        Assert.True(Vector3.Dot(barrel, Vector3.UnitZ) > 0.97f);
    }

    [Fact]
    public void All_moves_are_sound_for_a_giant_with_shield_and_rifle()
    {
        var moves = new FigureMoves(new()
        {
            Stance = Stance, Weapon = WeaponHold.Rifle, HasShield = true,
            Proportions = new() { Scale = 1.5f, Leg = 0.84f, Shoulder = 1.5f, NeckDrop = 0.125f },
        });
        var pose = new Pose();
        var rig = new Rig(moves.Skeleton);
        foreach (var clip in MoveLibrary.Names.Select(moves.Get))
        {
            for (var time = 0f; time < clip.Length; time += 0.05f)
            {
                clip.Sample(time, pose);
                rig.Solve(pose, Matrix4x4.Identity, default, 0);
                var hand = rig.Position(Bone.RightHand).Length() + rig.Rotation(Bone.RightHand).Length();
                Assert.True(float.IsFinite(hand), $"{clip.Name} at {time} s");
            }
        }
    }
}
