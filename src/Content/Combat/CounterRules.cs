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
            new(StrikeBack, Hits(CanStrikeBack, DamageAttributesUtility.KnockDown)),
            new(Evade, Hits(CanEvade, DamageAttributesUtility.IgnoreTeam)),
            new(Block, Hits(CanBlock, DamageAttributesUtility.KnockDown)),
        ],
    };

    /// <summary>Arms up, and half a second lost.</summary>
    public static UnitCounterReactionConfig BlockingAnswer() => new(Block, new StunnReactionData
    {
        RecoveryDuration = 0.5f,
        StunnAnimation = Combat.Hits.Play(Move.BlockHit),
    });

    private static CounterReactionLaunchCondition Hits(UnitAttribute mark, DamageAttribute piercing) =>
        DamageChains.Answering(new UnitAttributesCondition(new AttributesCondition(mark, Included)), piercing);
}
