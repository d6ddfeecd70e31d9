/*
 * Compares the damage of a bought combo with that of the combo it replaces. Both fights use the
 * same hero, boss and rhythm of presses, and differ only in the obtained skill, so the sum that
 * TakeDamageSignal reports can be compared directly.
 */
using Arena.Game.Units.Signals;

namespace Arena.Content.Tests.Skills;

public class BoughtComboTests
{
    /// <summary>
    /// Together 1200 frames, long enough for a slower combo to come round many times.
    /// </summary>
    private const int FramesBetweenPresses = 12, Presses = 100;

    /// <summary>It has more blows, which also takes longer: whoever pays for it must not hit less in the end.</summary>
    [Theory]
    [InlineData("LynxFourPaws")]
    [InlineData("JesterEncore")]
    [InlineData("VanguardByTheBook")]
    [InlineData("TitanFourCourses")]
    [InlineData("CometSpeedingTicket")]
    public void Hits_harder_than_the_one_that_it_replaces(string id)
    {
        var skill = HeroList.Skills.First(known => $"{known.Id}" == id);
        Assert.True(DamageWith(skill.Id) > DamageWith());

        float DamageWith(params SkillId[] obtained)
        {
            var fight = new Fight(HeroList.OwnerOf(skill).Figure.Name, obtained);
            var boss = fight.AddEnemy("Furnace", new(0, 1.3f));
            // Far more health than usual, so that the boss outlasts the presses and neither sum is
            // cut short.
            boss.State.InitHealthLimit(100_000);
            var damage = 0f;
            boss.Events.Subscribe<TakeDamageSignal>(taken => damage += taken.Damage.Data.Damage);
            for (var press = 0; press < Presses; press++)
            {
                fight.Press(Key.MouseLeft);
                fight.Step(FramesBetweenPresses - 2);
            }

            return damage;
        }
    }
}
