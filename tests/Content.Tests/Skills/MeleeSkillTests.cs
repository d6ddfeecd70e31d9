using Arena.Content.Demonstrations;
using Arena.Game.Combat.Reactions;
using Arena.Game.Skills.Heroes.Air;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Content.Tests.Skills;

/// <summary>Leaps, charges, slams and the juggle, started by their keys.</summary>
public class MeleeSkillTests
{
    private const int Second = 60;

    private readonly List<IUnit> _enemies = [];
    private Fight _fight = null!;

    private IActiveSkill? Running => _fight.Hero.CombatManager.ActiveSkills.ActiveSkill;

    /// <summary>A letter for each enemy of the skill's demonstration: Down, Stunned, Launched, or a dash for unharmed.</summary>
    [Theory]
    [InlineData("LynxPounce", "L")]
    [InlineData("JesterUpYouGo", "L")]
    [InlineData("JesterDrumroll", "LDD")]
    [InlineData("VanguardPardonMe", "DD")]
    [InlineData("VanguardDoorToDoor", "DD")]
    [InlineData("VanguardKneelPlease", "DDD")]
    [InlineData("VanguardCourtesyCall", "D")]
    [InlineData("TitanGroundRules", "DDD")]
    [InlineData("TitanKnockKnock", "D")]
    [InlineData("TitanAftershock", "DDD")]
    [InlineData("TitanRushHour", "DDD")]
    [InlineData("TitanLiftOutOfOrder", "DDD")]
    [InlineData("CometSoftLanding", "D")]
    [InlineData("CometHotPursuit", "DDD")]
    [InlineData("CometReentry", "DDD")]
    public void A_skill_does_to_its_victims_what_it_promises(string id, string outcomes)
    {
        var skill = HeroList.Skills.First(known => $"{known.Id}" == id);
        Assert.Equal(outcomes, Demonstrate(skill, skill));
    }

    [Fact]
    public void Shock_waves_need_their_stat()
    {
        Assert.Equal("L--", Demonstrate(Drumroll.Skill, UpYouGo.Skill));
        Assert.Equal("D--", Demonstrate(Aftershock.Skill, KnockKnock.Skill));
    }

    /// <summary>Whoever is not slammed down by the last hit is dropped when the hero lands.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 3)]
    [InlineData(9, 4)]
    public void Each_press_buys_one_more_hit_in_the_air_and_nobody_is_left_hanging(int presses, int hits)
    {
        var brute = StartJuggle("Brute");
        var counted = 0;
        _fight.Hero.Animator.RegisterAnimatorEvent(_ => counted++);
        for (var (frame, pressed) = (0, 0); Running is AirLauncherAttackSkill && frame < 5 * Second; frame++)
        {
            _fight.Step();
            if (counted == pressed || pressed >= presses || counted == 4) continue;
            Assert.True(brute.Body.Position.Y > 1.2f && _fight.Hero.Body.Position.Y > 1.2f);
            pressed++;
            _fight.Press(Key.Q);
        }

        _fight.Step(Second);
        Assert.Equal((hits, true), (counted, brute.State.Attributes.HasAny(Laying, StandingUp)));
        Assert.Equal(0, brute.Body.Position.Y, 0.05f);
    }

    [Fact]
    public void A_juggle_that_kills_goes_on_to_its_final_hit_without_a_press()
    {
        var thug = StartJuggle("Thug");
        thug.State.SpendHealth(thug.State.Health.Value - 1);
        _fight.Step(4 * Second);
        Assert.IsType<GroundHitReactionData>(thug.Stats.LastHit!.Damage.Reactions.Reactions[^1]);
        Assert.Equal((true, null), (thug.State.Attributes.Has(Dead), Leftovers.Find(thug)));
    }

    [Fact]
    public void Resetting_a_finished_juggle_leaves_gravity_on()
    {
        StartJuggle("Thug");
        var juggle = Running!;
        _fight.Step(3 * Second);
        juggle.Reset();
        Assert.Equal((SkillStatus.Success, true), (juggle.Status, _fight.Hero.Body.Gravity));
    }

