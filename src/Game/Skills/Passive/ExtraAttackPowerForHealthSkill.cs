/*
 * Keeps one stat modifier on the unit while its share of health is at or below the model's
 * threshold. The share is checked on activation and at each health event while active, and
 * deactivation takes the modifier off. A flag prevents adding or removing it twice.
 */
namespace Arena.Game.Skills.Passive;

/// <summary>Blows earn more attack power while little health is left.</summary>
public sealed class ExtraAttackPowerForHealthSkill(IUnit unit, ExtraAttackPowerForHealthModel model) : AbstractPassiveSkill(unit, model)
{
    /// <summary>
    /// Kept in a field so that removal passes the same object that was added. A negative bonus
    /// counts as 0.
    /// </summary>
    private readonly UpdateStatsDecorator _bonus =
        new(new StatOperationModel(StatsUtility.ATTACK_POWER_HEALTH_BONUS_SCALER, StatOperation.Plus, Math.Max(model.AttackPowerBonus, 0)));

    private bool _isBonusAdded;

    public override void HandleEvent(UnitEvent eventType)
    {
        if (eventType == UnitEvent.HealthChanged && IsActive) SetBonus(IsHealthLow);
    }

    protected override void EnableOnUnit() => SetBonus(IsHealthLow);
    protected override void DisableOnUnit() => SetBonus(false);

    private bool IsHealthLow => Unit.Health.Normalize <= model.HealthForEnable;

    private void SetBonus(bool isWanted)
    {
        if (_isBonusAdded == isWanted) return;
        _isBonusAdded = isWanted;
        if (isWanted) Unit.Stats.AddFirstModificator(_bonus);
        else Unit.Stats.RemoveModificator(_bonus);
    }
}
