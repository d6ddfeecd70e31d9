/*
 * Checks the finishing moves and the two skills that choose among them. Both choosers charge 65
 * attack power and start another skill of the same unit: the launcher takes the last available
 * one, the other takes them in turn. The moves themselves are played on a WebStage, which calls
 * animator events, steps frames and collects the damage numbers in Hits. Damages carry different
 * numbers, so that list tells which blow landed and in what order.
 */
using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.Heroes.Finishers;
using Arena.Game.Skills.States;
using static Arena.Game.Tests.Skills.WebStage;
using static Arena.Game.Units.Animation.AnimatorEventsConfig;

namespace Arena.Game.Tests.Skills;

public class FinisherTests
{
    private static readonly JumpAnimationSettings Jump = new(new("jump"), default, Curve.OutQuad, Curve.OutQuad);

    private readonly WebStage _stage = new();

    private FakeUnit Hero => _stage.Hero;

    [Fact]
    public void The_launcher_takes_the_price_a_frame_later_and_starts_the_last_available_finisher()
    {
        // The third model is listed but not given to the hero, so the last available finisher is
        // the second.
        ActiveSkillModel[] models = [Beating("first"), Beating("second"), Beating("not owned")];
        var (first, second) = (_stage.Give(models[0]), _stage.Give(models[1]));
        var launcher = _stage.Give(new FatalityLauncherModel { Fatality = [.. models] });
        Hero.State.InitAttackPower(64);
        Assert.False(launcher.IsAvailable());

        Hero.State.InitAttackPower(65);
        // Broken off before the next frame, the launcher has not taken its price, and the power
        // stays at 65 even after two frames.
        Use(launcher).Interrupt();
        _stage.Step(2);
        Assert.Equal(65, Hero.State.AttackPower.Value);

        Use(launcher);
        _stage.Step();
        Assert.Equal(0, Hero.State.AttackPower.Value);
        Assert.Equal((SkillStatus.Inactive, SkillStatus.Running), (first.Status, second.Status));
    }

    [Fact]
    public void Finishers_take_turns_and_one_that_is_not_available_is_passed_over()
    {
        ActiveSkillModel[] models = [Beating("x"), Beating("y"), Beating("z")];
        var finishers = Array.ConvertAll(models, _stage.Give);
        var choice = _stage.Give(new FatalitySkillModel { FatalityList = [.. models] });

        var order = new[] { Run(), Run(), Run() };
        // The test does not assume which finisher comes first. It records one round and measures
        // the later runs against it.
        Assert.Equal(3, order.Distinct().Count());
        Assert.Equal(order[0], Run());
        // The fifth run would be the turn of order[1]. As that one is now unavailable, order[2]
        // steps in and the round goes on with order[0].
        models[order[1]].SearchConfig!.RequiredEnergy = 2;
        Assert.Equal([order[2], order[0]], [Run(), Run()]);

        int Run()
        {
            // Filled up before each run, because the price of 65 leaves 35, too little for
            // another.
            Hero.State.InitAttackPower(100);
            Use(choice);
            var running = Array.FindIndex(finishers, finisher => finisher.Status == SkillStatus.Running);
            Assert.True(Hero.State.Attributes.Has(UnitAttributesUtility.Invulnerable));
            _stage.Step(4 * OneClip);
            // Beating sets a cooldown of 30, yet a finisher started through the choice ends with
            // none and so is ready for its next turn.
            Assert.Equal((SkillStatus.Success, 35, 0), (choice.Status, Hero.State.AttackPower.Value, finishers[running].Cooldown));
            Assert.False(Hero.State.Attributes.Has(UnitAttributesUtility.Invulnerable));
            return running;
        }
    }

    /// <summary>
    /// The enemy stands between 4.1 and 4.3 away: a limit of 4.3 means no dash, while 4.1 brings
    /// one, whose damage of 50 comes ahead of the two blows.
    /// </summary>
    [Theory]
    [InlineData(4.3f, new[] { 1f, 2 }, 4.1f)]
    [InlineData(4.1f, new[] { 50f, 1, 2 }, 4.2f)]
    public void A_beating_dashes_from_afar_and_sends_each_damage_once(float dashesBeyond, float[] hits, float place)
    {
        var model = Beating("beating");
        (model.DashMinimalDistance, model.SlideOffset, model.SlideDuration) = (dashesBeyond, 0.5f, 0.5f);
        model.Dash = new() { Damage = Damage(50), PlayDamageAnimation = false };
        var skill = _stage.Use(model);
        _stage.Step(10);
        _stage.Call(CHECK_FOR_HIT);
        _stage.Step(OneClip);
        // More calls than there are damages left; the surplus must not send any of them again.
        for (var i = 0; i < 4; i++) _stage.Call(CHECK_FOR_HIT);
        _stage.Step(2 * OneClip);

        Assert.Equal(SkillStatus.Success, skill.Status);
        Assert.Equal(hits, _stage.Hits);
        Assert.Equal(place, Hero.Body.Position.Z, 0.01f);
        Assert.True(Hero.FakeCombat.Sent[^1].Damage.HasAttributes(DamageAttributesUtility.ComboFinished));
    }

