/*
 * Plays reactions on one enemy and checks how they follow each other, break off, move the body and
 * lead to death. The constructor puts the enemy on a CombatStage and keeps its reaction manager. A
 * test starts a sequence with TryStart, lets time pass with Arena.Step and then reads status,
 * attributes, position or layer. Attributes are counted, so Power tells whether a mark was taken
 * back once, twice or not at all. Death goes through two marks: Dying is set by the test, and Dead
 * must come from the reaction or from what follows it.
 */
using Arena.Game.Units.Animation;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Game.Tests.Combat;

public class ReactionTests
{
    /// <summary>
    /// A tenth of a second, well within the 20 frames that most tests let pass, which are about a
    /// third of a second.
    /// </summary>
    private static readonly WaitForSecondsReactionData Pause = new() { Duration = 0.1f };
    private static readonly StunnReactionData Stun = new() { RecoveryDuration = 0.1f };

    private readonly CombatStage _ring = new();
    private readonly FakeUnit _enemy;
    private readonly IUnitReactionManager _reactions;

    public ReactionTests()
    {
        _enemy = _ring.Add(UnitType.Enemy);
        _reactions = _enemy.CombatManager.ReactionManager;
    }

    [Fact]
    public void Follow_each_other_and_the_next_begins_before_anybody_hears_of_the_last()
    {
        var heard = new List<string>();
        _reactions.ReactionSwitchState += (reaction, status) => heard.Add($"{reaction.GetType().Name} {status}");
        _reactions.TryStart([Pause, Stun]);
        _ring.Arena.Step(20);
        // The stun already runs when the success of the pause is reported, so a listener does not
        // find the manager idle between the two.
        Assert.Equal(
            ["WaitForSecondsReaction Running", "StunnReaction Running", "WaitForSecondsReaction Success", "StunnReaction Success"], heard);
        Assert.False(_reactions.HasActive);
    }

    [Fact]
    public void An_interruption_ends_the_whole_sequence()
    {
        _reactions.TryStart([Stun, Pause]);
        // The stun is being played and only the pause waits. Interrupting the stun has to empty
        // this store, or the pause would begin after all.
        Assert.IsType<WaitForSecondsReaction>(_reactions.StoredSequence.Single());
        _reactions.GetReaction<StunnReaction>().Interrupt();
        _ring.Arena.Step(20);
        Assert.Empty(_reactions.StoredSequence);
        Assert.Equal(SkillStatus.Inactive, _reactions.GetReaction<WaitForSecondsReaction>().Status);
    }

    [Fact]
    public void Each_play_takes_back_exactly_the_marks_that_it_brought()
    {
        UnitAttribute shared = new("Shared"), old = new("Old"), next = new("Next");
        _enemy.State.Attributes.Apply(shared);
        _reactions.TryStart([Pause with { TemporaryAttributes = [shared, old] }]);
        _reactions.TryStart([Pause with { TemporaryAttributes = [next] }]);
        // The second start replaces the first play of the same reaction. That play gives back
        // "old" and its share of "shared", which keeps the one point applied by the test.
        Assert.Equal((1, 0, 1), (Power(shared), Power(old), Power(next)));
        _reactions.InterruptAll();
        // Interrupting a reaction that has already ended must not take anything back a second
        // time.
        _reactions.GetReaction<WaitForSecondsReaction>().Interrupt();
        Assert.Equal((1, 0, 0), (Power(shared), Power(old), Power(next)));
    }

    /// <summary>Somebody who hears that a reaction ends may begin it anew: the older play must not end the new one.</summary>
    [Fact]
    public void May_begin_anew_inside_their_own_end()
    {
        var restarts = 0;
        _enemy.State.Attributes.OnAttributesChanged += () =>
        {
            // Counts only changes that find the unit no longer stunned, and restarts on the first
            // of them. The end of the second play raises the count but starts nothing.
            if (!_enemy.State.Attributes.Has(Stunned) && restarts++ == 0) _reactions.TryStart([Stun with { RecoveryDuration = 1 }]);
        };
        _reactions.TryStart([Stun]);
        _ring.Arena.Step(20);
        // The new stun of 1 second runs here with exactly one mark. The older play has finished
        // its own end without removing it.
        Assert.Equal((SkillStatus.Running, 1), (_reactions.GetReaction<StunnReaction>().Status, Power(Stunned)));
        _ring.Arena.Step(60);
        Assert.Equal((SkillStatus.Success, 0), (_reactions.GetReaction<StunnReaction>().Status, Power(Stunned)));
    }

