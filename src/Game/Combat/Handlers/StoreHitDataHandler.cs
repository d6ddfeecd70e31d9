/*
 * Overwrites the unit's last hit, so just the latest one counts. CheckDeathReaction reads the
 * killing skill from it and FallDownReaction its animation index.
 */
namespace Arena.Game.Combat.Handlers;

/// <summary>Reactions, death and loot look back at it.</summary>
public sealed class StoreHitDataHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Store attack data";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args) =>
        Unit.Stats.LastHit = new LastHitData(receivedDamage, receivedDamage.Effects.DeathAnimationIndex, Unit.World.Clock.Time);
}