    [Fact]
    public void A_single_animation_with_too_few_hits_ends_all_the_same()
    {
        var model = Beating("beating");
        (model.Combo.UseSingleAnimation, model.Combo.SingleAnimation) = (true, new("all"));
        var skill = _stage.Use(model);
        // No hit is called at all. The skill gives the clip some extra time, then ends by itself
        // and restores gravity.
        _stage.Step(OneClip + 10);
        Assert.Equal(SkillStatus.Running, skill.Status);
        _stage.Step(OneClip);
        Assert.Equal(SkillStatus.Success, skill.Status);
        Assert.True(Hero.Body.Gravity);
    }

    [Fact]
    public void A_flip_strike_webs_once_strikes_once_and_launches_with_every_further_blow()
    {
        var skill = _stage.Use(new WebFlipStrikeSkillModel
        {
            ShootAnimation = new("shoot"), PoolAnimation = new("pull"), JumpAnimation = Jump, EndAnimation = new("end"),
            WebImpactDamage = Damage(1), StrikeDamage = Damage(2), LaunchDamage = Damage(3),
        });
        ShootTwoWebs();
        _stage.Step(3 * OneClip);
        Assert.Equal(4.2f, Hero.Body.Position.Z, 0.01f);
        for (var i = 0; i < 3; i++) _stage.Call(CHECK_FOR_HIT);
        // Two webs arrive but hurt only once, as 1. Of the three hits that follow, the first is
        // the strike of 2 and the others launch with 3.
        Assert.Equal([1, 2, 3, 3], _stage.Hits);

        skill.Interrupt();
        Assert.All(_stage.Webs.Ropes, rope => Assert.False(rope.IsHeld));
    }

    /// <summary>
    /// The height is the offset above the head but not less than 0, so -1 ends on the floor.
    /// </summary>
    [Theory]
    [InlineData(1.5f, 1.5f)]
    [InlineData(-1, 0)]
    public void A_knee_finish_jumps_to_the_head_but_never_into_the_floor(float aboveHead, float height)
    {
        _stage.Use(new KneeFinishSkillModel
        {
            PrepareAnimation = new("prepare"), JumpAnimation = Jump, AttackAnimation = new("knee"), LandAnimation = new("fall"),
            LandCompleteAnimation = new("land"), JumpOffset = new(0.2f, aboveHead, 0), WebImpactDamage = Damage(1), MainDamage = Damage(9),
        });
        ShootTwoWebs();
        _stage.Step(OneClip + 20);
        // Taken in mid-jump: the way up must not overshoot its goal or dip below the floor.
        Assert.InRange(Hero.Body.Position.Y, 0, height);
        _stage.Step(OneClip - 15);
        _stage.Call(CHECK_FOR_HIT);

        Assert.Equal(0, Vector3.Distance(new(0, height, 4), Hero.Body.Position), 0.01f);
        // Unlike the flip strike, here each of the two webs does its own damage.
        Assert.Equal([1, 1, 9], _stage.Hits);
        Assert.True(Hero.FakeCombat.Sent[^1].Damage.HasAttributes(DamageAttributesUtility.DisableFacing));
    }

    private static ContiniousAttacksSkillModel Beating(string key) =>
        new() { Key = key, Cooldown = 30, Combo = new ComboModel { Attacks = [Damage(1), Damage(2)] } };

    /// <summary>
    /// A rope appears in Ropes on each spawn event, so index i is the one just shot. It has to be
    /// told to arrive, and does so before the next is shot.
    /// </summary>
    private void ShootTwoWebs()
    {
        for (var i = 0; i < 2; i++)
        {
            _stage.Call(WEB_SPAWN);
            _stage.Webs.Ropes[i].Arrive();
        }
    }
}
