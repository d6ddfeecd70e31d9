using Arena.Game.Combat.Damage;
using Arena.Game.Foundation.Values;
using Arena.Game.Skills.Heroes.Throwables;
using Arena.Game.Skills.Heroes.Webs;
using Arena.Game.Skills.Heroes.Webs.Throws;
using Arena.Game.Units.Animation;
using Arena.Game.Units.Stats;

namespace Arena.Content.Tests.Fights;

public class FightTests
{
    private const int Second = 60;

    public static TheoryData<string> Heroes => [.. Roster.Heroes.Select(hero => hero.Name)];

    /// <summary>Those in other clothes fight like the first of their kind.</summary>
    public static TheoryData<string> Enemies =>
        [.. Roster.Enemies.Concat(Roster.Bosses).Select(enemy => enemy.Name).Where(name => !name.EndsWith('2'))];

    [Theory]
    [MemberData(nameof(Heroes))]
    public void Whoever_presses_fast_enough_wins(string hero)
    {
        var fight = new Fight(hero);
        var thug = fight.AddEnemy("Thug", new(1.5f, 2));

        // How long it takes must not depend on luck.
        fight.Hero.Stats.AddLastModificator(new(new StatOperationModel(StatsUtility.CRIT_CHANCE, StatOperation.Multiplie, 0)));
        fight.Press(Key.MouseLeft);
        Assert.Equal(SkillStatus.Running, fight.Hero.CombatManager.ActiveSkills.ActiveSkill?.Status);
        Assert.Equal(60, thug.State.Health.Value);

        var frames = 0;
        for (; frames < 12 * Second && thug.State.Health.Value > 0; frames++)
        {
            if (frames % 12 == 0) fight.Player.Hold(Key.MouseLeft);
            if (frames % 12 == 2) fight.Player.Release(Key.MouseLeft);
            var way = (fight.Hero.Body.Position - thug.Body.Position).ToGround();
            thug.Movement.Move(way.Length() > 2 ? way : Vector2.Zero, isRun: true);
            fight.Step();
        }

        Assert.InRange(frames, Second, 7 * Second);
        fight.Step(5 * Second);
        Assert.True(thug.State.Attributes.Has(UnitAttributesUtility.Dead));
        Assert.Empty(fight.Log.Errors);
    }

    [Fact]
    public void A_critical_hit_hurts_half_as_much_again()
    {
        Assert.Equal(1.5f * DamageOfOneHit(luck: -100), DamageOfOneHit(luck: 100));

        static float DamageOfOneHit(float luck)
        {
            var fight = new Fight("Lynx");
            var thug = fight.AddEnemy("Thug", new(0, 2));
            var health = thug.State.Health.Value;
            fight.Hero.Stats.AddLastModificator(new(new StatOperationModel(StatsUtility.CRIT_CHANCE, StatOperation.Plus, luck)));
            fight.Hero.CombatManager.SendDamage(Hits.Light(Move.Jab, 20), [thug]);
            return health - thug.State.Health.Value;
        }
    }

