namespace Arena.Game.Combat.Handlers;

/// <summary>Goes on only with those who survive, and with those whose death is left to a reaction.</summary>
public sealed class SubtractHealthHandler(IUnit unit, Container container) : ConditionalDamageHandler(unit)
{
    private readonly IHealthRule _rule = unit.Team == UnitType.Player
        ? container.Create<PlayerHealthRule>()
        : container.Create<EnemyHealthRule>();

    public override string Name => "Subtract health";

    protected override bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args) =>
        !_rule.TakesLife(Unit, receivedDamage);
}

/// <summary>What a hit costs one side, and what a death among them looks like.</summary>
public interface IHealthRule
{
    /// <summary>False also when the unit is dying, but a reaction of the hit decides when it is dead.</summary>
    bool TakesLife(IUnit unit, DamageObject damage);
}
