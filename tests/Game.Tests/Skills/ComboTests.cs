/*
 * Checks a combo of five blows: how presses continue it, how kills, sweeps and interruptions
 * change its course, and whom it aims at. The constructor sets a hero facing an enemy and builds
 * the model that the tests alter. A test starts the skill by Use, then steps the arena and calls
 * animator events by hand, since no clip hits by itself. The order of blows is read from the
 * animator's triggers, the damage from what the hero's combat has sent.
 */
using Arena.Game.Combat.Targets;
using Arena.Game.Foundation.Input;
using Arena.Game.Levels.Enemies;
using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.Search;
using Arena.Game.Units.Animation;
using static Arena.Game.Units.Attributes.DamageAttributesUtility;

namespace Arena.Game.Tests.Skills;

/// <summary>Every clip takes half a second and hits when a test says so.</summary>
public class ComboTests
{
    private readonly SkillStage _stage = new();
    private readonly FakeUnit _hero;
    private readonly FakeUnit _enemy;
    private readonly LongAttack _sweep = new();
    private readonly AttackSkillModel _model;

    public ComboTests()
    {
        _hero = _stage.Add(UnitType.Player);
        _hero.Input = new Stick(Vector3.UnitZ);
        _hero.Object.Add(_sweep);
        _enemy = _stage.Add(UnitType.Enemy, new(0, 0, 1));
        _hero.FakeCombat.Enemies.Add(_enemy);
        // Enemies are those the search may find, InReach those a blow can strike; a test that
        // changes sides has to set both.
        _hero.FakeCombat.InReach = [_enemy];
        _model = Combo("jab", "cross", "knee", "kick*", "slam").InitModel(new()
        {
            Key = "combo", SearchConfig = SkillStage.Around(5), FinalAttackDuration = 0.3f,
        });
    }

    /// <summary>
    /// Without a press the combo stops after its first blow. ContinueFirstAttack grants the second
    /// one free, so no press then yields two blows. Nine presses are more than five blows can use.
    /// </summary>
    [Theory]
    [InlineData(0, false, "jab")]
    [InlineData(1, false, "jab cross")]
    [InlineData(9, false, "jab cross knee kick* slam")]
    [InlineData(0, true, "jab cross")]
    public void Each_blow_takes_a_press_of_its_own(int presses, bool continuesFirst, string blows)
    {
        _model.ContinueFirstAttack = continuesFirst;
        var skill = Use(_hero);
        for (var blow = 0; skill.Status == SkillStatus.Running; blow++)
        {
            // One press goes in ahead of each blow until they are used up, so press number n asks
            // for blow n + 1.
            if (blow < presses) skill.TryContinue(ButtonState.PRESS);
            PlayBlow();
        }

        Assert.Equal(blows, Played());
        Assert.Equal(blows.EndsWith("slam"), Sent()[^1].HasAttributes(ComboFinished));
    }

    [Fact]
    public void A_press_during_the_last_blow_is_lost()
    {
        // Leaves jab and cross, which makes cross the last blow.
        _model.Combo.Attacks.RemoveRange(2, 3);
        var buttons = _stage.GiveButtons(_hero, new() { SkillsExecutionOrderByFamily = [new("Attack", _model)] });
        _stage.Give(_hero, _model);
        buttons.HandleEvent("Attack", ButtonState.PRESS);
        for (var i = 0; i < 3; i++)
        {
            _stage.Arena.Step(15);
            Hit();
            // The first of these presses brings the cross, the second falls into the cross and is
            // dropped, and the third starts a new jab. A remembered second press would have
            // started that jab a round earlier and let the third add another cross.
            buttons.HandleEvent("Attack", ButtonState.PRESS);
            _stage.Arena.Step(16);
        }

        Assert.Equal("jab cross jab", Played());
    }

    [Theory]
    [InlineData(8, true)]
    [InlineData(11, false)]
    public void A_hit_may_come_a_little_late(int framesAfterTheClip, bool counts)
    {
        var skill = Use(_hero);
        // The clip ends after 30 frames. With no hit yet, the skill still waits 8 frames later but
        // has given up by 11.
        _stage.Arena.Step(30 + framesAfterTheClip);
        Assert.Equal(counts, skill.Status == SkillStatus.Running);
    }

