/*
 * Checks how an animator answers triggers: which clip is chosen, what happens to waiting triggers,
 * and how parameters keep a state alive. Most tests set a trigger, run the stage for a while and
 * compare the events in Heard, which tell the clips apart. xUnit makes a new instance for each
 * test, so no parameters or events carry over.
 */
using Arena.Engine.Animation;

namespace Arena.Engine.Tests.Animation;

public class AnimatorTriggerTests
{
    private readonly AnimatorStage _stage = new();

    private Animator Animator => _stage.Animator;

    [Fact]
    public void A_trigger_answers_the_length_of_its_clip()
    {
        Assert.Equal(0.8f, Animator.SetTrigger("Attack", 1));
        Assert.Equal(0.5f, Animator.LengthOf("Attack", 0));
        // An unknown index or an unknown trigger answers zero instead of throwing.
        Assert.Equal(0, Animator.SetTrigger("Attack", 7));
        Assert.Equal(0, Animator.SetTrigger("Nonsense"));
    }

    [Fact]
    public void An_index_written_after_the_trigger_still_counts()
    {
        Animator.SetTrigger("Attack");
        // The index is read when the world steps, not when the trigger is set, so writing it late
        // still selects "long jab".
        Animator.Parameters.SetInteger("AttackId", 1);
        _stage.Run(1);
        Assert.Equal(["long hit"], _stage.Heard);
    }

    [Fact]
    public void Of_several_triggers_the_last_one_is_played_and_the_others_are_forgotten()
    {
        Animator.SetTrigger("Attack", 0);
        Animator.SetTrigger("Spin");
        Animator.SetTrigger("Attack", 1);
        // An interrupt set in the same frame does not cancel the attack. A jab would have left
        // "begin" and a spin "turn", so "long hit" alone proves that only the last attack was
        // played.
        Animator.SetTrigger("interrupt");
        _stage.Run(2);
        Assert.Equal(["long hit"], _stage.Heard);
    }

    [Fact]
    public void A_trigger_that_was_reset_plays_nothing()
    {
        Animator.SetTrigger("Attack", 0);
        Animator.ResetTrigger("Attack");
        _stage.Run(1);
        Assert.Empty(_stage.Heard);
    }

    [Fact]
    public void A_trigger_without_a_clip_is_one_clear_line_in_the_log()
    {
        Animator.SetTrigger("Attack", 7);
        // Runs between the two triggers, because only the last of several waiting triggers would
        // be looked at.
        _stage.Run(0.1);
        Animator.SetTrigger("Nonsense");
        _stage.Run(0.1);
        Assert.Collection(
            _stage.Test.Log.Errors,
            line => Assert.Contains("No clip answers the trigger 'Attack' with index 7", line),
            line => Assert.Contains("No moves answer the trigger 'Nonsense'", line));
    }

    [Fact]
    public void Nothing_moves_the_dead_until_they_live_again()
    {
        Animator.SetTrigger("DeathTrigger");
        Animator.Parameters.SetBoolean("Death", true);
        // The death clip is short and raises no events, so whatever is heard later must come from
        // an attack.
        _stage.Run(0.1);
        Animator.SetTrigger("Attack", 0);
        _stage.Run(1);
        Assert.Empty(_stage.Heard);

        Animator.Parameters.SetBoolean("Death", false);
        _stage.Run(0.1);
        // The same attack now raises all four events of the jab. The one ignored during death is
        // not made up for, or there would be more.
        Animator.SetTrigger("Attack", 0);
        _stage.Run(1);
        Assert.Equal(4, _stage.Heard.Count);
    }

    [Fact]
    public void A_guard_comes_back_after_what_broke_it_off()
    {
        Animator.Parameters.SetBoolean("Defend", true);
        Animator.SetTrigger("DefendTrigger");
        _stage.Run(0.3);
        Animator.SetTrigger("Attack", 1);
        // The long jab takes 0.8 s of the 1.1 s. The rest is enough for the block to start over
        // and reach its event at 0.1 s, hence the second "blocked".
        _stage.Run(1.1);
        Assert.Equal(["blocked", "long hit", "blocked"], _stage.Heard);

        Animator.Parameters.SetBoolean("Defend", false);
        // With Defend false the trigger has no state to enter, so the count stays at three.
        Animator.SetTrigger("DefendTrigger");
        _stage.Run(0.5);
        Assert.Equal(3, _stage.Heard.Count);
    }

