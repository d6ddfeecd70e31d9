using Arena.Game.Foundation.Input;
using Arena.Game.Skills.Usage;
using Arena.Game.Units.Signals;
using static Arena.Game.Foundation.Input.ButtonState;
using static Arena.Game.Skills.SkillResponseType;

namespace Arena.Game.Tests.Skills;

public class PlayerSkillTaskManagerTests
{
    private readonly TrickModel _jab = new("jab"), _kick = new("kick"), _dodge = new("dodge", "Evade"), _leap = new("leap", "Power");
    private readonly SkillStage _stage = new();
    private readonly FakeUnit _hero;
    private readonly PlayerSkillTaskManager _buttons;
    private readonly List<(string, SkillResponseType)> _responses = [];

    public PlayerSkillTaskManagerTests()
    {
        _hero = _stage.Add(UnitType.Player);
        _hero.Events.Subscribe<SkillLaunchResponseSignal>(signal => _responses.Add((signal.Action, signal.Response)));
        foreach (var model in new[] { _jab, _kick, _dodge, _leap }) _stage.Give(_hero, model);
        _buttons = _stage.GiveButtons(_hero, new()
        {
            SkillsExecutionOrderByFamily = [new("Attack", _jab, _kick), new("Evade", _dodge), new("Power", _leap)],
            SkillRunsAsSequence = [new(_dodge, _jab), new(_jab, _leap), new(_leap, _leap)],
            SkillInterruptors = [new(_jab, _dodge), new(_leap, _jab)],
        });
        _responses.Clear();
    }

    [Fact]
    public void Starts_the_first_skill_that_is_there()
    {
        _jab.SearchConfig = SkillStage.Around(5, fewest: 1);
        Press("Attack");
        Assert.Equal("kick", Running());
        Assert.Equal([("Attack", SuccessUsage)], _responses);
    }

    [Fact]
    public void One_cooling_skill_holds_back_its_family()
    {
        _kick.Cooldown = 1;
        _hero.CombatManager.ActiveSkills.Use(_kick);
        Skill(_kick).Complete();

        Press("Attack");
        Assert.Null(Running());
        _stage.Arena.Step(61);
        Press("Attack");
        Assert.Equal("jab", Running());
    }

    /// <summary>Its button shows a clock, past which no press may get in the middle of a dodge or of a blow.</summary>
    [Fact]
    public void A_cooling_family_neither_follows_nor_interrupts()
    {
        _kick.Cooldown = 1;
        _hero.CombatManager.ActiveSkills.Use(_kick);
        Skill(_kick).Complete();

        Press("Evade");
        Press("Attack");
        Skill(_dodge).Complete();
        Assert.Null(Running());

        Press("Power");
        Press("Attack");
        Assert.Equal("leap", Running());
        _stage.Arena.Step(61);
        Press("Attack");
        Assert.Equal("jab", Running());
    }

    /// <summary>Who presses firmly means the tap, unless the hero has learnt something else for it.</summary>
    [Fact]
    public void A_long_press_counts_as_a_tap_until_there_is_a_skill_to_hold_the_button_for()
    {
        var tap = new TrickModel("tap", "Gadget") { UseButtonTrigger = RELEASE };
        var hold = new TrickModel("hold", "Gadget") { UseButtonTrigger = HOLD };
        _stage.Give(_hero, tap);
        _stage.Give(_hero, hold).Enabled = false;
        var buttons = _stage.GiveButtons(_hero, new() { SkillsExecutionOrderByFamily = [new("Gadget", hold, tap)] });

        buttons.HandleEvent("Gadget", HOLD);
        Assert.Equal("tap", Running());
        Skill(tap).Complete();

        Skill(hold).Enabled = true;
        buttons.HandleEvent("Gadget", HOLD);
        Assert.Equal("hold", Running());
    }

    [Fact]
    public void Asked_for_early_the_follow_up_waits_for_its_turn_and_nothing_else_is_heard()
    {
        Press("Evade");
        Press("Attack");
        Press("Power");
        Assert.Equal("dodge", Running());

        Skill(_dodge).Complete();
        Assert.Equal("jab", Running());
        Assert.Equal([("Evade", SuccessUsage), ("Attack", SuccessUsage)], _responses);
    }

    [Fact]
    public void A_follow_up_is_forgotten_with_the_skill_that_it_was_to_follow()
    {
        Press("Evade");
        Press("Attack");
        Skill(_dodge).Interrupt();
        Assert.Null(Running());

        Press("Power");
        Assert.Equal("leap", Running());
    }

