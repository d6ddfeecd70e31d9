/*
 * Steps _currentAttackIndex through the combo in a coroutine, one animator trigger for each
 * attack, while hit events from the running clip read the same index to pick the damage to send.
 * OnUse pays and registers for those events before it starts the sequence. The scope puts the
 * index back to 0 when the use closes, without which IsAvailable would stay false after a full
 * combo.
 */
using Arena.Game.Combat.Senders;

namespace Arena.Game.Skills.Heroes.Ultimate;

/// <summary>
/// Plays a whole combo for one press, and turns to the best target with each attack. It costs attack power at the start, and an
/// interruption refunds nothing.
/// </summary>
public sealed class UltimateSkill(IUnit unit, UltimateSkillModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<UltimateSkillModel>(unit, data, configProvider)
{
    private int _currentAttackIndex;

    private List<DamageObject> Attacks => Data.Combo.Attacks;

    private int AttackPowerForUltimate => ConfigProvider.Get<AttackPowerSettings>().AttackPowerForUltimate;

    private bool IsEnoughAttackPower => Unit.State.AttackPower.Value >= AttackPowerForUltimate;

    private bool IsAttackPrepared => _currentAttackIndex < Attacks.Count;

    public override bool IsAvailable() => base.IsAvailable() && IsEnoughAttackPower && IsAttackPrepared;

    protected override void OnUse()
    {
        TryInitTarget(Unit);
        RegisterAnimatorEvents();
        Scope.OnClose(() => _currentAttackIndex = 0);
        Unit.State.SpendAttackPower(AttackPowerForUltimate);
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        // The index moves on only after the wait for the clip, so hits during the clip still find
        // their own attack.
        for (; IsAttackPrepared; _currentAttackIndex++)
        {
            if (UnitSearcher.GetUnits() is [var best, ..]) TurnTo(best);
            yield return StartTrigger(Attacks[_currentAttackIndex].AttackTrigger);
        }

        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && IsAttackPrepared) SendDamage();
    }

    private void SendDamage()
    {
        var damage = new DamageObject(Attacks[_currentAttackIndex]) { TemporaryData = { Priority = BreakPriority } };
        // With three attacks this marks index 2; if the last clip hits twice, both hits are
        // marked.
        if (_currentAttackIndex == Attacks.Count - 1) damage.Data.Mark(DamageAttributesUtility.ComboFinished);
        Unit.CombatManager.TrySendDamage(damage);
    }
}