    /// <summary>Whoever breaks off a reaction that would have ended in death has a frame to begin another one.</summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_dying_unit_dies_when_nothing_else_is_left_to_kill_it(bool isFollowed, bool isDead)
    {
        _enemy.State.Attributes.Apply(Dying);
        _reactions.TryStart([new GroundHitReactionData()]);
        _reactions.InterruptAll();
        if (isFollowed) _reactions.TryStart([new HitAndStandUpReactionData { RecoveryDuration = 1 }]);
        // Breaking off does not kill within the same frame, which leaves time for the follower
        // started above.
        Assert.False(_enemy.State.Attributes.Has(Dead));
        _ring.Arena.Step(2);
        Assert.Equal(isDead, _enemy.State.Attributes.Has(Dead));
    }

    [Fact]
    public void A_flinch_that_blocks_death_leaves_it_to_the_skill_that_killed()
    {
        var skill = new FakeSkill();
        var hit = CombatStage.Hit(null, 1);
        hit.TemporaryData.Skill = skill;
        // The reaction finds the killing skill through the last hit, so this has to be set before
        // it starts.
        _enemy.Stats.LastHit = new(hit, 0, 0);
        _enemy.State.Attributes.Apply(Dying);
        _reactions.TryStart([new HitReactionData { BlockDeath = true }]);
        _ring.Arena.Step(40);
        Assert.Equal((false, false), (_reactions.HasActive, _enemy.State.Attributes.Has(Dead)));
        // Setting the status is enough: the unit dies within this assignment, without another
        // frame.
        skill.Status = SkillStatus.Success;
        Assert.True(_enemy.State.Attributes.Has(Dead));
    }

    /// <summary>
    /// A running skill holds death back, even past the delay of the check. A finished one or none
    /// at all lets the unit die as the reaction starts.
    /// </summary>
    [Theory]
    [InlineData(SkillStatus.Running, false)]
    [InlineData(SkillStatus.Success, true)]
    [InlineData(null, true)]
    public void The_check_of_death_waits_for_the_skill_that_killed(SkillStatus? killer, bool diesAtOnce)
    {
        var skill = killer is { } status ? new FakeSkill { Status = status } : null;
        var hit = CombatStage.Hit(null, 1);
        hit.TemporaryData.Skill = skill;
        _enemy.Stats.LastHit = new(hit, 0, 0);
        _enemy.State.Attributes.Apply(Dying);
        _reactions.TryStart([new CheckDeathReactionData()]);
        Assert.Equal(diesAtOnce, _enemy.State.Attributes.Has(Dead));
        _ring.Arena.Step(20);
        Assert.Equal(diesAtOnce, _enemy.State.Attributes.Has(Dead));
        // A failed skill releases the death just as a successful one does.
        if (skill is not null) skill.Status = SkillStatus.Failed;
        Assert.True(_enemy.State.Attributes.Has(Dead));
    }

    [Fact]
    public void A_web_that_is_broken_off_is_gone_at_once_and_nothing_follows()
    {
        _reactions.TryStart([new WebDisableReactionData { DisableDuration = 3, AvatarMeshElement = AvatarMeshElement.Web }, Pause]);
        _ring.Arena.Step(10);
        Assert.True(_enemy.State.Attributes.Has(Stunned));
        var heard = new List<SkillStatus>();
        _reactions.ReactionSwitchState += (_, status) => heard.Add(status);
        // A second stun next to the one from the web. After the interruption one point must be
        // left, which shows that the web took back only its own.
        _enemy.State.Attributes.Apply(Stunned);
        _reactions.InterruptAll();
        // One failure and no Running after it: the pause that waited behind the web was dropped.
        Assert.Equal([SkillStatus.Failed], heard);
        Assert.Equal(1, Power(Stunned));
        Assert.Equal("Web False", _enemy.FakeAnimator.Shown.Last(shown => shown.StartsWith("Web ")));
    }

    [Fact]
    public void A_landing_without_an_animation_stands_on_the_floor_at_once()
    {
        _enemy.Transform.Position = new(0, 3, 0);
        // With no length to play, the landing cannot take its time from the animation, and the
        // unit must still come down from 3 to 0 and get its gravity back.
        _enemy.FakeAnimator.Duration = 0;
        _reactions.TryStart([new TweenedLandReactionData { FallAnimation = new("KnockDown_Down") }]);
        Assert.False(_enemy.Body.Gravity);
        _ring.Arena.Step(4);
        Assert.Equal((0, true, false), (_enemy.Body.Position.Y, _enemy.Body.Gravity, _reactions.HasActive));
    }

