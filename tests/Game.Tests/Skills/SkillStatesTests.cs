/*
 * Plays single animation states on a hero and checks where they leave him and what they let go of.
 * The state machine makes a state current through Enter, and Play runs its routine for some
 * frames. The routine stays alive afterwards, so a test can look at the hero halfway, interfere
 * and step on. The enemy 6 metres ahead serves as the target of dashes, slides and leaps.
 */
using Arena.Game.Skills.Search;
using Arena.Game.Skills.States;
using Arena.Game.Units.Animation;
using Arena.Game.Units.Movement;

namespace Arena.Game.Tests.Skills;

/// <summary>Every clip takes half a second.</summary>
public class SkillStatesTests
{
    /// <summary>
    /// Rises in proportion to time, so that half the time means half the way.
    /// </summary>
    private static readonly Curve Even = Curve.Linear((0, 0), (1, 1));

    private readonly SkillStage _stage = new();
    private readonly FakeUnit _hero;
    private readonly FakeUnit _enemy;
    private readonly SkillStateMachine _machine;

    public SkillStatesTests()
    {
        _hero = _stage.Add(UnitType.Player);
        _enemy = _stage.Add(UnitType.Enemy, new(0, 0, 6));
        _machine = new(_hero);
    }

    [Fact]
    public void A_jump_goes_smoothly_on_its_axes_and_steps_to_the_rest_at_the_end()
    {
        Play(_machine.Enter<JumpAnimation, JumpAnimationSettings>(
            new(new("jump"), new(2, 3, 4), Even, Even) { EnabledAxis = new(0, 1, 0) }), 15);
        // About halfway X has covered some 1 of its 2 metres. Y, the axis given as 1 in
        // EnabledAxis, has not moved at all and gets its whole 3 metres at the end.
        Assert.True(_hero.Body.Position is { X: > 0.8f and < 1.2f, Y: 0, Z: > 2 });
        _stage.Arena.Step(20);
        Assert.Equal(new Vector3(2, 3, 4), _hero.Body.Position);
    }

    /// <summary>Otherwise two steps would pull at the unit at once.</summary>
    [Fact]
    public void The_next_state_ends_what_the_last_one_was_doing()
    {
        Play(_machine.Enter<JumpAnimation, JumpAnimationSettings>(new(new("jump"), new(9, 0, 0), Even, Even)), 10);
        Assert.True(_hero.FakeMovement.DisableRootMotion);

        var left = _hero.Body.Position;
        _machine.Enter<PlayAnimation, AnimatorTriggerInfo>(new("pose"));
        _stage.Arena.Step(10);
        // The jump's routine was never stopped by hand, yet the hero must stay where he was and
        // have root motion back. The one listener belongs to the new state, and the jump's own
        // must be gone.
        Assert.Equal((left, false, 1), (_hero.Body.Position, _hero.FakeMovement.DisableRootMotion, _hero.FakeAnimator.ListenerCount));

        _machine.Interrupt();
        Assert.Equal(0, _hero.FakeAnimator.ListenerCount);
    }

    [Fact]
    public void A_dash_ends_in_front_of_a_target_that_runs_away()
    {
        var config = new DashConfig { JumpAnimation = new("dash"), JumpToTargetOffset = 0.2f, DamageAnimation = new("hit") };
        Play(_machine.Enter<DashState, DashConfig, DamageObject, IUnit>(config, new(), _enemy), 10);
        // The target moves while the dash is under way, so an end point fixed at the start would
        // leave the hero 3 metres short.
        _enemy.Transform.Position = new(0, 0, 9);
        _stage.Arena.Step(25);
        // The fake animator sends no events of its own, so the test plays the one on which the
        // damage is sent.
        _hero.FakeAnimator.Call(AnimatorEventsConfig.CHECK_FOR_HIT);
        // Two lots of 0.4 and the 0.2 of JumpToTargetOffset are kept from the target at 9, which
        // gives 8.
        Assert.Equal(9 - 0.4f - 0.4f - 0.2f, _hero.Body.Position.Z, 0.01f);
        Assert.Same(_enemy, Assert.Single(_hero.FakeCombat.Sent).Targets[0]);
    }

    [Fact]
    public void A_slide_reaches_its_point_in_time()
    {
        // One metre short of the enemy at 6 makes 5. The comparison is exact, so the slide has to
        // finish on the point itself and not just near it.
        var goal = new TargetPositionProvider(_enemy.Transform).SetOffset(new(0, 0, -1));
        Play(_machine.Enter<SlideToPositionState, ITargetPositionProvider, float>(goal, 0.25f), 17);
        Assert.Equal(new Vector3(0, 0, 5), _hero.Body.Position);
    }

    [Theory]
    [InlineData(10, true)]
    [InlineData(60, false)]
    public void A_leap_rises_on_its_curve_and_ends_at_once_when_it_is_broken_off(int frames, bool isInTheAir)
    {
        var jump = new JumpData { JumpTrigger = new("leap"), JumpHeight = 2, JumpAceleration = Even };
        Play(_machine.Enter<CurveJumpState, JumpData, ITargetPositionProvider>(jump, new TargetPositionProvider(_enemy.Transform)), frames);
        Assert.Equal(isInTheAir, _hero.Body.Position.Y > 1);
        // Breaking off in mid-air must put the hero at the landing point and not leave him
        // hanging. After a finished leap it must leave him there.
        _machine.Interrupt();
        Assert.Equal(0, Vector3.Distance(new(0, 0, 6), _hero.Body.Position), 0.01f);
    }

    /// <summary>
    /// Starts the routine only once; later calls to Step carry the same state on.
    /// </summary>
    private void Play(IExitableState state, int frames)
    {
        _stage.Arena.World.Routines.Start(state.Play());
        _stage.Arena.Step(frames);
    }
}