    [Fact]
    public void A_follow_up_that_is_not_there_when_its_turn_comes_fails()
    {
        Press("Evade");
        Press("Attack");
        _jab.SearchConfig = SkillStage.Around(5, fewest: 1);
        Skill(_dodge).Complete();
        Assert.Equal(("Attack", StartFailure), _responses[^1]);
    }

    /// <summary>Stages, reactions and other skills start skills without asking the buttons.</summary>
    [Fact]
    public void It_also_follows_a_skill_that_somebody_else_has_started()
    {
        _hero.CombatManager.ActiveSkills.Use(_dodge);
        Press("Attack");
        Skill(_dodge).Complete();
        Assert.Equal("jab", Running());
    }

    [Fact]
    public void A_skill_may_follow_itself()
    {
        Press("Power");
        Press("Power");
        Skill(_leap).Complete();
        Assert.Equal((2, true), (Skill(_leap).UseCount, Skill(_leap).IsHolding));
    }

    [Fact]
    public void An_interrupter_cuts_the_running_skill_short()
    {
        Press("Attack");
        Press("Evade");
        Assert.Equal(("dodge", SkillStatus.Failed), (Running(), Skill(_jab).Status));
    }

    [Fact]
    public void A_skill_that_ends_while_it_starts_leaves_the_buttons_free()
    {
        Skill(_dodge).AtOnce = Skill(_dodge).Complete;
        Press("Evade");
        Press("Attack");
        Assert.Equal("jab", Running());
    }

    [Fact]
    public void The_dead_press_no_buttons()
    {
        _hero.State.Attributes.Apply(UnitAttributesUtility.Dying);
        Press("Attack");
        Assert.Null(Running());
        Assert.Empty(_responses);
    }

    /// <summary>A reaction may decide later when he is dead. Until then the skill in which he was killed may end by itself.</summary>
    [Fact]
    public void A_dying_hero_does_not_go_on_with_what_he_had_asked_for()
    {
        Press("Evade");
        Press("Attack");
        _hero.State.Attributes.Apply(UnitAttributesUtility.Dying);
        Skill(_dodge).Complete();
        Assert.Null(Running());
    }

    [Fact]
    public void The_ultimate_follows_attack_power_until_the_unit_gets_other_buttons()
    {
        _hero.State.ReceiveAttackPower(64);
        _stage.Arena.Step();
        _hero.State.ReceiveAttackPower(1);
        _stage.Arena.Step();
        Assert.Equal([("Ultimate", ErrorCondition), ("Ultimate", Available)], _responses);

        _buttons.Dispose();
        _hero.State.SpendAttackPower(30);
        _stage.Arena.Step();
        Assert.Equal(2, _responses.Count);
    }

    [Fact]
    public void Groups_take_turns_from_battle_to_battle_and_leave_what_was_authored_alone()
    {
        TrickModel[] group = [new("one"), new("two"), new("three")];
        foreach (var model in group) _stage.Give(_hero, model);
        var rules = new ActiveSkillsUsageSequence
        {
            SkillsExecutionOrderByFamily = [new("Attack", _jab) { RandomSequence = [new(group)] }],
        };

        var used = new List<string>();
        for (var i = 0; i < 6; i++)
        {
            _stage.GiveButtons(_hero, rules).HandleEvent("Attack", PRESS);
            used.Add(Running()!);
            ((Trick)_hero.CombatManager.ActiveSkills.ActiveSkill!).Complete();
        }

        Assert.Equal(used[..3], used[3..]);
        Assert.Equal(3, used.Distinct().Count());
        Assert.Equal("one", group[0].Key);
    }

    [Fact]
    public void A_skill_that_could_not_start_keeps_its_turn()
    {
        TrickModel[] pair = [new("one"), new("two")];
        foreach (var model in pair) _stage.Give(_hero, model);
        var buttons = _stage.GiveButtons(_hero, new()
        {
            SkillsExecutionOrderByFamily = [new("Attack") { RandomSequence = [new(pair)] }],
        });
        var first = Use();
        var second = pair.Single(model => model.Key != first);
        _hero.CombatManager.ActiveSkills.Remove(second);
        Assert.Equal(first, Use());
        _hero.CombatManager.ActiveSkills.Add(second);
        Assert.Equal(second.Key, Use());

        string Use()
        {
            buttons.HandleEvent("Attack", PRESS);
            var running = Running()!;
            ((Trick)_hero.CombatManager.ActiveSkills.ActiveSkill!).Complete();
            return running;
        }
    }

    private void Press(string family, ButtonState state = PRESS) => _buttons.HandleEvent(family, state);
    private Trick Skill(TrickModel model) => (Trick)_hero.CombatManager.ActiveSkills.Get(model);
    private string? Running() => _hero.CombatManager.ActiveSkills.ActiveSkill?.Key.Split('_')[0];
}
