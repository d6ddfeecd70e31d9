/*
 * Checks tweens and sequences on the transform of one object, "body". Tests start them, step the
 * world in frames of 1/60 s and compare the transform with values worked out by hand. They also
 * cover the ways a tween can end: finishing, Kill, Complete, a destroyed target and an error,
 * which differ in the value left behind and in whether callbacks run.
 */
using Arena.Engine.Motion;

namespace Arena.Engine.Tests.Motion;

public class TweenTests
{
    private readonly TestWorld _test = new();
    private readonly Transform _body;

    public TweenTests() => _body = _test.Object("body").Transform;

    [Fact]
    public void Each_axis_has_its_own_tween()
    {
        _body.Position = new(0, 1, 0);
        _body.MoveX(4, 1).Ease(Ease.Linear);
        _body.MoveZ(8, 0.5f).Ease(Ease.Linear);
        // The curve maps time to the share of the way, so this one reaches 3 at half time and ends
        // at the starting height of 1.
        var jump = Curve.Smooth((0, 0), (0.5f, 1), (1, 0));
        _body.MoveY(3, 1).Ease(jump);
        _test.Step(30);
        AssertNear(new(2, 3, 8), _body.Position);
        _test.Step(30);
        AssertNear(new(4, 1, 8), _body.Position);
    }

    [Fact]
    public void A_turn_may_go_further_than_a_full_circle()
    {
        _body.EulerAngles = new(0, 10, 0);
        _body.RotateBy(Vector3.UnitY, 810, 1).Ease(Ease.Linear);
        _test.Step(20);
        // After a third of the time 270 of 810 degrees are done: 10 + 270 = 280. The end, 820,
        // reads as 100.
        AssertNear(new(0, 280, 0), _body.EulerAngles);
        _test.Step(40);
        AssertNear(new(0, 100, 0), _body.EulerAngles);
    }

    [Fact]
    public void Killing_keeps_the_value_reached_and_completing_takes_the_end_without_a_call()
    {
        var calls = 0;
        var killed = _body.MoveX(4, 1).Ease(Ease.Linear).OnComplete(() => calls++);
        var completed = _body.MoveZ(4, 1).OnComplete(() => calls++);
        _test.Step(15);
        killed.Kill();
        completed.Complete();
        // A second Complete must change nothing.
        completed.Complete();
        _test.Step(60);
        // Kill after 15 frames leaves a quarter of the way to 4, which is 1.
        AssertNear(new(1, 0, 4), _body.Position);
        Assert.Equal(0, calls);

        // Even a tween without duration waits for the next step to set its end, and it does call
        // back.
        _body.MoveX(0, 0).OnComplete(() => calls++);
        _test.Step();
        AssertNear(new(0, 0, 4), _body.Position);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void A_delayed_tween_starts_from_where_things_are_then()
    {
        _body.MoveX(10, 1).Delay(0.5f).Ease(Ease.Linear);
        _test.Step(10);
        _body.Position = new(8, 0, 0);
        _test.Step(50);
        // The start is read when the delay ends: from 8 to 10, half done after 60 frames, makes 9.
        AssertNear(new(9, 0, 0), _body.Position);
    }

    [Fact]
    public void Loops_go_there_and_back_and_pause_with_the_game_unless_unscaled()
    {
        var pulse = _body.Scale(new(3), 0.5f).Ease(Ease.Linear).Loop(thereAndBack: true).Unscaled();
        var walk = _body.MoveX(1, 0.5f);
        _test.World.Clock.IsPaused = true;
        _test.Step(45);
        // 45 frames are 0.75 s: up from 1 to 3 in 0.5 s, then half of the way back.
        AssertNear(new(2), _body.LocalScale);
        AssertNear(Vector3.Zero, _body.Position);
        Assert.True(pulse.IsPlaying && walk.IsPlaying);
    }

    [Fact]
    public void A_destroyed_target_ends_its_tweens_silently()
    {
        var calls = 0;
        var tween = _body.MoveX(4, 1).OnComplete(() => calls++);
        var sequence = _test.World.Tweens.Sequence(_body).Wait(0.1f).Then(() => calls++);
        _body.Object.Destroy();
        _test.Step(60);
        Assert.False(tween.IsPlaying);
        Assert.False(sequence.IsPlaying);
        Assert.Equal(0, calls);
        Assert.Empty(_test.Log.Errors);
    }

    [Fact]
    public void A_sequence_runs_its_steps_in_turn_and_may_repeat()
    {
        var heard = new List<string>();
        _test.World.Tweens.Sequence(_body)
            .Then(() => _body.MoveX(1, 0.1f), () => _body.MoveZ(1, 0.2f))
            .Then(() => heard.Add($"there {_body.Position.X} {_body.Position.Z}"))
            .Wait(0.1f)
            .Then(() => _body.Move(Vector3.Zero, 0.1f))
            .Loop(2)
            .OnComplete(() => heard.Add("done"));
        _test.Step(120);
        Assert.Equal(["there 1 1", "there 1 1", "done"], heard);
        AssertNear(Vector3.Zero, _body.Position);
    }

    [Fact]
    public void Completing_a_sequence_takes_the_ends_of_all_its_steps()
    {
        var called = false;
        var sequence = _test.World.Tweens.Sequence(_body)
            .Then(() => _body.MoveX(1, 0.5f))
            .Then(() => _body.MoveY(2, 0.5f))
            .Then(() => called = true);
        _test.Step(10);
        // The second step has not begun yet; it is started and taken to its end, while the plain
        // callback is left out.
        sequence.Complete();
        _test.Step(60);
        AssertNear(new(1, 2, 0), _body.Position);
        Assert.False(called);
    }

    [Fact]
    public void An_error_ends_only_its_tween()
    {
        _test.World.Tweens.Play(_body, 1, _ => throw new InvalidOperationException("stuck"));
        _body.MoveX(1, 0.1f);
        _test.Step(10);
        AssertNear(new(1, 0, 0), _body.Position);
        // Ten frames but a single entry: the failing tween was not run again.
        Assert.StartsWith("Tween of body: stuck", Assert.Single(_test.Log.Errors));
    }

    /// <summary>
    /// The tolerance absorbs the rounding of frame times that are added up.
    /// </summary>
    private static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 2e-3f, $"expected {expected}, not {actual}");
}
