using Arena.Content.Demonstrations;
using Arena.Game.Units.Animation;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Content.Tests.Skills;

public class LastBlowTests
{
    public static TheoryData<string, string, bool, bool> Skills
    {
        get
        {
            var rows = new TheoryData<string, string, bool, bool>();
            foreach (var hero in Roster.Heroes)
            {
                rows.Add(hero.Name, SkillFamilies.Attack, false, false);
                rows.Add(hero.Name, SkillFamilies.Ultimate, false, false);
                rows.Add(hero.Name, SkillFamilies.Ultimate, true, false);
                rows.Add(hero.Name, SkillFamilies.Ultimate, true, true);
            }

            return rows;
        }
    }

    /// <summary>Combos, ultimates and finishers: the first blow kills him, and the last one must not find him gone.</summary>
    [Theory]
    [MemberData(nameof(Skills))]
    public void Whoever_is_beaten_stays_on_his_feet_for_the_last_blow_and_falls_by_it(string hero, string family, bool isHeld, bool isLying)
    {
        var fight = new Fight(hero, [.. HeroList.Find(hero)!.Skills.Select(skill => skill.Id)]);
        fight.Hero.State.InitAttackPower(100);
        var victim = fight.AddEnemy("Thug", new(0, 2));
        if (isLying) victim.TakeHit(Hits.Special(Move.Jab, 1, Outcomes.Slam()));
        fight.Step(3);
        victim.State.SpendHealth(victim.State.Health.Value - 2);

        var (clock, lastBlow, fall) = (fight.World.Clock, 0.0, 0.0);
        fight.Hero.Animator.RegisterAnimatorEvent(called =>
        {
            if (called is AnimatorEventsConfig.CHECK_FOR_HIT or AnimatorEventsConfig.CHECK_FOR_HIT_START) lastBlow = clock.Time;
        });
        var buttons = new ScriptedButtons(fight.Hero, [isHeld ? ButtonPress.Hold(family) : ButtonPress.Tap(family, 2)]);
        fight.World.Input.Device = buttons.Keyboard;
        for (var end = clock.Time + 6; clock.Time < end;)
        {
            buttons.Act();
            fight.Step();
            if (fall == 0 && victim.State.Health.Value <= 0 && IsDown(victim)) fall = clock.Time;
        }

        Assert.InRange(fall, lastBlow, lastBlow + 0.3);
        Assert.True(victim.State.Attributes.Has(Dead));
    }

    private static bool IsDown(IUnit unit) => unit.State.Attributes.HasAny(Dead, Laying, InAir, FlyingUp);
}
