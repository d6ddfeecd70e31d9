/*
 * Tests a boss whose skills, movement and attributes change when his health crosses a border. The
 * constructor gives him two stages that meet at half health, and the tests hurt him and step the
 * arena to see the change. He becomes invulnerable as soon as the border is crossed, but the
 * change itself waits until he is free, and he is stunned while it runs.
 */
using Arena.Game.Skills.Passive;
using Arena.Game.Units.Animation;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Game.Tests.Skills;

public class UnitStagesTests
{
    private static readonly UnitAttribute Angry = new("Angry");

    private readonly TrickModel _swing = new("swing"), _slam = new("slam"), _roar = new("roar");
    private readonly SkillStage _stage = new();
    private readonly FakeUnit _boss;
    private readonly UnitStagesModel _stages;

    public UnitStagesTests()
    {
        _boss = _stage.Add(UnitType.Enemy);
        _boss.FakeStats.Preset = new() { Id = new("Boss"), IdleStyle = 1, IdleSpecial = 2, MoveStyle = 3 };
        _stages = new()
        {
            Stages =
            [
                new() { HealthBorders = new(1, 0.5f), SkillsOnStage = [new(_swing)] },
                new()
                {
                    HealthBorders = new(0.5f, 0), SkillsOnStage = [new(_slam)], TransitionSkill = _roar, CustomMovement = new(7, 8, 9),
                    PassiveSkills = [new AddAttributesModel { Attributes = [Angry] }],
                    EnableStageAnimation = new AnimatorTriggerInfo("Rage"),
                },
            ],
        };
        // The roar is given directly because a test uses it before the second stage does; swing
        // and slam come only with the stages.
        _stage.Give(_boss, _roar);
        _boss.CombatManager.PassiveSkills.Add(_stages);
        _boss.CombatManager.PassiveSkills.Initialize();
    }

    [Fact]
    public void He_changes_when_he_is_free_and_nobody_hurts_him_meanwhile()
    {
        Assert.Equal((true, false), (Has(_swing), IsUntouchable));

        // The running roar keeps him busy, so crossing the border makes him invulnerable without
        // stunning him or giving him the slam yet.
        _boss.CombatManager.ActiveSkills.Use(_roar);
        Hurt(51);
        Assert.Equal((false, true, false), (Has(_slam), IsUntouchable, _boss.State.Attributes.Has(Stunned)));

        _boss.CombatManager.ActiveSkills.InterruptAll();
        _stage.Arena.Step();
        Assert.True(_boss.State.Attributes.Has(Stunned));

        // The change is over 33 frames after the interrupt. The roar that runs now is the
        // transition skill of the second stage, not the one interrupted above.
        _stage.Arena.Step(32);
        Assert.Equal((true, false, false), (Has(_slam), Has(_swing), IsUntouchable));
        Assert.True(_boss.State.Attributes.Has(Angry) && !_boss.State.Attributes.Has(Stunned));
        Assert.Equal("roar_skill_TrickModel", _boss.CombatManager.ActiveSkills.ActiveSkill!.Key);
        Assert.Equal("Styles 7 8 9", _boss.FakeAnimator.Shown.Last(shown => shown.StartsWith("Styles")));
    }

    /// <summary>A revived unit is safe for a moment; a change that began with its death would end that.</summary>
    [Fact]
    public void The_dying_do_not_change()
    {
        _boss.State.Attributes.Apply(Dying);
        Hurt(100);
        Assert.False(IsUntouchable);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(10)]
    public void Taken_away_in_the_middle_of_a_change_it_leaves_nothing_on_the_unit(int frames)
    {
        // With 0 frames the stages are removed from a boss who can't move, one frame after the
        // wound; with 10, from one who can, eleven frames after it.
        _boss.CanMove = frames > 0;
        Hurt(60);
        _stage.Arena.Step(frames);
        Assert.True(IsUntouchable);

        _boss.CombatManager.PassiveSkills.Remove(_stages);
        // Sixty frames are more than a whole change needs, so one that went on after the removal
        // would show here.
        _stage.Arena.Step(60);
        Assert.Equal((false, false, false), (IsUntouchable, _boss.State.Attributes.Has(Stunned), Has(_slam)));
    }

    [Fact]
    public void Added_again_it_gives_the_stage_back()
    {
        _boss.CombatManager.PassiveSkills.Add(_stages);
        _stage.Arena.Step();
        Assert.True(Has(_swing));
    }

    private bool IsUntouchable => _boss.State.Attributes.Has(Invulnerable);
    private bool Has(TrickModel model) => _boss.CombatManager.ActiveSkills.Get(model).Enabled;

    private void Hurt(int points)
    {
        _boss.State.SpendHealth(points);
        // The stages react to the lost health only when a frame passes.
        _stage.Arena.Step();
    }
}
