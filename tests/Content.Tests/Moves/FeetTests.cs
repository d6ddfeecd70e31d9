namespace Arena.Content.Tests.Moves;

public class FeetTests
{
    /// <summary>Flips, falls and sweeps are left out: there feet brush the floor.</summary>
    public static TheoryData<string> MovesOnTheFeet =>
        new(MoveLibrary.Names.Where(name => MoveLibrary.Get(name).Track is KeyTrack track && track.Keys.All(IsOnFeet)));

    private static bool IsOnFeet(KeyTrack.Key key) =>
        key.Pose[Channel.Tip] == default && key.Pose[Channel.Lift] == default && key.Pose[Channel.Hips].Y > 0.45f;

    [Theory]
    [MemberData(nameof(MovesOnTheFeet))]
    public void Standing_feet_do_not_slide(string name)
    {
        var stage = new MoveFixture(new(new() { Stance = MoveLibrary.GuardOf(name) }));
        var (trigger, index) = MoveTable.Find(name);
        var length = stage.Animator.SetTrigger(trigger, index);
        var slid = 0f;
        for (var time = 0f; time < length + 0.3f; time += 1 / 60f) slid += stage.StepAndMeasureSliding();
        Assert.InRange(slid, 0, 0.15f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Feet_do_not_slide_while_somebody_starts_runs_turns_and_stops(int style)
    {
        var stage = new MoveFixture(new(new() { Stance = WalkStyles.All[style].Guard }));
        stage.Animator.Parameters.SetInteger("MoveStyle", style);
        var slid = 0f;
        for (var time = 0f; time < 4; time += 1 / 60f)
        {
            stage.Speed = new(0, 0, Math.Clamp(Math.Min(time * 8, (2.5f - time) * 12), 0, 6));
            stage.Turning = time > 3 ? 120 : 0;
            slid += stage.StepAndMeasureSliding();
        }

        Assert.InRange(slid, 0, 0.25f);
    }
}
