using Arena.Game.Foundation.Input;

namespace Arena.Content.Tests.Skills;

/// <summary>Finishers and ultimates cost attack power, whichever way they are started.</summary>
public class AttackPowerTests
{
    private static readonly int Price = CombatTuning.PlayerPower().AttackPowerForUltimate;

    public static TheoryData<string> Heroes => [.. Roster.Heroes.Select(hero => hero.Name)];

    /// <summary>Also as a press that breaks off a blow, or waits for the end of a dodge.</summary>
    [Theory]
    [MemberData(nameof(Heroes))]
    public void What_costs_power_never_starts_without_it(string hero)
    {
        foreach (var before in new[] { Key.None, Key.MouseLeft, Key.Space })
            foreach (var isHeld in new[] { false, true })
                Assert.Empty(Play(hero, before, isHeld, power: _ => Price - 1).Started);
        Assert.Empty(Play(hero, Key.Space, isHeld: true, power: frame => frame == 0 ? 100 : Price - 1).Started);
    }

    [Theory]
    [MemberData(nameof(Heroes))]
    public void What_costs_power_is_paid_once(string hero)
    {
        foreach (var isHeld in new[] { false, true })
        {
            var (started, left) = Play(hero, Key.None, isHeld, power: frame => frame == 0 ? 100 : null);
            Assert.Single(started);
            Assert.Equal(100 - Price, left);
        }
    }

    /// <summary>Power comes in whole points, and few of them: a small bonus would be cut off.</summary>
    [Theory]
    [InlineData("LynxNineLives")]
    [InlineData("JesterLastLaugh")]
    [InlineData("CometAfterburner")]
    public void A_skill_that_promises_more_power_brings_it(string id)
    {
        var skill = HeroList.Skills.First(known => $"{known.Id}" == id);
        Assert.True(PowerWith(skill.Id) > PowerWith());

        int PowerWith(params SkillId[] obtained)
        {
            var fight = new Fight(HeroList.OwnerOf(skill).Figure.Name, obtained);
            fight.AddEnemy("Furnace", new(0, 1.3f));
            fight.Hero.Health.Subtract(fight.Hero.State.HealthLimit.Value * 3 / 4);
            for (var frame = 0; frame < 120; frame += 12)
            {
                fight.Press(Key.MouseLeft);
                fight.Step(10);
            }

            return fight.Hero.State.AttackPower.Value;
        }
    }

    /// <param name="hero">Has all his skills.</param>
    /// <param name="before">Is pressed first.</param>
    /// <param name="isHeld">Whether the ultimate's button is.</param>
    /// <param name="power">What the hero has before each frame; null for what he had.</param>
    private static (List<string> Started, int PowerLeft) Play(string hero, Key before, bool isHeld, Func<int, int?> power)
    {
        var fight = new Fight(hero, [.. HeroList.Find(hero)!.Skills.Select(skill => skill.Id)]);
        fight.AddEnemy("Brute", new(0, 2));
        var started = new List<string>();
        foreach (var skill in fight.Hero.CombatManager.ActiveSkills.AllSkills)
            if (skill.Family == SkillFamilies.Ultimate && skill.UseTrigger != ButtonState.None)
                skill.OnSetStatus += status =>
                {
                    if (status == SkillStatus.Running) started.Add(skill.Key);
                };

        if (before != Key.None) fight.Press(before);
        fight.Player.Hold(Key.R);
        for (var frame = 0; frame < 300; frame++)
        {
            if (power(frame) is { } amount) fight.Hero.State.InitAttackPower(amount);
            if (frame == (isHeld ? 90 : 3)) fight.Player.Release(Key.R);
            fight.Step();
        }

        return (started, fight.Hero.State.AttackPower.Value);
    }
}
