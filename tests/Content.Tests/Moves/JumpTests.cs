namespace Arena.Content.Tests.Moves;

/// <summary>Nobody's arms are elsewhere from one frame to the next.</summary>
public class JumpTests
{
    private static readonly Bone[] Arms = [Bone.LeftForearm, Bone.RightForearm, Bone.LeftHand, Bone.RightHand];

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Arms_do_not_jump_while_somebody_runs_and_is_turned_at_once(int style)
    {
        var stage = new MoveFixture(new(new() { Stance = WalkStyles.All[style].Guard }));
        stage.Animator.Parameters.SetInteger("MoveStyle", style);
        stage.Speed = new(0, 0, 5);
        Assert.InRange(FarthestIn(stage, 90), 0, 0.3f);
        stage.Speed = new(0, 0, -5);
        Assert.InRange(FarthestIn(stage, 60), 0, 0.3f);
        stage.Turning = 170 * 60;
        Assert.InRange(FarthestIn(stage, 1), 0, 0.5f);
        stage.Turning = 0;
        Assert.InRange(FarthestIn(stage, 10), 0, 0.5f);
    }

    /// <summary>Metres that a joint of the arms goes in one frame, as seen from the hips.</summary>
    private static float FarthestIn(MoveFixture stage, int frames)
    {
        var farthest = 0f;
        for (var frame = 0; frame < frames; frame++)
        {
            var before = Arms.Select(bone => stage[bone] - stage[Bone.Hips]).ToArray();
            stage.Step();
            farthest = MathF.Max(farthest, Arms.Select((bone, i) => Vector3.Distance(stage[bone] - stage[Bone.Hips], before[i])).Max());
        }

        return farthest;
    }
}
