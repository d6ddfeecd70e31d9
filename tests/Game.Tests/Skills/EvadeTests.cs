/*
 * Checks the evasion skill: which way it goes, what it switches on the unit while it lasts, and
 * that this is undone however it ends. The hero stands at the origin with the stick pointing north
 * and an enemy 2 ahead. Use starts the skill; the tests then call the animator events that begin
 * or end the movement and the evasion, and step the arena in between. The chosen clip is read from
 * the animator's first trigger.
 */
using Arena.Game.Skills.Heroes.Evade;
using Arena.Game.Units.Animation;
using static Arena.Game.Skills.Heroes.Evade.EvadeDirection;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Game.Tests.Skills;

/// <summary>Every clip takes half a second and calls out what a test says.</summary>
public class EvadeTests
{
    private readonly SkillStage _stage = new();
    private readonly FakeUnit _hero;
    private readonly FakeUnit _enemy;
    /// <summary>
    /// Each direction covers 45 degrees to either side of its angle. Back is entered twice, as 135
    /// to 225 and as -225 to -135, so that a bearing on either side of the half turn finds it.
    /// </summary>
    private readonly EvadeSkillModel _model = new()
    {
        Key = "evade",
        SearchConfig = SkillStage.Around(3),
        MoveSpeed = 6,
        AngleEvasions = [.. new[] { (0, Forward), (180, Back), (90, Right), (-90, Left), (-180, Back) }.Select(entry =>
            new EvadeSkillModel.EvadeDirectionConfig(new(entry.Item1 - 45, entry.Item1 + 45), entry.Item2,
                new($"{entry.Item2}"), new($"air {entry.Item2}")))],
        GroundedAnimations = new()
        {
            BackEvadeAnimation = new("Back"), ForwardEvadeAnimation = new("Forward"), LeftEvadeAnimation = new("Left"),
        },
        ForwardEvadeTargetAnimation = new("slide"),
    };

    public EvadeTests()
    {
        _hero = _stage.Add(UnitType.Player);
        _hero.FakeMovement.Body = _hero.Body;
        _hero.Input = new Stick(Vector3.UnitZ);
        _enemy = _stage.Add(UnitType.Enemy, new(0, 0, 2));
        _hero.FakeCombat.Enemies.Add(_enemy);
    }

