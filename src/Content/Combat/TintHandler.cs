using Arena.Game.Combat.Handlers;
using Arena.Game.Combat.Reactions;

namespace Arena.Content.Combat;

/// <summary>
/// Poison only tints its victim. Whoever is reacting to another hit, stunned, in the air or getting up loses health, but that goes on.
/// </summary>
public sealed class TintHandler(IUnit unit) : LinearDamageHandler(unit)
{
    private readonly IUnitCondition _isSteady = UnitRules.IsSteady();

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (receivedDamage.Reactions.Reactions is [PoisonHitReactionData] && !_isSteady.IsPassed(Unit)) args.InterruptAttack = false;
    }
}
