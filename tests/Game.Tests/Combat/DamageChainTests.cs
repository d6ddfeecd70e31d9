/*
 * Checks damage senders, handlers, modifiers and reaction data one by one, outside the full
 * exchange of blows. Units come from a CombatStage, whose factories are created through its
 * container and build chains or single steps by name. A chain passes a hit from sender to sender,
 * and a handler is called directly with a hit and its arguments. Results are read from health,
 * from the messages in Heard, from the log or from the changed hit itself.
 */
using Arena.Game.Combat.Handlers;
using Arena.Game.Combat.Modificators;
using Arena.Game.Combat.Senders;
using Arena.Game.Units.Conditions;
using Arena.Game.Units.Stats;
using static Arena.Game.Units.Attributes.DamageAttributesUtility;

namespace Arena.Game.Tests.Combat;

public class DamageChainTests
{
    private readonly CombatStage _stage = new();

    /// <summary>
    /// The healed amount is cut to whole points: 0.25 of 30 is 7.5, so 50 becomes 57 and the
    /// message says 7. From a damage of 3 comes 0.75, which heals nothing and is not shown, just
    /// like a share of 0.
    /// </summary>
    [Theory]
    [InlineData(0.25f, 30, 57, true)]
    [InlineData(0.25f, 3, 50, false)]
    [InlineData(0, 30, 50, false)]
    public void Vampirism_heals_by_its_share_and_shows_nothing_below_one_point(float share, float damage, int health, bool isShown)
    {
        var hero = _stage.Add(UnitType.Player);
        // Makes room for healing, since the hero starts with 100 points.
        hero.Health.Subtract(50);
        hero.FakeStats.Values[StatsUtility.VAMPIRISM_CHANCE] = 100;
        hero.FakeStats.Values[StatsUtility.VAMPIRISM_VALUE] = share;
        var chain = _stage.Create<DamageSendersFactory>().CreateChain(hero, [DamageSenderSelector.Of<VampirismDamageSender>()]);
        chain.SendDamage(CombatStage.Hit(hero, damage), [_stage.Add(UnitType.Enemy)]);

        Assert.Equal(health, hero.State.Health.Value);
        Assert.Equal(isShown, hero.FakeAnimator.Shown.Contains(nameof(RestoreHealthMethod.Vampirism)));
        Assert.Equal(isShown ? ["Player Player Vampirism 7"] : [], _stage.Heard);
    }

    /// <summary>
    /// AtLeastFive lets 5 through to HitDamageSender, which leaves 95 of 100. With 4 the chain ends
    /// before that sender and the enemy keeps its 100.
    /// </summary>
    [Theory]
    [InlineData(4, 100)]
    [InlineData(5, 95)]
    public void A_chain_starts_with_the_log_step_and_a_conditional_sender_can_end_it(float damage, int health)
    {
        var (hero, enemy) = (_stage.Add(UnitType.Player), _stage.Add(UnitType.Enemy));
        var factory = _stage.Create<DamageSendersFactory>();
        var chain = factory.CreateChain(hero, [new("Unknown"), DamageSenderSelector.Of<LogDamageSender>()]);
        chain.AddSender(new AtLeastFive(hero));
        chain.AddSender(factory.CreateSender(hero, nameof(HitDamageSender))!);
        chain.SendDamage(CombatStage.Hit(hero, damage), [enemy]);

        // The first log step is put there by the factory, the second comes from the list, and
        // "Unknown" leaves no entry. The added senders follow in the order of the calls.
        Assert.Equal([nameof(LogDamageSender), nameof(LogDamageSender), nameof(AtLeastFive), nameof(HitDamageSender)], chain.SenderNames);
        Assert.Equal(health, enemy.State.Health.Value);
    }

    [Fact]
    public void A_handler_made_by_name_refuses_a_hit_without_arguments()
    {
        var enemy = _stage.Add(UnitType.Enemy);
        var factory = _stage.Create<DamageHandlerFactory>();
        // The name of a sender is not one of a handler, so the result is null and nothing is
        // thrown.
        Assert.Null(factory.CreateHandler(enemy, new(nameof(HitDamageSender))));

        var handler = factory.CreateHandler(enemy, new(nameof(SubtractHealthHandler)))!;
        // Null arguments cost no health and write the error below; the next call takes its 2
        // points, hence 98 and not 91.
        handler.HandleDamage(CombatStage.Hit(null, 7), null);
        handler.HandleDamage(CombatStage.Hit(null, 2), new());
        Assert.Equal(98, enemy.State.Health.Value);
        Assert.Equal(["Damage Handler: Subtract health handler haven't arguments"], _stage.Arena.Log.Errors);
    }

    [Fact]
    public void Modifiers_change_a_hit_in_their_order()
    {
        var builder = new AttackModificationHandlerBuilder
        {
            Condition = new(new UnitAndCondition(), new DamageAttributesAndCondition()),
            Modificators =
            [
                new DamageValueAttackModificatorData(0.5f),
                new DamageValueAttackModificatorData(3),
                new DamageAttributeAttacksModificatorData { RemoveAttributes = [KnockDown], AddAttributes = [IgnoreTeam] },
                new StunDurationAttackModificatorData(2, 0.5f),
            ],
        };
        var handler = new AttackModificationHandler(_stage.Add(UnitType.Enemy), builder);
        var hit = CombatStage.Hit(null, 25, KnockDown, KnockDown);
        hit.Reactions = new(new StunnReactionData { RecoveryDuration = 1 }, new WebDisableReactionData { DisableDuration = 1 });
        handler.HandleDamage(hit, new());

        // Each step works on the whole number left by the one before: 25 × 0.5 is 12.5 and becomes
        // 12, then 12 × 3 is 36. Rounding once at the end, or tripling first, would not give 36.
        Assert.Equal(("AttackModification", 36), (handler.Name, hit.Data.Damage));
        // The hit carried KnockDown twice and one removal takes away one of them.
        Assert.Equal([KnockDown, IgnoreTeam], hit.Attributes());
        // The modifier holds two factors, 2 for the stun and 0.5 for the web, and both reactions
        // started at 1 second.
        Assert.Equal(2, ((StunnReactionData)hit.Reactions.Reactions[0]).RecoveryDuration);
        Assert.Equal(0.5f, ((WebDisableReactionData)hit.Reactions.Reactions[1]).DisableDuration);
    }

    [Fact]
    public void A_clone_keeps_the_kind_and_fields_of_reaction_data_except_for_a_death_check()
    {
        var fall = new TweenFallDownReactionData { FallDuration = 2 };
        var clone = fall.Clone();
        Assert.NotSame(fall, clone);
        Assert.Equal((2, "TweenFallDown", typeof(TweenFallDownReaction)), (clone.FallDuration, clone.Name, clone.ReactionType));
        // The clone of a death check has a delay of 0.1, whatever its source held.
        Assert.Equal(0.1f, new CheckDeathReactionData { CheckDelay = 3 }.Clone().CheckDelay);
    }

    private sealed class AtLeastFive(IUnit unit) : ConditionalDamageSender(unit)
    {
        protected override bool IsNeedStartNextSender(in DamageSenderArguments arguments) => arguments.SentDamage.Data.Damage >= 5;
    }
}
