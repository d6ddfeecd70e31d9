using Arena.Game.Combat.Handlers;
using Arena.Game.Combat.Reactions;

namespace Arena.Content.Combat;

/// <summary>A hit that only tints its victim hurts whoever is off balance already, and leaves him to what he goes through.</summary>
public sealed class TintHandler(IUnit unit) : LinearDamageHandler(unit)
{
    private readonly IUnitCondition _isSteady = UnitRules.IsSteady();

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (receivedDamage.Reactions.Reactions is [PoisonHitReactionData] && !_isSteady.IsPassed(Unit)) args.InterruptAttack = false;
    }
}
