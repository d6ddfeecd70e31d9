using Arena.Game.Units.Movement;
using static Arena.Game.Units.Attributes.AttributeConditionOperator;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Content.Units;

/// <summary>What units may do, and when. Nearly the same for heroes and enemies.</summary>
public static class UnitRules
{
    /// <summary>Not one's own master.</summary>
    private static readonly UnitAttribute[] Helpless = [Dying, Dead, Stunned, TakingDamage, Laying, StandingUp];

    private static readonly UnitAttribute[] OffTheGround = [InAir, FlyingUp, FlyingDown, PreparingToJump];

    public static UnitSettings Create() => new()
    {
        // A skill that walks its unit says so; any other keeps it where it is.
        CanMove = WhenAll(Without([.. Helpless, .. OffTheGround]), new AttributesOrCondition(Without(UsingSkill), With(ForceMoving))),
        CanRunSkill = WhenAll(Without([.. Helpless, Spawning])),

        // Blows pass over who lies there: he would stand at once, and a hero could be kept down for ever.
        CanTakeDamage = new UnitAndCondition(
            WhenAll(Without(Invulnerable, Dead, Evading, Laying)),
            new UnitOrCondition(WhenAll(Without(StandingUp)), new IsEnemy())),
        CanDamagePierce = new CanPierceDamageOrCondition(
            new CanPierceDamageCondition(
                new DamageAttributeCondition(DamageChains.ReachesFloor, Included),
                WhenAll(With(Laying), Without(Invulnerable, Dead, Dying, Evading))),
            new CanPierceDamageCondition(
                new DamageAttributeCondition(DamageChains.PaidFor, Included),
                WhenAll(With(Invulnerable), Without(Dead, Dying, Evading, Laying)))),
    };

    /// <summary>On his feet, and not reeling from a hit.</summary>
    public static IUnitCondition IsSteady() => WhenAll(Without([.. Helpless, .. OffTheGround]));

    public static IUnitCondition IsInTheFight() => WhenAll(Without(Dying, Dead));

    public static IUnitCondition CanFidget() => WhenAll(Without([.. Helpless, .. OffTheGround, UsingSkill, Moving]));

    public static LayersConfig Layers()
    {
        var layers = ArenaLayers.CreateTable();
        return new()
        {
            // Crates too: whoever lands on one would otherwise be in the air for ever.
            WalkableLayer = layers.Mask(ArenaLayers.Environment, ArenaLayers.Stage, ArenaLayers.AreaCollider,
                ArenaLayers.DestroyableObject),
            CollisionLayer = layers.Mask(ArenaLayers.Environment, ArenaLayers.Stage, ArenaLayers.AreaCollider),
        };
    }

    private static UnitAttributesCondition WhenAll(params IAttributeCondition[] conditions) => new(new AttributesAndCondition(conditions));
    private static AttributesCondition With(UnitAttribute attribute) => new(attribute, Included);

    private static AttributesAndCondition Without(params UnitAttribute[] attributes) =>
        new([.. attributes.Select(attribute => new AttributesCondition(attribute, Excluded))]);
}