    [Fact]
    public void A_charge_that_is_stuck_in_front_of_the_boss_ends()
    {
        Begin("Titan", [RushHour.Id], "Furnace", new Vector2(0, 4));
        _fight.Step(3 * Second);
        _fight.Press(Key.MouseRight);
        var charge = Running!;
        _fight.Step(2 * Second);
        Assert.Equal(SkillStatus.Success, charge.Status);
    }

    [Theory]
    [InlineData("TitanRushHour")]
    [InlineData("VanguardPardonMe")]
    [InlineData("CometHotPursuit")]
    [InlineData("LynxClothesline")]
    public void Whoever_is_run_over_clears_the_runners_way(string id)
    {
        var skill = HeroList.Skills.First(known => $"{known}" == id);
        Begin(HeroList.OwnerOf(skill).Figure.Name, [skill.Id], "Brute", new Vector2(0, 3.5f));
        Press(skill.DemoInputs[0]);
        for (var frame = 0; frame < 3 * Second && _enemies[0].Health.Normalize >= 1; frame++) _fight.Step();
        _fight.Step(Second / 3);
        for (var frame = 0; frame < Second; frame++)
        {
            _fight.Step();
            Assert.True(Vector3.Distance(_fight.Hero.Body.Position.Flat(), _enemies[0].Body.Position.Flat()) > 0.8f);
        }
    }

    [Fact]
    public void Without_its_target_a_sky_jump_comes_down_on_the_spot()
    {
        Begin("Titan", [LiftOutOfOrder.Id], "Thug", new Vector2(0, 6));
        var start = _fight.Hero.Body.Position;
        Press(ButtonPress.Hold(Controls.Gadget));
        _enemies[0].Body.Destroy();
        _fight.Step(Second * 3 / 4);
        Assert.True(_fight.Hero.Body.Position.Y > 2);
        _fight.Step(2 * Second);
        Assert.Equal(0, Vector3.Distance(start, _fight.Hero.Body.Position), 0.1f);
    }

    private IUnit StartJuggle(string enemy)
    {
        Begin("Jester", [UpYouGo.Id, JugglingAct.Id], enemy, new Vector2(0, 1.5f));
        _fight.Press(Key.Q);
        _fight.Press(Key.Q);
        _fight.Step(Second * 2 / 3);
        Assert.IsType<AirLauncherAttackSkill>(Running);
        return _enemies[0];
    }

    private void Begin(string hero, IReadOnlyList<SkillId> skills, string enemy, params IEnumerable<Vector2> places)
    {
        _fight = new(hero, skills);
        _enemies.Clear();
        _enemies.AddRange(places.Select(place => _fight.AddEnemy(enemy, place)));
    }

    private void Press(ButtonPress input)
    {
        _fight.Player.Hold(ScriptedButtons.KeyOf(input.Family));
        _fight.Step(input.IsHold ? 18 : 2);
        _fight.Player.ReleaseAll();
    }

    private string Demonstrate(SkillDefinition staged, SkillDefinition owned)
    {
        SkillId[] skills = [owned.Id, .. owned.Demo.Needs.Select(need => need.Id)];
        Begin(HeroList.OwnerOf(owned).Figure.Name, skills, "Thug", staged.Demo.Enemies);
        Press(staged.DemoInputs[0]);
        var outcomes = new string('-', _enemies.Count).ToCharArray();
        for (var frame = 0; frame < 4 * Second; frame++)
        {
            _fight.Step();
            for (var i = 0; i < outcomes.Length; i++)
                if (outcomes[i] == '-' && _enemies[i].State.Attributes is var attributes)
                    outcomes[i] = attributes.Has(LaunchingUp) ? 'L' : attributes.Has(Laying) ? 'D' : attributes.Has(Stunned) ? 'S' : '-';
        }

        Assert.Empty(_fight.Log.Errors);
        return new(outcomes);
    }
}
