using System.Collections;
using Arena.Engine.Routines;

namespace Arena.Engine.Tests.Animation;

public class AnimatorEventTests
{
    private readonly AnimatorStage _stage = new();

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(0.07f)]
    [InlineData(2f)]
    public void Each_event_is_heard_once_and_in_order_however_long_frames_are(float frame)
    {
        _stage.Animator.SetTrigger("Attack", 0);
        for (var time = 0f; time < 1; time += frame) _stage.Test.World.Loop.Step(frame);
        Assert.Equal(["begin", "hit", "back", "end"], _stage.Heard);
    }

    [Fact]
    public void A_loop_calls_its_events_in_every_pass()
    {
        _stage.Animator.SetTrigger("Spin");
        _stage.Test.World.Loop.Step(1 / 60f);
        _stage.Test.World.Loop.Step(0.45f);
        Assert.Equal(["turn", "half", "turn", "half", "turn"], _stage.Heard);
    }

    [Fact]
    public void A_clip_that_was_left_is_silent()
    {
        _stage.Animator.SetTrigger("Attack", 0);
        _stage.Run(0.25);
        _stage.Animator.SetTrigger("Attack", 1);
        _stage.Run(1);
        Assert.Equal(["begin", "hit", "long hit"], _stage.Heard);
    }

    [Fact]
    public void A_handler_may_end_the_clip()
    {
        _stage.Animator.Receive("AnimatorEvent", name =>
        {
            if (name is "hit") _stage.Animator.SetTrigger("interrupt");
        });
        _stage.Animator.SetTrigger("Attack", 0);
        _stage.Test.World.Loop.Step(1 / 60f);
        _stage.Test.World.Loop.Step(0.45f);
        _stage.Run(0.5);
        Assert.Equal(["begin", "hit"], _stage.Heard);
    }

    /// <summary>A skill fires a trigger and waits for the length it was told. Whatever the clip calls must reach it first.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.1f)]
    public void The_last_event_comes_before_a_routine_that_waits_for_the_clip(float delay)
    {
        _stage.Body.StartRoutine(Skill());
        _stage.Run(1);
        Assert.Equal(["begin", "hit", "back", "end", "skill goes on"], _stage.Heard);

        IEnumerator Skill()
        {
            if (delay > 0) yield return Wait.Seconds(delay);
            yield return Wait.Seconds(_stage.Animator.SetTrigger("Attack", 0));
            _stage.Heard.Add("skill goes on");
        }
    }

    [Fact]
    public void A_broken_handler_is_reported_and_the_clip_goes_on()
    {
        _stage.Animator.Receive("Boom", _ => { });
        _stage.Animator.Receive("AnimatorEvent", name =>
        {
            if (name is "hit") throw new InvalidOperationException("no target");
        });
        _stage.Animator.SetTrigger("Attack", 0);
        _stage.Run(0.6);
        Assert.Equal("end", _stage.Heard[^1]);
        Assert.Contains("no target", Assert.Single(_stage.Test.Log.Errors));
    }

    [Fact]
    public void Nobody_needs_to_look()
    {
        _stage.Animator.IsSeen = false;
        _stage.Animator.SetTrigger("Attack", 0);
        _stage.Run(0.6);
        Assert.Equal(["begin", "hit", "back", "end"], _stage.Heard);
    }
}