    /// <summary>The finishing blow is the next one that throws somebody down, or the last of all.</summary>
    [Theory]
    [InlineData(0, "jab kick*")]
    [InlineData(1, "jab cross kick*")]
    [InlineData(3, "jab cross knee kick*")]
    [InlineData(4, "jab cross knee kick* slam")]
    public void A_kill_ends_the_combo_with_its_finishing_blow(int killingBlow, string blows)
    {
        var skill = Use(_hero);
        for (var frame = 1; skill.Status == SkillStatus.Running; frame++)
        {
            // Pressing every frame makes sure that no blow is missing for want of a press.
            skill.TryContinue(ButtonState.PRESS);
            _stage.Arena.Step();
            // A blow lasts 31 frames and hits on its 15th, so the hits fall on frames 15, 46, 77
            // and so on, and frame / 31 is the number of the blow.
            if (frame % 31 != 15) continue;
            if (frame / 31 == killingBlow) _enemy.State.SpendHealth(100);
            Hit();
        }

        Assert.Equal(blows, Played());
        // A kill by blow 3 comes when the kick is already under way as an ordinary blow, so it
        // ends the combo without the finishing mark. Earlier kills leave time to mark the kick,
        // and the slam bears the mark as the last blow.
        Assert.Equal(killingBlow != 3, Sent()[^1].HasAttributes(ComboFinished));
        Assert.Equal(0.6f, skill.Cooldown, 0.02f);
    }

    /// <summary>
    /// The first victim is paid for by the jab itself, so none and one both lead on to the cross. A
    /// second victim uses up the cross, and the knee comes next.
    /// </summary>
    [Theory]
    [InlineData(0, "jab cross")]
    [InlineData(1, "jab cross")]
    [InlineData(2, "jab knee")]
    public void A_sweep_takes_one_attack_for_each_victim_and_one_for_none(int victims, string blows)
    {
        var skill = Use(_hero);
        skill.TryContinue(ButtonState.PRESS);
        _hero.FakeAnimator.Call(AnimatorEventsConfig.CHECK_FOR_HIT_START);
        Assert.Equal("jab", _sweep.Damage!.AttackTrigger.ParameterName);
        for (var i = 0; i < victims; i++) _sweep.Attack(_enemy);
        _hero.FakeAnimator.Call(AnimatorEventsConfig.CHECK_FOR_HIT_END);
        _stage.Arena.Step(45);
        Assert.Equal(blows, Played());
    }

    /// <summary>The second victim finds no blow left.</summary>
    [Fact]
    public void The_last_sweep_may_kill_several()
    {
        // Leaves only the jab, so the second victim asks for an attack beyond the end of the list.
        // That must neither log an error nor spoil the success.
        _model.Combo.Attacks.RemoveRange(1, 4);
        var skill = Use(_hero);
        _hero.FakeAnimator.Call(AnimatorEventsConfig.CHECK_FOR_HIT_START);
        foreach (var victim in new[] { _enemy, _stage.Add(UnitType.Enemy) })
        {
            victim.State.SpendHealth(100);
            _sweep.Attack(victim);
        }

        _hero.FakeAnimator.Call(AnimatorEventsConfig.CHECK_FOR_HIT_END);
        _stage.Arena.Step(20);
        Assert.Equal(SkillStatus.Success, skill.Status);
        Assert.Empty(_stage.Arena.Log.Errors);
    }

    [Fact]
    public void Broken_off_it_begins_again_with_its_first_blow()
    {
        var skill = Use(_hero);
        skill.TryContinue(ButtonState.PRESS);
        PlayBlow();
        skill.Interrupt();
        // The cross was under way when it was broken off. Its late hit must find no listener, so
        // only the jab's damage counts as sent.
        Hit();
        Assert.Equal((0, 1), (_hero.FakeAnimator.ListenerCount, Sent().Count));

        skill.Use();
        Assert.Equal(("jab cross jab", 1), (Played(), _hero.FakeAnimator.ListenerCount));
    }

    [Fact]
    public void The_hero_turns_to_the_closest_enemy_unless_the_model_aims_by_stick_and_steps_up()
    {
        var aside = _stage.Add(UnitType.Enemy, new(3, 0, 0));
        _hero.FakeCombat.Enemies.Add(aside);
        // Lets the fake movement shift the hero's real body, which the step towards the target
        // needs.
        _hero.FakeMovement.Body = _hero.Body;
        _hero.Input = new Stick(Vector3.UnitX);

        _stage.Ranking.AngleFactor = Curve.Linear((0, 0), (1, 4));
        // Angles are now measured from the stick, so an enemy 3 away in its direction can outrank
        // one that is 1 away to the side.
        _stage.Ranking.ForwardType = ForwardVectorType.Input;

        var skill = Use(_hero);
        // The stick points east, yet without AimsByStick he looks at the nearer enemy in the north
        // and takes no target.
        Assert.Equal((_enemy.Body.Position, false), (_hero.FakeMovement.LooksAt, skill.Target!.HasTarget));
        skill.Interrupt();

        (_model.AimsByStick, _model.StepUpSpeed) = (true, 10);
        skill.Use();
        Assert.Same(aside.Body.Transform, skill.Target!.Target);
        _stage.Arena.Step(20);
        // At speed 10, twenty frames would cover more than 3, so he stops at 1.65 of his own
        // accord. The 0.85 is the last number of every blow's collider.
        Assert.Equal(3 - 0.85f - 0.5f, _hero.Body.Position.X, 0.01f);
        skill.Interrupt();

        _hero.Input = new Stick(Vector3.UnitZ);
        skill.Use();
        Assert.Same(_enemy.Body.Transform, skill.Target!.Target);
    }

