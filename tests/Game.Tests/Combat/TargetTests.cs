/*
 * Exercises target marking, long attacks and the choice of combat message looks, using units
 * placed on a shared combat stage. The test class also acts as the searcher factory and the
 * searcher it hands out, so whatever sits in its list of found units is what the marking component
 * finds. Time moves on only when a test steps the arena, so a change to that list or to a position
 * shows after the next step.
 */
using Arena.Game.Combat.Messages;
using Arena.Game.Combat.Targets;
using Arena.Game.Skills.Search;
using Arena.Game.Units.Conditions;

namespace Arena.Game.Tests.Combat;

public class TargetTests : IUnitSearcherFactory, IUnitSearcher
{
    private readonly CombatStage _ring = new();
    private readonly List<IUnit> _found = [];

    [Fact]
    public void One_at_a_time_is_marked_as_long_as_it_is_there()
    {
        var hero = _ring.Add(UnitType.Player);
        var (first, second) = (_ring.Add(UnitType.Enemy), _ring.Add(UnitType.Enemy));
        var marking = new SelectTargetComponent
        {
            Config = new() { Conditions = [new() { UnitCondition = new UnitAndCondition(), SearchConfigs = [Search()] }] },
        };
        // The test passes itself as the factory, which ties this component to the list of found
        // units; this precedes adding the component to the hero.
        marking.Construct(new TargetSelector(), this);
        _found.Add(first);
        hero.Object.Add(marking);
        _ring.Arena.Step(10);
        Assert.Equal(["Outline True"], first.FakeAnimator.Shown);

        // Swapping the element in place changes the answer of the next search, so the outline has
        // to leave the first enemy.
        _found[0] = second;
        _ring.Arena.Step(10);
        Assert.Equal(["Outline True", "Outline False"], first.FakeAnimator.Shown);

        // The destroyed unit must not be told to drop its outline: its record keeps the single
        // "Outline True".
        second.Body.Destroy();
        _ring.Arena.Step(10);
        Assert.Equal(["Outline True"], second.FakeAnimator.Shown);

        _found[0] = first;
        _ring.Arena.Step(10);
        // Disabling has to clear the outline at once, as no step follows before the check.
        marking.IsEnabled = false;
        Assert.Equal("Outline False", first.FakeAnimator.Shown[^1]);
        Assert.Empty(_ring.Arena.Log.Errors);
    }

    /// <summary>Two colliders, or a step out and back in, are one hit; somebody else's blow in between spares nobody.</summary>
    [Fact]
    public void A_long_attack_hits_who_comes_into_it_once()
    {
        var hero = _ring.Add(UnitType.Player);
        var sweep = new LongAttackController();
        hero.Object.Add(sweep);
        var enemy = _ring.Add(UnitType.Enemy, new(0, 0, 5));
        var sent = 0;
        sweep.DamageSending += _ => sent++;

        StepInto(new(0, 0, 1));
        Assert.Equal(0, sent);
        // The enemy already stands inside when checking starts, so no fresh entry is needed: one
        // hit of 10 leaves 90 health.
        sweep.StartCheckHit(CombatStage.Hit(hero, 10));
        _ring.Arena.Step();
        Assert.Equal((1, 90), (sent, enemy.State.Health.Value));

        StepInto(new(0, 0, 5));
        StepInto(new(0, 0, 1));
        Assert.Equal(1, sent);
        enemy.TakeHit(CombatStage.Hit(null, 1));
        StepInto(new(0, 0, 5));
        StepInto(new(0, 0, 1));
        Assert.Equal(2, sent);

        // A new start forgets who was hit before, so the same enemy counts once more, from 2 to 3.
        sweep.StartCheckHit(CombatStage.Hit(hero, 10));
        StepInto(new(0, 0, 5));
        StepInto(new(0, 0, 1));
        Assert.Equal(3, sent);
        sweep.StopCheckHit();
        StepInto(new(0, 0, 5));
        StepInto(new(0, 0, 1));
        Assert.Equal(3, sent);

        void StepInto(Vector3 position)
        {
            // Moving alone reports no contact; the step lets the world notice the entry or exit.
            enemy.Transform.Position = position;
            _ring.Arena.Step();
        }
    }

    [Theory]
    [InlineData(CombatMessageType.CriticalDamage, UnitType.Enemy, "both")]
    [InlineData(CombatMessageType.CriticalDamage, UnitType.Player, "default")]
    [InlineData(CombatMessageType.Miss, UnitType.Enemy, "default")]
    [InlineData(CombatMessageType.Vampirism, UnitType.Player, null)]
    public void Words_take_the_first_look_that_covers_them(CombatMessageType type, UnitType team, string? look)
    {
        // Enemy critical damage fits both map entries and the earlier one wins. The same type for
        // a player fits neither and gets the default, while Vampirism is not among the available
        // types and gets null.
        var settings = new CombatMessagesViewSettings
        {
            AvailableTypes = CombatMessageType.Damage | CombatMessageType.CriticalDamage | CombatMessageType.Miss,
            DefaultView = new() { MessageFormat = "default" },
            ViewSettingsMap =
            [
                new(new(CombatMessageType.Damage | CombatMessageType.CriticalDamage, UnitType.Enemy), new() { MessageFormat = "both" }),
                new(new(CombatMessageType.CriticalDamage, UnitType.Enemy), new() { MessageFormat = "too late" }),
            ],
        };
        Assert.Equal(look, settings.GetViewSettings(new(type, team))?.MessageFormat);
    }

    private static SearchUnitConfig Search() =>
        new() { UnitConditions = new UnitAndCondition(), TargetConditions = new UnitAndCondition() };

    IUnitSearcher IUnitSearcherFactory.Create(IUnit owner, SearchUnitConfig config) => this;
    bool IUnitSearcher.CanSearch => true;
    bool IUnitSearcher.AvailableWithoutTargets => false;
    IReadOnlyList<IUnit> IUnitSearcher.GetUnits() => _found;
}
