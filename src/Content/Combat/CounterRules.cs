using Arena.Game.Combat.Reactions;
using static Arena.Game.Units.Attributes.AttributeConditionOperator;

namespace Arena.Content.Combat;

/// <summary>
/// When units counter a hit in place of flinching. A unit needs the rule's attribute, and a counter reaction of that kind:
/// without one he would not even flinch.
/// </summary>
public static class CounterRules
{
    public static readonly CounterReactionType Block = new("Block");
    public static readonly CounterReactionType Evade = new("Evade");
    public static readonly CounterReactionType StrikeBack = new("StrikeBack");

    // Units have these for as long as they can counter: from a stage of a boss, a weapon, or a passive skill that is charged.
    public static readonly UnitAttribute CanBlock = new(nameof(CanBlock));
    public static readonly UnitAttribute CanEvade = new(nameof(CanEvade));
    public static readonly UnitAttribute CanStrikeBack = new(nameof(CanStrikeBack));

    public static CounterReactionsConfig Create() => new()
    {
        CounterReactions =
        [
            new(StrikeBack, AnyHitExcept(DamageAttributesUtility.KnockDown, on: CanStrikeBack)),
            new(Evade, AnyHitExcept(DamageAttributesUtility.IgnoreTeam, on: CanEvade)),
            new(Block, AnyHitExcept(DamageAttributesUtility.KnockDown, on: CanBlock)),
        ],
    };

    /// <summary>Arms up, and half a second lost.</summary>
    public static UnitCounterReactionConfig BlockingAnswer() => new(Block, new StunnReactionData
    {
        RecoveryDuration = 0.5f,
        StunnAnimation = Hits.Play(Move.BlockHit),
    });

    private static CounterReactionLaunchCondition AnyHitExcept(DamageAttribute piercing, UnitAttribute on) =>
        DamageChains.AnyHitExcept(piercing, new UnitAttributesCondition(new AttributesCondition(on, Included)));
}