    [Fact]
    public void An_enemy_plays_its_whole_combo_but_only_against_somebody_on_the_ground()
    {
        _enemy.Object.Add<EnemyController>();
        _enemy.FakeCombat.Enemies.Add(_hero);
        _enemy.FakeCombat.InReach = [_hero];
        // Nothing is pressed here: an enemy goes on from blow to blow by itself.
        var skill = Use(_enemy);
        while (skill.Status == SkillStatus.Running) PlayBlow(_enemy);
        Assert.Equal("jab cross knee kick* slam", Played(_enemy));

        Assert.True(skill.IsAvailable());
        _hero.FakeMovement.IsOnGround = false;
        Assert.False(skill.IsAvailable());
        _enemy.FakeCombat.Enemies.Clear();
        Assert.False(skill.IsAvailable());
    }

    [Fact]
    public void A_blow_whose_clip_never_hits_is_not_repeated_for_ever()
    {
        var skill = Use(_enemy);
        // Grants each of the five blows 45 frames, enough for the clip of 30 and the wait for a
        // late hit.
        _stage.Arena.Step(5 * 45);
        Assert.Equal(("jab cross knee kick* slam", SkillStatus.Success), (Played(_enemy), skill.Status));
    }

    [Fact]
    public void A_combo_without_blows_says_so_and_fails()
    {
        _model.Combo.Attacks.Clear();
        Assert.Equal(SkillStatus.Failed, Use(_hero).Status);
        Assert.Equal(["error while use attack index:0 attacks count:0"], _stage.Arena.Log.Errors);
        // A failed start must not stay subscribed to the animator.
        Assert.Equal(0, _hero.FakeAnimator.ListenerCount);
    }

    /// <summary>Those with a star throw their victims down.</summary>
    private static ComboModel Combo(params string[] blows) => new()
    {
        OptimalUsageDistance = new(0, 4),
        Attacks = [.. blows.Select(blow => new DamageObject
        {
            AttackTrigger = new(blow),
            Collider = new(1.5f, 1, 0.85f),
            Data = { Attributes = blow.EndsWith('*') ? [KnockDown] : [] },
        })],
    };

    /// <summary>
    /// The skill keeps reading the shared model, so a test may change _model even after the skill
    /// was given.
    /// </summary>
    private IActiveSkill Use(FakeUnit unit)
    {
        var skill = _stage.Give(unit, _model);
        skill.Use();
        return skill;
    }

    /// <summary>
    /// Hits in the middle of the clip and ends on frame 31, one past its length, so the next blow
    /// has begun or the combo is over.
    /// </summary>
    private void PlayBlow(FakeUnit? unit = null)
    {
        _stage.Arena.Step(15);
        Hit(unit);
        _stage.Arena.Step(16);
    }

    private void Hit(FakeUnit? unit = null) => (unit ?? _hero).FakeAnimator.Call(AnimatorEventsConfig.CHECK_FOR_HIT);
    private List<DamageObject> Sent() => [.. _hero.FakeCombat.Sent.Select(sent => sent.Damage)];

    private string Played(FakeUnit? unit = null) =>
        string.Join(' ', (unit ?? _hero).FakeAnimator.Triggers.Select(trigger => trigger.ParameterName));

    private sealed record Stick(Vector3 Direction) : IUnitInput;

    /// <summary>
    /// A sweeping weapon worked by hand. Damage is set only between the start and the end of the
    /// check, which lets a test see what the combo handed over. Attack reports one victim per call,
    /// so two victims arrive as two events.
    /// </summary>
    private sealed class LongAttack : Component, ILongAttack
    {
        public event Action<IReadOnlyList<IUnit>>? DamageSending;

        public DamageObject? Damage { get; private set; }

        public void StartCheckHit(DamageObject? damage) => Damage = damage;
        public void StopCheckHit() => Damage = null;
        public void Attack(IUnit unit) => DamageSending?.Invoke([unit]);
    }
}
