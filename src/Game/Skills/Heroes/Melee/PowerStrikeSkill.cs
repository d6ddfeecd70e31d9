/*
 * Separates the animations from the hits. The sequence plays every attack trigger of the combo in
 * turn, while clip events send the damage, and _currentAttackIndex follows the hits, not the
 * clips. IsAvailable locks _target, OnUse starts with it, and both ways of ending clear it. A
 * special hit event can add a shock wave, which leaves the index alone.
 */
using Arena.Game.Combat.Targets;
using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.Search;

namespace Arena.Game.Skills.Heroes.Melee;

/// <summary>
/// Plays a whole combo without further presses. The first hit goes to the locked target, to whom the unit turns and steps up; all later
/// ones strike the area in front with the combo's second attack.
/// </summary>
public sealed class PowerStrikeSkill(IUnit unit, PowerStrikeSkillModel data, ComboModel combo, IConfigProviderService configProvider)
    : AbstractActiveSkill<PowerStrikeSkillModel>(unit, data, configProvider)
{
    private readonly TargetFinder _unitFinder = new(unit, data.UsageRange, forwardOnly: true, onlyGrounded: true, isRangeSkill: true, null);
    private int _currentAttackIndex;
    private IUnit? _target;
    private ScopeHold _stepUp;

    public override Vector2 UsageRange => combo.OptimalUsageDistance;

    /// <summary>
    /// The index is only ever 0 or 1. This is false for an empty combo, and for a combo of one
    /// attack once its first hit is spent.
    /// </summary>
    private bool IsAttackPrepared => _currentAttackIndex < combo.Attacks.Count;

    public override bool IsAvailable() => base.IsAvailable() && AttackRangeAllowed();

    protected override void OnUse()
    {
        _currentAttackIndex = 0;
        TryInitTarget(_target);
        RegisterAnimatorEvents();
        if (IsAttackPrepared)
        {
            StartSkillSequence();
            return;
        }

        // An empty combo has nothing to play, so the skill ends here and no sequence starts.
        Unit.World.Logger.Info($"error while use attack index:{_currentAttackIndex} attacks count:{combo.Attacks.Count}");
        Interrupt();
    }

    protected override IEnumerator SkillSequence()
    {
        // Only a player's unit turns and steps up; others strike in the direction they already
        // face.
        if (Unit.Team == UnitType.Player && _target.IsAlive()) GoFor(_target);
        foreach (var attack in combo.Attacks) yield return StartTrigger(attack.AttackTrigger);
        SkillComplete();
    }

    protected override void OnSkillComplete() => AttackEnded();
    protected override void OnInterrupt() => AttackEnded();

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT) SendDamage();
        if (eventName == AnimatorEventsConfig.CHECK_FOR_SPECIAL_HIT) TryStartExtraAttack();
    }

    private void GoFor(IUnit target)
    {
        using (AllowTurning()) Unit.Movement.LookAtTarget(target.Body.Position, ignoreState: false);
        if (Data.StepUpSpeed > 0) _stepUp = Scope.Run(Approach.StepUp(Unit, target, combo.Attacks[0].Collider, Data.StepUpSpeed));
    }

    /// <summary>Locks the target. A running strike keeps the one it has.</summary>
    private bool AttackRangeAllowed()
    {
        // IsAvailable may be called during a strike, and a new search then would swap the target
        // under the first hit. Without a target the skill is still available unless
        // DisableOutOfRangeAttack is set.
        if (Status != SkillStatus.Running) _target = FirstFoundTarget ?? _unitFinder.Find();
        return _target is not null || !Data.DisableOutOfRangeAttack;
    }

    private void SendDamage()
    {
        if (!IsAttackPrepared) return;
        var damage = ConstructDamage(combo.Attacks[_currentAttackIndex]);
        if (_currentAttackIndex > 0)
        {
            Unit.CombatManager.TrySendDamage(damage);
            return;
        }

        // Moved on before the target is checked, so the first hit event is spent even if the
        // target has died. With three attacks, the events use the damage of attacks 0, 1, 1 and so
        // on.
        _currentAttackIndex = 1;
        // The step towards the target ends with the first hit, even if the unit has not come close
        // yet.
        _stepUp.Release();
        if (_target.IsAlive()) Unit.CombatManager.SendDamage(damage, [_target]);
    }

    private void TryStartExtraAttack()
    {
        if (!ShockWave.IsEnabled(Unit)) return;
        var damage = ConstructDamage(Data.BonusAttack);
        damage.Data.Mark(DamageAttributesUtility.DisableFacing);
        // The filter leaves out enemies who already have an active reaction.
        ShockWave.Send(
            Unit, damage, Data.BonusAttackRadius, Data.BonusEffectUnderFeet, enemy => !enemy.CombatManager.ReactionManager.HasActive);
    }

    private void AttackEnded()
    {
        // Both completion and interruption come here, so the lock never outlasts the strike.
        _target = null;
        Body.Transform.Object.GetInChildren<ILongAttack>(includeInactive: true)?.StopCheckHit();
    }
}