    /// <summary>Long enough to be seen coming, and an evade in the last moment saves the hero.</summary>
    [Theory]
    [MemberData(nameof(Enemies))]
    public void Every_enemy_can_be_seen_to_strike_and_be_evaded(string enemy)
    {
        var unaware = FramesUntilHurt(enemy, evadeAt: null);
        Assert.InRange(unaware, 0.5f * Second, 1.2f * Second);
        Assert.Equal(int.MaxValue, FramesUntilHurt(enemy, evadeAt: unaware - 6));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_bull_runs_where_he_looked_when_he_stamped(bool stepsAside)
    {
        var fight = new Fight("Lynx");
        var bull = fight.AddEnemy("Brute 2", new(0, 7));
        bull.CombatManager.SkillTaskManager.GetPreparedSkill(SkillFamilies.Attack)!.Use();
        fight.Step(Second);
        if (stepsAside) fight.Hero.Body.Transform.Position += fight.Hero.Body.Transform.Right * 2;
        var health = fight.Hero.State.Health.Value;
        fight.Step(2 * Second);
        Assert.Equal(stepsAside, fight.Hero.State.Health.Value == health);
        Assert.False(bull.CombatManager.ActiveSkills.HasActive);
    }

    /// <summary>He keeps his feet until it comes, although there are others to strike.</summary>
    [Fact]
    public void The_finishing_blow_is_for_whom_the_last_one_killed()
    {
        var fight = new Fight("Lynx");
        var beaten = fight.AddEnemy("Thug", new(0, 1.4f));
        var other = fight.AddEnemy("Thug", new(1.6f, -1.6f));
        fight.Press(Key.MouseLeft);
        fight.Step(Second / 4);
        beaten.State.SpendHealth(beaten.State.Health.Value - 1);
        fight.Press(Key.MouseLeft);
        fight.Step(Second / 2);
        Assert.Equal((0, true), (beaten.State.Health.Value, !beaten.State.Attributes.Has(UnitAttributesUtility.Dead)));

        fight.Step(Second / 2);
        Assert.True(beaten.State.Attributes.Has(UnitAttributesUtility.FlyingUp));
        Assert.Equal(other.Health.MaxHp, other.Health.CurrentHp);

        fight.Step(3 * Second);
        Assert.True(beaten.State.Attributes.Has(UnitAttributesUtility.Dead));
        Assert.Empty(fight.Log.Errors);
    }

    [Fact]
    public void An_evade_leads_out_of_a_crowd()
    {
        var fight = new Fight("Titan");
        for (var i = 0; i < 6; i++) fight.AddEnemy("Brute", Angles.DirectionOf(i * 60).ToGround() * 1.2f);
        var start = fight.Hero.Body.Position;
        fight.Player.Hold(Key.D);
        fight.Press(Key.Space);
        fight.Player.Release(Key.D);
        fight.Step(Second);
        Assert.True(Vector3.Distance(start, fight.Hero.Body.Position) > 2);
    }

    /// <summary>Nobody waits long for somebody who lies there, and nobody beats him meanwhile.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_thrown_down_is_soon_back_in_the_fight(bool isHero)
    {
        var fight = new Fight("Lynx");
        var thug = fight.AddEnemy("Thug", new(0, 1.4f));
        var (victim, attacker) = isHero ? (fight.Hero, thug) : (thug, fight.Hero);
        Throw(Hits.Finisher("high kick", 5));
        var health = victim.State.Health.Value;
        var frames = 0;
        for (; !victim.CanMove; frames++)
        {
            if (victim.State.Attributes.Has(UnitAttributesUtility.Laying)) Throw(Hits.Light("jab", 5));
            fight.Step();
        }

        Assert.InRange(frames, 1.5f * Second, 2.4f * Second);
        Assert.Equal(health, victim.State.Health.Value);

        void Throw(DamageObject hit)
        {
            hit.TemporaryData.Inflictor = attacker;
            victim.TakeHit(hit);
        }
    }

    [Theory]
    [InlineData(3)]
    [InlineData(4, "LynxFourPaws")]
    public void What_the_player_obtains_makes_the_combo_longer(int blows, params string[] obtained)
    {
        var fight = new Fight("Lynx", [.. obtained.Select(skill => new SkillId(skill))]);
        var enemy = fight.AddEnemy("Thug 2", new(0, 2));
        var hits = 0;
        for (var frame = 0; frame < 10 * Second && !IsDown(enemy); frame++)
        {
            var health = enemy.State.Health.Value;
            fight.Press(Key.MouseLeft);
            if (enemy.State.Health.Value < health) hits++;
        }

        Assert.Equal(blows, hits);

        static bool IsDown(IUnit unit) =>
            unit.State.Attributes.Has(UnitAttributesUtility.FlyingUp) || unit.State.Attributes.Has(UnitAttributesUtility.Laying);
    }

    /// <summary>Each blow takes a press while it plays, so none may be shorter than the time between two presses.</summary>
    [Theory]
    [MemberData(nameof(Heroes))]
    public void A_press_every_four_tenths_of_a_second_plays_the_whole_combo(string hero)
    {
        var fight = new Fight(hero, [.. HeroList.Find(hero)!.Skills.Select(skill => skill.Id)]);
        var blows = 0;
        fight.Hero.Animator.RegisterAnimatorEvent(called =>
        {
            if (called is AnimatorEventsConfig.CHECK_FOR_HIT or AnimatorEventsConfig.CHECK_FOR_HIT_START) blows++;
        });
        fight.Press(Key.MouseLeft);
        var combo = fight.Hero.CombatManager.ActiveSkills.ActiveSkill!;
        var hasEnded = false;
        combo.OnSetStatus += _ => hasEnded = true;
        for (var frame = 2; !hasEnded; frame++)
        {
            if (frame % 24 == 0) fight.Player.Hold(Key.MouseLeft);
            if (frame % 24 == 2) fight.Player.Release(Key.MouseLeft);
            fight.Step();
        }

        Assert.Equal(hero == "Comet" ? 5 : 4, blows);
    }

    [Fact]
    public void A_brute_who_has_had_enough_bellows_and_is_no_longer_thrown_off()
    {
        var fight = new Fight("Lynx", FourPaws.Skill.Id);
        var brute = fight.AddEnemy("Brute", new(0, 2));
        while (!brute.State.Attributes.Has(DamageChains.Unshakable)) fight.Press(Key.MouseLeft);
        var animator = brute.Animator.SkinTransform.Object.Require<Animator>();
        for (var frame = 0; animator.Move?.Name != Move.Bellow; frame++)
        {
            Assert.True(frame < Second);
            fight.Step();
        }
        brute.TakeHit(Hits.Finisher("high kick", 1));
        fight.Step(5);
        Assert.Equal(Move.Bellow, animator.Move.Name);
    }

    [Theory]
    [InlineData(Key.MouseLeft, "Attack")]
    [InlineData(Key.MouseRight, "Gadget")]
    [InlineData(Key.Q, "Power")]
    [InlineData(Key.R, "Ultimate")]
    public void An_evade_breaks_off_a_blow_and_remembers_what_comes_next(Key key, string family)
    {
        var fight = new Fight("Titan", RushHour.Id, GroundRules.Id, DemolitionDay.Id);
        fight.Hero.State.InitAttackPower(100);
        fight.AddEnemy("Brute", new(0, 2));
        fight.Press(Key.MouseLeft);
        Assert.Equal("Attack", Running(fight));
        fight.Press(Key.Space);
        Assert.Equal("Evade", Running(fight));
        fight.Press(key);
        Assert.Equal("Evade", Running(fight));
        fight.Step(30);
        Assert.Equal(family, Running(fight));
    }

    /// <summary>Also where the first skill that the button stands for can't start: nobody is in the air, or far away.</summary>
    [Theory]
    [InlineData("Lynx", 3, typeof(WebStrikeSkill))]
    [InlineData("Lynx", 20, typeof(WebThrowSkill))]
    [InlineData("Jester", 20, typeof(ThrowPoisonSkill))]
    public void A_gadget_that_follows_an_evade_still_knows_a_tap_from_a_hold(string name, int frames, Type skill)
    {
        var hero = HeroList.Find(name)!;
        var fight = new Fight(name, [.. hero.Skills.Select(known => known.Id)]);
        fight.AddEnemy("Brute", new(0, 6));
        fight.Press(Key.Space);
        fight.Player.Hold(Key.MouseRight);
        fight.Step(frames);
        fight.Player.Release(Key.MouseRight);
        fight.Step(45 - frames);
        Assert.IsType(skill, fight.Hero.CombatManager.ActiveSkills.ActiveSkill);
    }

    [Theory]
    [InlineData("Lynx", "LynxPounce", Key.Q)]
    [InlineData("Titan", "TitanDemolitionDay", Key.R)]
    public void A_blow_follows_what_nothing_breaks_off(string hero, string skill, Key key)
    {
        var fight = new Fight(hero, new SkillId(skill));
        fight.Hero.State.InitAttackPower(100);
        fight.AddEnemy("Brute", new(0, 2));
        fight.Press(key);
        var running = fight.Hero.CombatManager.ActiveSkills.ActiveSkill!;
        fight.Step(10);
        fight.Press(Key.MouseLeft);
        for (var frame = 0; frame < 5 * Second && running.Status == SkillStatus.Running; frame++) fight.Step();
        Assert.Equal((SkillStatus.Success, "Attack"), (running.Status, Running(fight)));
    }

    [Fact]
    public void The_player_obtains_answers_to_blows()
    {
        var fight = new Fight("Lynx", CatAndMouse.Id);
        var thug = fight.AddEnemy("Thug", new(0, 1.4f));
        var thugsHealth = thug.State.Health.Value;
        var harms = new List<float>();
        for (var blow = 0; blow < 3; blow++)
        {
            var health = fight.Hero.State.Health.Value;
            thug.CombatManager.SkillTaskManager.GetPreparedSkill(SkillFamilies.Attack)!.Use();
            fight.Step(3 * Second);
            harms.Add(health - fight.Hero.State.Health.Value);
        }

        Assert.Equal(harms[0], harms[1]);
        Assert.InRange(harms[2], 0.01f, harms[0] / 4);
        Assert.True(thug.State.Health.Value < thugsHealth);
        Assert.False(fight.Hero.State.Attributes.Has(UnitAttributesUtility.MeleeBlocking));
        Assert.False(fight.Hero.CombatManager.ActiveSkills.HasActive);
    }

    /// <summary>Whoever came to rest on others in a corner would never get down again.</summary>
    [Fact]
    public void Whoever_falls_passes_through_others()
    {
        var fight = new Fight("Lynx");
        fight.Hero.TakeHit(Hits.Finisher("huge hammer", 1));
        while (!fight.Hero.State.Attributes.Has(UnitAttributesUtility.FlyingDown)) fight.Step();
        Assert.Equal(fight.World.Layers[ArenaLayers.SkillUsing], fight.Hero.Body.Transform.Object.Layer);
        while (fight.Hero.State.Attributes.Has(UnitAttributesUtility.FlyingDown)) fight.Step();
        Assert.Equal(fight.World.Layers[ArenaLayers.Player], fight.Hero.Body.Transform.Object.Layer);
    }

    private static int FramesUntilHurt(string name, int? evadeAt)
    {
        var fight = new Fight("Lynx");
        var enemy = fight.AddEnemy(name, new(0, 1.4f));
        var health = fight.Hero.State.Health.Value;
        fight.Step(Second);
        enemy.CombatManager.SkillTaskManager.GetPreparedSkill(SkillFamilies.Attack)!.Use();
        for (var frame = 0; frame < 2 * Second; frame++)
        {
            if (frame == evadeAt)
            {
                fight.Player.Hold(Key.S);
                fight.Player.Hold(Key.Space);
            }

            fight.Step();
            if (fight.Hero.State.Health.Value < health) return frame;
        }

        return int.MaxValue;
    }

    private static string? Running(Fight fight) => fight.Hero.CombatManager.ActiveSkills.ActiveSkill?.Family;

    [Fact]
    public void A_press_that_comes_to_nothing_does_not_cost_the_blow_after_a_dodge()
    {
        var fight = new Fight("Lynx", [.. HeroList.Find("Lynx")!.Skills.Select(skill => skill.Id)]);
        fight.Press(Key.Space);
        fight.Press(Key.Q);
        fight.Press(Key.MouseLeft);
        fight.Step(Second / 2);
        Assert.Equal(SkillFamilies.Attack, fight.Hero.CombatManager.ActiveSkills.ActiveSkill?.Family);
    }
}
