using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Fights;

/// <summary>What whoever watches his enemies gets for it, and what becomes of those who don't.</summary>
public class AttentionTests
{
    /// <summary>A thug's swing lands after 40 frames, and a dodge takes 20.</summary>
    [Theory]
    [InlineData(30, 1.4f, true)]
    [InlineData(5, 1.4f, false)]
    [InlineData(30, 7, false)]
    public void A_dodge_at_the_last_moment_earns_power_and_the_next_dodge_any_other_costs_power(int frames, float distance, bool isTimely)
    {
        const int power = 50;
        var fight = new Fight("Lynx");
        fight.Hero.State.ReceiveAttackPower(power);
        var thug = fight.AddEnemy("Thug", new(0, distance));
        thug.CombatManager.ActiveSkills.AllSkills[0].Use();
        fight.Step(frames);
        fight.Press(Key.Space);
        fight.Step(40);

        var dodge = fight.Hero.CombatManager.ActiveSkills.AllSkills.Single(skill => skill.Family == Controls.Evade);
        Assert.Equal((isTimely ? 1 : -1, isTimely), (Math.Sign(fight.Hero.State.AttackPower.Value - power), dodge.Cooldown == 0));
    }

    [Fact]
    public void Whoever_lets_a_charge_pass_earns_power_too()
    {
        var fight = new Fight("Lynx");
        var bull = fight.AddEnemy("Brute 2", new(0, 6));
        bull.CombatManager.ActiveSkills.AllSkills[0].Use();
        while (UnitUtils.DistanceBetweenCenters(bull, fight.Hero) > 2.5f) fight.Step(1);
        fight.Press(Key.Space);
        fight.Step(20);
        Assert.True(fight.Hero.State.AttackPower.Value > 0);
    }

    /// <summary>Blows, bullets, charges, and whatever falls or bursts. Lightning that strikes many times pays once, too.</summary>
    [Theory]
    [InlineData("Thug", "swing", 1.4f)]
    [InlineData("Gunman", "pistol", 6)]
    [InlineData("Lobber", "acid", 4)]
    [InlineData("Lobber 2", "grenade", 4)]
    [InlineData("Brute 2", "bull", 6)]
    [InlineData("Furnace", "quake", 1.4f)]
    [InlineData("Furnace", "coals", 4)]
    [InlineData("Conductor", "solo", 4)]
    public void Whoever_leaps_aside_from_any_attack_at_the_last_moment_earns_power(string kind, string key, float distance)
    {
        const int lead = 10;
        var frames = 0;
        for (var fight = Begin(); fight.Hero.Health.Normalize == 1 && frames < 300; frames++) fight.Step();

        var dodged = Begin();
        dodged.Step(frames - lead);
        dodged.Player.Hold(Key.D);
        dodged.Press(Key.Space);
        dodged.Step(30);
        Assert.Equal((1, true), (dodged.Hero.Health.Normalize, dodged.Hero.State.AttackPower.Value is > 0 and < 50));

        Fight Begin()
        {
            var fight = new Fight("Lynx");
            var enemy = fight.AddEnemy(kind, new(0, distance));

            // A boss shows more of what he can do.
            enemy.State.SpendHealth(enemy.State.Health.Value / 2);
            fight.Step(300);
            enemy.CombatManager.ActiveSkills.AllSkills.Single(skill => skill.Key.StartsWith($"{key}_")).Use();
            return fight;
        }
    }

    /// <summary>A friend who flies or leaps by is in the way of blows.</summary>
    [Fact]
    public void A_blow_that_only_a_friend_of_the_attacker_gets_in_the_way_of_is_dodged_too()
    {
        var fight = new Fight("Lynx");
        var thug = fight.AddEnemy("Thug", new(0, 1.4f));
        UnitUtils.UseSkillLayer(fight.AddEnemy("Hood", new(-0.5f, 0.4f)).Body);
        thug.CombatManager.ActiveSkills.AllSkills[0].Use();
        fight.Step(29);
        fight.Player.Hold(Key.D);
        fight.Press(Key.Space);
        fight.Step(30);
        Assert.True(fight.Hero.State.AttackPower.Value > 0);
    }

    [Fact]
    public void Whoever_slips_out_of_a_blow_by_himself_earns_and_pays_nothing()
    {
        const int power = 50;
        var fight = new Fight("Comet", HeatHaze.Id);
        fight.Hero.State.InitAttackPower(power);
        var thug = fight.AddEnemy("Thug", new(0, 1.3f));
        var slips = 0;
        fight.Hero.Events.Subscribe<SkillStartSignal>(_ => slips++);
        for (var blow = 0; blow < 20 && slips == 0; blow++)
        {
            thug.CombatManager.ActiveSkills.AllSkills[0].Use();
            fight.Step(120);
        }

        Assert.Equal((1, power), (slips, fight.Hero.State.AttackPower.Value));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_third_plain_blow_is_answered_with_a_swing_that_only_heavier_hits_stop(bool throwsDown)
    {
        var fight = new Fight("Lynx");
        var batter = fight.AddEnemy("Thug 2", new(0, 1.4f));
        for (var blow = 0; blow < 3; blow++)
        {
            Assert.False(batter.CombatManager.ActiveSkills.HasActive);
            fight.Press(Key.MouseLeft);
            fight.Step(35);
        }

        Assert.True(batter.CombatManager.ActiveSkills.HasActive);
        var hit = throwsDown ? Hits.Finisher(Move.HighKick, 1) : Hits.Light(Move.Jab, 1);
        hit.TemporaryData.Inflictor = fight.Hero;
        batter.TakeHit(hit);
        Assert.Equal(throwsDown, !batter.CombatManager.ActiveSkills.HasActive);
    }
}
