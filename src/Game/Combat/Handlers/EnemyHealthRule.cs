using Arena.Game.Combat.Blows;
using Arena.Game.Combat.Messages;

namespace Arena.Game.Combat.Handlers;

public sealed class EnemyHealthRule(
    ICombatMessagesReceiver messagesReceiver, IComboMeterInfoProvider comboMeter, IConfigProviderService configProvider,
    IActiveEnemyProvider activeEnemies, IBlowDirector blows) : IHealthRule
{
    public bool TakesLife(IUnit unit, DamageObject damage)
    {
        var amount = (int)MathF.Round(damage.Data.Damage);
        var wasAlive = unit.Health.CurrentHp > 0;
        if (wasAlive)
        {
            comboMeter.OnEnemyHit();
            unit.Health.Subtract(amount);
            if (amount > 0) ShowMessage(unit, damage, amount);
        }

        if (unit.Health.CurrentHp > 0) return false;

        unit.CombatManager.ActiveSkills.Clear();
        unit.CombatManager.PassiveSkills.Clear();
        unit.State.Attributes.TryApply(UnitAttributesUtility.Dying);
        if (damage.LeavesDeathToReactions(unit)) return false;

        ShowMessage(unit, damage, amount);
        var throwsDown = damage.HasAttributes(DamageAttributesUtility.KnockDown)
            || damage.HasAttributes(DamageAttributesUtility.ComboFinished);
        if (throwsDown) ThrowDown(unit);
        else unit.DeathHandler.RequestDeath(waitForSkillComplete: false);

        var settings = configProvider.Get<ImpactEffectsSettings>();
        if (!settings.SlowMotionOnEachKill && activeEnemies.ActiveEnemy.Count > 1) return true;
        unit.Animator.SlowMotion(settings.EnemyDeadSlowMotionSettings);

        // Further hits on an enemy that is already falling to its death do not repeat the comic panel.
        if (wasAlive || throwsDown || unit.State.Attributes.Has(UnitAttributesUtility.Dead)) blows.Finish(unit, damage);
        return true;
    }

    private void ShowMessage(IUnit unit, DamageObject damage, int amount) =>
        messagesReceiver.BuildMessage(damage.SenderTo(unit), unit, damage.Data.Attributes, unit, amount);

    /// <summary>The knockdown delays the death until the unit has landed.</summary>
    private static void ThrowDown(IUnit unit)
    {
        unit.CombatManager.ReactionManager.InterruptAll();
        unit.CombatManager.StartReactions(new KnockdownReactionData());
    }
}