    /// <summary>Right after a launch nobody has noticed yet that the unit is in the air.</summary>
    [Fact]
    public void A_launched_unit_falls_all_the_way()
    {
        _reactions.TryStart(
        [
            new LaunchUpReactionData { HitInfo = new("KnockDown_Up"), HeightCurveData = new(Curve.Linear((0, 0), (0.9f, 1), (1, 1)), 2) },
            new TweenFallDownReactionData { FallDuration = 0.2f },
        ]);
        _ring.Arena.Step(31);
        // After 31 frames the unit is at the top of the curve, whose value of 1 is multiplied by
        // the height of 2.
        Assert.Equal(2, _enemy.Body.Position.Y, 0.05f);
        _ring.Arena.Step(6);
        // The fall takes 0.2 seconds, or 12 frames, so 6 frames later the body is somewhere
        // between top and floor.
        Assert.InRange(_enemy.Body.Position.Y, 0.5f, 1.9f);
        _ring.Arena.Step(20);
        Assert.Equal((0, false, false), (_enemy.Body.Position.Y, _reactions.HasActive, _enemy.State.Attributes.Has(InAir)));
    }

    [Fact]
    public void A_fall_under_gravity_keeps_its_speed_over_the_ground()
    {
        _enemy.Transform.Position = new(0, 4, 0);
        _enemy.FakeMovement.IsOnGround = false;
        _enemy.Body.Velocity = new(3, 0, 0);
        _reactions.TryStart([new GravityLandReactionData()]);
        _ring.Arena.Step(20);
        // Speed 3 over 20 frames of a sixtieth of a second makes 1.
        Assert.Equal(1, _enemy.Body.Position.X, 0.1f);
        Assert.InRange(_enemy.Body.Position.Y, 0.4f, 1);
        // The fake movement does not notice the floor by itself; the landing ends in the frame
        // after this is set.
        _enemy.FakeMovement.IsOnGround = true;
        _ring.Arena.Step(1);
        Assert.False(_reactions.HasActive);
    }

    /// <summary>Nobody could hit it any more.</summary>
    [Fact]
    public void A_unit_that_is_stopped_while_it_lands_is_back_on_its_own_layer()
    {
        _enemy.Transform.Position = new(0, 4, 0);
        _enemy.FakeMovement.IsOnGround = false;
        _reactions.TryStart([new GravityLandReactionData()]);
        // While it lands the unit is on the layer of skill users, where HitTests shows that a
        // hero's blow does not find an enemy.
        Assert.Equal(ArenaLayers.SkillUsing, Layer);
        _reactions.InterruptAll();
        Assert.Equal(ArenaLayers.Enemy, Layer);
    }

    [Fact]
    public void A_corpse_stays_out_of_the_way()
    {
        _enemy.State.Attributes.Apply(Dying);
        // Death comes after the DyingDuration of 0.1 seconds; the recovery of 2 seconds would not
        // be over within 20 frames.
        _reactions.TryStart([new HitAndStandUpReactionData { RecoveryDuration = 2, DyingDuration = 0.1f }]);
        _ring.Arena.Step(20);
        Assert.Equal((true, ArenaLayers.TransparentUnit), (_enemy.State.Attributes.Has(Dead), Layer));
    }

    /// <summary>Or he would stand before a closed gate.</summary>
    [Fact]
    public void Who_is_knocked_down_on_his_way_in_can_still_come_in()
    {
        _enemy.State.Attributes.Apply(Spawning);
        // Puts the unit on the layer it has while it comes in. After the knockdown it must be
        // there again and not on the Enemy layer.
        UnitUtils.UseTransparentLayer(_enemy.Body);
        _reactions.TryStart([new GroundHitReactionData()]);
        _ring.Arena.Step(200);
        Assert.Equal((false, ArenaLayers.TransparentUnit), (_reactions.HasActive, Layer));
    }

    private string Layer => _ring.Arena.World.Layers.NameOf(_enemy.Object.Layer);
    private int Power(UnitAttribute attribute) => _enemy.State.Attributes.Power(attribute);
}
