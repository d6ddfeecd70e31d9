using Arena.Game.Combat.Handlers;
using Arena.Game.Combat.Modificators;
using Arena.Game.Combat.Senders;
using static Arena.Game.Combat.Senders.DamageSenderSelector;
using static Arena.Game.Units.Attributes.AttributeConditionOperator;

namespace Arena.Content.Combat;

/// <summary>The steps of every hit. Most of them rely on what stands before them.</summary>
public static class DamageChains
{
    /// <summary>Hits hurt such a unit, but it goes on with what it is doing.</summary>
    public static readonly UnitAttribute Unshakable = new(nameof(Unshakable));

    /// <summary>Dizzy spells and webs don't hold such a unit for long.</summary>
    public static readonly UnitAttribute Stubborn = new(nameof(Stubborn));

    /// <summary>Such a blow also reaches enemies who lie on the floor, and gets them up.</summary>
    public static readonly DamageAttribute ReachesFloor = new(nameof(ReachesFloor));

    /// <summary>Part of an ultimate or a finisher: it also hurts a boss who goes from one stage to the next meanwhile.</summary>
    public static readonly DamageAttribute PaidFor = new(nameof(PaidFor));

    /// <summary>Nobody guards against such a hit, counters it or gets used to it.</summary>
    public static readonly DamageAttribute Poisonous = new(nameof(Poisonous));

    internal static CounterReactionLaunchCondition Guarded => AnyHitExcept(
        DamageAttributesUtility.KnockDown, on: Having(UnitAttributesUtility.MeleeBlocking));

    /// <summary>Which hits a guard, a counter or a passive skill answers: never poison.</summary>
    /// <param name="piercing">Hits with this mark get through.</param>
    /// <param name="on">What has to be true of the unit that is hit.</param>
    internal static CounterReactionLaunchCondition AnyHitExcept(DamageAttribute piercing, IUnitCondition on) => new(
        on,
        new DamageAttributeCondition(piercing, Excluded),
        new DamageAttributeCondition(Poisonous, Included));

    public static UnitDamageSendersConfig Senders() => new()
    {
        PlayerHandlers =
        [
            Of<AnimatorDamageSender>(),
            Of<CalculationsDamageSender>(),
            Of<FocusMultiplierDamageSender>(),
            Of<CritDamageSender>(),
            Of<StoreLastTargetDamageSender>(),
            Of<AttackPowerDamageSender>(),
            Of<VampirismDamageSender>(),
            Of<HitDamageSender>(),
        ],

        // Enemies gather no attack power: it would overwrite what the hero carries on.
        EnemyHandlers =
        [
            Of<AnimatorDamageSender>(),
            Of<CalculationsDamageSender>(),
            Of<CritDamageSender>(),
            Of<StoreLastTargetDamageSender>(),
            Of<HitDamageSender>(),
        ],
    };

    public static UnitDamageHandlersConfig Handlers() => new()
    {
        Handlers =
        [
            Step<CanTakeDamageHandler>(),
            Step<UnshakableHandler>(),
            Step<InterruptHandler>(),
            Interrupted(false, when: Unshakable),
            BehindGuard(),
            InFullSwing(),
            TornLoose(),
            Step<TintHandler>(),
            Step<StoreHitDataHandler>(),
            Step<SetDirectionHandler>(),
            Step<HitEffectHandler>(),
            Step<SoundEffectHandler>(),
            Step<ImpactEffectsHandler>(),
            Step<ZoomEffectHandler>(),
            Step<SlowMotionEffectHandler>(),
            Step<SubtractHealthHandler>(),

            // A unit without health is interrupted whatever it is doing.
            Interrupted(true, when: UnitAttributesUtility.Dying),

            // Nobody counters while he still reacts to the blow before, so that ends first.
            Step<InterruptReactionsHandler>(),
            Step<CounterAttackHandler>(),
            Step<FireDamageEventHandler>(),
            Step<LaunchNextWhenInterruptHandler>(),
            Step<ReactionsQueueStartHandler>(),
            Step<KnockDownReactionStartHandler>(),
            Step<HitReactionStartHandler>(),
        ],
    };

    private static DamageHandlerBuilder<THandler> Step<THandler>() where THandler : class, IDamageHandler => new();

    private static InterruptModificatorHandlerBuilder Interrupted(bool isInterrupted, UnitAttribute when) => new()
    {
        Condition = Having(when),
        NewInterruptState = isInterrupted,
    };

    /// <summary>
    /// Blows against a raised guard do next to nothing and leave it to the guard what is seen of them; what throws a unit
    /// down breaks through.
    /// </summary>
    private static AttackModificationHandlerBuilder BehindGuard() => new()
    {
        HandlerName = "Guard",
        Condition = Guarded,
        Modificators =
        [
            new DamageValueAttackModificatorData(0.2f), new ClearReactionAttacksModificatorData(), new DoNotPlayEffectsModificatorData(),
        ],
    };

    /// <summary>Whoever gets behind a swing that nothing stops is safe there: hitting him doesn't turn it round.</summary>
    private static AttackModificationHandlerBuilder InFullSwing() => new()
    {
        HandlerName = "In full swing",
        Condition = new(Having(Unshakable, UnitAttributesUtility.UsingSkill), new DamageAttributesAndCondition()),
        Modificators = [new DamageAttributeAttacksModificatorData { AddAttributes = [DamageAttributesUtility.DisableFacing] }],
    };

    private static AttackModificationHandlerBuilder TornLoose() => new()
    {
        HandlerName = "Torn loose",
        Condition = new(Having(Stubborn), new DamageAttributesAndCondition()),
        Modificators = [new StunDurationAttackModificatorData(0.7f, 0.5f)],
    };

    private static UnitAttributesCondition Having(params UnitAttribute[] attributes) =>
        new(new AttributesAndCondition([.. attributes.Select(attribute => new AttributesCondition(attribute, Included))]));
}