    [Fact]
    public void After_a_shot_the_gun_stays_up_until_it_is_interrupted()
    {
        var down = _stage.RightHand;
        Animator.SetTrigger("Gun", 0);
        _stage.Run(0.5);
        var aimed = _stage.RightHand;
        // The aim puts the hand at height 0 where the resting pose has it at -0.5, so a rise of
        // 0.2 is well within reach.
        Assert.True(aimed.Y > down.Y + 0.2f);

        Animator.SetTrigger("Gun", 1);
        _stage.Run(0.5);
        Assert.Equal(["shot"], _stage.Heard);
        // The shot lasts 0.1 s, so after half a second the hand must be back in the aim and not
        // down at rest.
        Assert.True(Vector3.Distance(aimed, _stage.RightHand) < 0.01f);

        Animator.SetTrigger("interrupt");
        _stage.Run(0.5);
        Assert.True(Vector3.Distance(down, _stage.RightHand) < 0.01f);
    }

    [Fact]
    public void A_clip_carries_the_skin_and_the_body_may_follow()
    {
        Animator.SetTrigger("Step");
        _stage.Run(0.7);
        var leg = new Skeleton(BodyProportions.Average).Leg;
        // The clip's forward 1 is measured in leg lengths, so the skin ends one leg ahead and not
        // one unit.
        Assert.True(Vector3.Distance(new(0, 0, leg), _stage.Skin.Transform.LocalPosition) < 0.001f);
        Assert.Equal(90, _stage.Skin.Transform.LocalEulerAngles.Y, 0.1f);

        Animator.ApplyRootMotion = false;
        Animator.SetTrigger("Step");
        _stage.Run(0.7);
        // The second step leaves the skin where the first one put it, since root motion is no
        // longer applied to it.
        Assert.True(Vector3.Distance(new(0, 0, leg), _stage.Skin.Transform.LocalPosition) < 0.001f);
    }

    [Fact]
    public void A_figure_turns_on_the_spot_while_it_is_told_to()
    {
        Animator.Parameters.SetFloat("RotateDirection", -0.5f);
        Animator.Parameters.SetBoolean("Rotate", true);
        // The stage lists no moves for StartRotate, yet the log must stay empty at the end, unlike
        // for a trigger that nothing answers.
        Animator.SetTrigger("StartRotate");
        _stage.Run(0.5);
        // Wrapping makes a turn to the left negative, so that 325 degrees reads as -35.
        var turned = Angles.WrapSigned(_stage.Skin.Transform.LocalEulerAngles.Y);
        Assert.InRange(turned, -50, -25);

        Animator.Parameters.SetBoolean("Rotate", false);
        _stage.Run(0.5);
        // Up to ten further degrees are allowed for the turn to run out, but none back.
        Assert.InRange(Angles.WrapSigned(_stage.Skin.Transform.LocalEulerAngles.Y), turned - 10, turned);
        Assert.Empty(_stage.Test.Log.Errors);
    }

    [Fact]
    public void Another_controller_keeps_parameters_and_drops_triggers()
    {
        Animator.Parameters.SetBoolean("Defend", true);
        Animator.SetTrigger("Attack", 0);
        var idle = Animator.Controller.Clip("idle");
        Animator.Controller = Animator.Controller.Replacing("idle", Animator.Controller.Clip("other idle"));
        _stage.Run(0.6);
        Assert.True(Animator.Parameters.GetBoolean("Defend"));
        Assert.Equal("other idle", Animator.Controller.ClipFor("IdleStyle", 0)!.Name);
        // The clip fetched before the exchange keeps its name, so replacing it swaps the entry and
        // does not rewrite the clip.
        Assert.Equal("idle", idle.Name);
        // The run is longer than a jab, so silence shows that the waiting attack was dropped with
        // the old controller.
        Assert.Empty(_stage.Heard);
    }
}
