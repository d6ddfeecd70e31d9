using Arena.Game.Combat.Messages;

namespace Arena.Game.Combat.Handlers;

public sealed class PlayerHealthRule(ICombatMessagesReceiver messagesReceiver, IComboMeterInfoProvider comboMeter) : IHealthRule
{
    public bool TakesLife(IUnit unit, DamageObject damage)
    {
        comboMeter.OnPlayerDamageReceived();
        var removed = unit.Health.Subtract((int)damage.Data.Damage);
        if (removed > 0) messagesReceiver.BuildMessage(damage.SenderTo(unit), unit, damage.Data.Attributes, unit, removed);
        if (unit.Health.CurrentHp > 0) return false;

        unit.State.Attributes.TryApply(UnitAttributesUtility.Dying);
        if (damage.LeavesDeathToReactions(unit)) return false;
        unit.DeathHandler.RequestDeath(waitForSkillComplete: false);
        return true;
    }
}
