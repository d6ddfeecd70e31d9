using Arena.Game.Units.Movement;

namespace Arena.Game.Combat.Handlers;

/// <summary>The unit turns to its attacker, but nothing turns the hero away from what he is doing.</summary>
public sealed class SetDirectionHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Set direction to attacker";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (Unit.Team == UnitType.Player && !args.InterruptAttack && Unit.CombatManager.ActiveSkills.HasActive) return;
        var inflictor = receivedDamage.TemporaryData.Inflictor;
        if (!inflictor.IsAlive() || inflictor == Unit || receivedDamage.HasAttributes(DamageAttributesUtility.DisableFacing)) return;
        Unit.Movement.LookAtTarget(inflictor.Body.Transform, ignoreState: true);
    }
}
