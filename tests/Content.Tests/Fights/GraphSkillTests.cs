using Arena.Game.Skills.Heroes.Combo;

namespace Arena.Content.Tests.Fights;

public class GraphSkillTests
{
    [Theory]
    [InlineData("Jester")]
    [InlineData("Vanguard")]
    [InlineData("Titan")]
    [InlineData("Comet")]
    public void A_hero_runs_up_to_a_distant_enemy_and_his_blow_lands(string hero)
    {
        var fight = new Fight(hero);
        var enemy = fight.AddEnemy("Brute", new(1, 6));
        fight.Press(Key.MouseLeft);
        fight.Step(130);
        Assert.True(enemy.Health.Normalize < 1);
        Assert.False(fight.Hero.State.DisableInput || fight.Hero.CombatManager.ActiveSkills.HasActive);
    }

    [Fact]
    public void An_enemy_who_is_near_gets_the_combo_though_another_stands_far_ahead()
    {
        var fight = new Fight("Comet");
        fight.AddEnemy("Brute", new(0, 6));
        fight.AddEnemy("Brute", new(2, 0));
        fight.Press(Key.MouseLeft);
        Assert.IsType<ActiveAttackSkill>(fight.Hero.CombatManager.ActiveSkills.ActiveSkill);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_evade_and_a_hit_in_successive_frames_leave_the_hero_free(bool isEvadeFirst)
    {
        var fight = new Fight("Comet");
        var enemy = fight.AddEnemy("Brute", new(0, 6.5f));
        fight.Press(Key.MouseLeft);
        fight.Step(10);
        Assert.True(fight.Hero.State.DisableInput);
        var hit = enemy.CombatManager.ActiveSkills.AllSkills[0].ConstructDamage(Hits.Heavy(Move.Jab, 1));
        Action[] steps = [() => fight.Player.Hold(Key.Space), () => enemy.CombatManager.SendDamage(hit, [fight.Hero])];
        foreach (var step in isEvadeFirst ? steps : steps.Reverse())
        {
            step();
            fight.Step();
        }

        fight.Step(90);
        Assert.True(fight.Hero is { CanMove: true, CanUseSkill: true, State.DisableInput: false });
        Assert.False(fight.Hero.State.Attributes.HasAny(UnitAttributesUtility.ForceMoving, UnitAttributesUtility.UsingSkill));
        Assert.Empty(fight.Log.Errors);
    }

    [Fact]
    public void Sparks_share_out_the_enemies_and_fly_without_any_too()
    {
        var fight = new Fight("Comet");
        fight.Hero.CombatManager.ActiveSkills.Add(SparksFly.Skill.Abilities().OfType<ActiveAbility>().Single().Model);
        var skill = Find(fight.Hero, "spark fan");
        skill.Use();
        fight.Step(60);
        Assert.Equal(SkillStatus.Success, skill.Status);

        IUnit[] enemies = [fight.AddEnemy("Brute", new(-2, 5)), fight.AddEnemy("Brute", new(0, 6)), fight.AddEnemy("Brute", new(2, 5))];
        skill.Use();
        fight.Step(90);
        Assert.All(enemies, enemy => Assert.True(enemy.Health.Normalize < 1));
        Assert.Null(fight.Hero.Body.Transform.Object.FindChild("fan"));
        Assert.Empty(fight.Log.Errors);
    }

    [Fact]
    public void Enemies_leap_at_a_hero_who_keeps_away_and_leave_whoever_strikes_alone()
    {
        var fight = new Fight("Comet", [Supernova.Id]);
        var enemy = fight.AddEnemy("Thug 2", new(5, 0));
        fight.Step(60);
        Assert.False(IsAboutToLeap());
        fight.Step(300);
        Assert.True(IsAboutToLeap());

        // Blows into the air are nothing to be afraid of.
        fight.Press(Key.MouseLeft);
        fight.Step(60);
        Assert.True(IsAboutToLeap());

        var victim = fight.AddEnemy("Thug", new(0, 2));
        fight.Step(300);
        fight.Press(Key.MouseLeft);
        fight.Step(30);
        victim.TakeHit(Hits.Light(Move.Jab, 1000));
        fight.Step(60);
        Assert.False(IsAboutToLeap());
        fight.Step(300);
        Assert.True(IsAboutToLeap());

        // Whom an ultimate has thrown away nobody can strike.
        fight.AddEnemy("Thug", new(0, 2));
        fight.Hero.State.ReceiveAttackPower(100);
        fight.Press(Key.R);
        while (fight.Hero.CombatManager.ActiveSkills.ActiveSkill is not null) fight.Step();
        fight.Step(240);
        Assert.False(IsAboutToLeap());

        bool IsAboutToLeap() => enemy.CombatManager.SkillTaskManager.GetPreparedSkill() == Find(enemy, "catch up");
    }

    [Fact]
    public void Of_two_enemies_who_could_leap_at_a_runaway_in_the_same_frame_one_does()
    {
        var fight = new Fight("Lynx");
        IActiveSkill[] leaps = [.. new[] { -5, 5 }.Select(x => Find(fight.AddEnemy("Thug 2", new(x, 0)), "catch up"))];
        fight.Step(360);
        Assert.All(leaps, leap => Assert.True(leap.IsAvailable()));
        foreach (var leap in leaps.Where(leap => leap.IsAvailable())) leap.Use();
        fight.Step();
        Assert.Single(leaps, leap => leap.Status == SkillStatus.Running);
    }

    [Theory]
    [InlineData("Acrobat", "flying kick", 5, false, true)]
    [InlineData("Furnace", "quake", 2.8f, false, true)]
    [InlineData("Furnace", "quake", 3.2f, false, false)]
    [InlineData("Furnace", "coals", 5, false, true)]
    [InlineData("Furnace", "coals", 5, true, false)]
    [InlineData("Conductor", "solo", 4, false, true)]
    [InlineData("Conductor", "solo", 4, true, false)]
    [InlineData("Conductor", "tutti", 1.8f, false, false)]
    [InlineData("Conductor", "tutti", 2.4f, false, true)]
    [InlineData("Conductor", "tutti", 4.4f, false, true)]
    [InlineData("Conductor", "tutti", 5, false, false)]
    public void A_special_attack_hurts_only_after_its_warning_and_inside_its_ring(
        string kind, string key, float distance, bool isRunning, bool isHurt)
    {
        var fight = new Fight("Lynx");
        var enemy = fight.AddEnemy(kind, new(0, distance));
        enemy.State.SpendHealth(enemy.State.Health.Value / 2);
        fight.Step(300);
        Find(enemy, key).Use();
        fight.Step(55);
        Assert.Equal(1, fight.Hero.Health.Normalize);

        if (isRunning) fight.Player.Hold(Key.A);
        fight.Step(isRunning ? 80 : 45);
        Assert.Equal(isHurt, fight.Hero.Health.Normalize < 1);
        Assert.Empty(fight.Log.Errors);
    }

    private static IActiveSkill Find(IUnit unit, string key) =>
        unit.CombatManager.ActiveSkills.AllSkills.Single(skill => skill.Key.StartsWith($"{key}_"));
}