    /// <summary>The clip goes one of four ways; the body turns so that it goes where the stick points.</summary>
    [Theory]
    [InlineData(0, "Forward", 0)]
    [InlineData(30, "Forward", 30)]
    [InlineData(80, "Right", -10)]
    [InlineData(-100, "Left", -10)]
    [InlineData(170, "Back", -10)]
    public void Goes_where_the_stick_points(float stick, string clip, float facing)
    {
        // The body takes up the difference between the stick and the clip's own direction. A stick
        // at 80 picks Right, which goes to 90, so the body turns to -10 and the way still leads to
        // 80.
        _model.TurnsToStick = true;
        _hero.Input = new Stick(Angles.DirectionOf(stick));
        var skill = Use(_hero);
        // The body moves only from this event on, so the ten frames at speed 6 make a way of 1.
        _hero.FakeAnimator.Call(AnimatorEventsConfig.START_MOVE);
        _stage.Arena.Step(10);
        Assert.Equal(clip, _hero.FakeAnimator.Triggers[0].ParameterName);
        Assert.Equal(0, Angles.Difference(facing, Angles.BearingOf(_hero.Body.Forward)), 0.1f);
        Assert.Equal(0, Angles.Difference(stick, Angles.BearingOf(_hero.Body.Position)), 0.1f);
        // The tolerance is a little more than the 0.1 covered in one frame, so starting a frame
        // sooner or later does not matter.
        Assert.Equal(1, _hero.Body.Position.Length(), 0.11f);
        Assert.Equal(SkillStatus.Running, skill.Status);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_touches_the_hero_meanwhile_and_nothing_is_left_afterwards(bool isInterrupted)
    {
        UnitUtils.MadeInvulnerable(_hero);
        var skill = Use(_hero);
        _hero.FakeAnimator.Call(AnimatorEventsConfig.START_EVASION);
        Assert.Equal((true, false), (_hero.State.Attributes.Has(Evading), _hero.Body.Gravity));

        // Breaking off and finishing normally differ only in the status; the attribute, gravity
        // and listeners have to be put back on both ways.
        if (isInterrupted) skill.Interrupt();
        else _hero.FakeAnimator.Call(AnimatorEventsConfig.STOP_EVASION);

        Assert.Equal(isInterrupted ? SkillStatus.Failed : SkillStatus.Success, skill.Status);
        Assert.Equal((false, true, 0), (_hero.State.Attributes.Has(Evading), _hero.Body.Gravity, _hero.FakeAnimator.ListenerCount));
        Assert.False(_hero.State.Attributes.Has(Invulnerable));
    }

    [Theory]
    [InlineData(false, ArenaLayers.Player)]
    [InlineData(true, ArenaLayers.SkillUsing)]
    public void Only_the_model_makes_it_turn_and_pass_through_others(bool isSet, string layer)
    {
        _model.PassesThroughUnits = _model.TurnsToStick = isSet;
        // A bearing of 30 still counts as Forward, so only turning to the stick can move the body
        // off north.
        _hero.Input = new Stick(Angles.DirectionOf(30));
        Use(_hero);
        Assert.Equal(_stage.Arena.World.Layers[layer], _hero.Object.Layer);
        Assert.Equal(isSet, _hero.Body.Forward != Vector3.UnitZ);
    }

    /// <summary>
    /// The slide needs all three: a way straight ahead, luck, and ground underfoot. A chance of 1
    /// makes it certain and -1 rules it out, which keeps the cases free of randomness. Each case
    /// after the first takes away one condition.
    /// </summary>
    [Theory]
    [InlineData(0, 1, true, "slide")]
    [InlineData(180, 1, true, "Back")]
    [InlineData(0, -1, true, "Forward")]
    [InlineData(0, 1, false, "Forward")]
    public void Straight_ahead_he_slides_under_an_enemy(float stick, float chance, bool isOnGround, string clip)
    {
        _model.ForwardEvadeTargetReaction = new() { Data = { Damage = 3 } };
        _model.ForwardEvadeChance = chance;
        _hero.FakeMovement.IsOnGround = isOnGround;
        _hero.Input = new Stick(Angles.DirectionOf(stick));
        Use(_hero);
        _stage.Arena.Step(5);
        Assert.Equal(clip, _hero.FakeAnimator.Triggers[0].ParameterName);
        // Choosing the slide does not hurt yet; the victim is struck once the movement has begun,
        // and just once in 20 frames.
        Assert.Empty(_enemy.FakeCombat.Taken);

        _hero.FakeAnimator.Call(AnimatorEventsConfig.START_MOVE);
        _stage.Arena.Step(20);
        Assert.Equal(clip == "slide" ? 1 : 0, _enemy.FakeCombat.Taken.Count(hit => hit.TemporaryData.Inflictor == _hero));
    }

    [Theory]
    [InlineData(false, ArenaLayers.Enemy)]
    [InlineData(true, ArenaLayers.TransparentUnit)]
    public void Only_a_living_victim_is_in_the_way_again(bool dies, string layer)
    {
        _model.ForwardEvadeTargetReaction = new DamageObject();
        Use(_hero);
        _stage.Arena.Step(5);
        // The victim dies in the middle of the slide and gets the layer of the dead. The end of
        // the slide must not overwrite it with the enemy's layer, or the body would block the way
        // again.
        if (dies)
        {
            _enemy.State.Attributes.Apply(Dead);
            UnitUtils.UseTransparentLayer(_enemy.Body);
        }

        // Forty frames outlast the clip of half a second, so the skill has ended and the hero is
        // back on his own layer.
        _stage.Arena.Step(40);
        Assert.Equal(_stage.Arena.World.Layers[layer], _enemy.Object.Layer);
        Assert.Equal(_stage.Arena.World.Layers[ArenaLayers.Player], _hero.Object.Layer);
    }

    [Fact]
    public void An_enemy_draws_its_way_and_without_any_stays_where_it_is()
    {
        _model.EvadeType = EvadeSkillModel.EvasionType.Random;
        // With no directions to draw from, the skill succeeds at once and plays nothing.
        Assert.Equal(SkillStatus.Success, Use(_enemy).Status);
        Assert.Empty(_enemy.FakeAnimator.Triggers);

        _model.RandomDirections = [Left];
        // Facing south, its left is east. Five frames at speed 6 take it about 0.5 along x, while
        // z stays at 2.
        _enemy.Body.Forward = -Vector3.UnitZ;
        Use(_enemy);
        _enemy.FakeAnimator.Call(AnimatorEventsConfig.START_MOVE);
        _stage.Arena.Step(5);
        Assert.Equal("Left", _enemy.FakeAnimator.Triggers[0].ParameterName);
        Assert.True(_enemy.Body.Position is { X: > 0.3f, Z: 2 });
    }

    [Fact]
    public void Whose_way_ends_in_the_air_falls()
    {
        Use(_hero);
        _stage.Arena.Step(3);
        _hero.FakeAnimator.Call(AnimatorEventsConfig.START_MOVE);
        // The ground is lost during the movement, so the evasion starts as a grounded one and only
        // its end finds the unit in the air.
        _hero.FakeMovement.IsOnGround = false;
        _hero.FakeAnimator.Call(AnimatorEventsConfig.STOP_MOVE);
        Assert.IsType<GravityLandReactionData>(Assert.Single(_hero.FakeCombat.Reactions));
    }

    private IActiveSkill Use(FakeUnit unit)
    {
        var skill = _stage.Give(unit, _model);
        skill.Use();
        return skill;
    }

    private sealed record Stick(Vector3 Direction) : IUnitInput;
}
