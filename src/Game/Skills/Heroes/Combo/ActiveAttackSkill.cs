using Arena.Game.Combat.Targets;
using Arena.Game.Foundation.Input;

namespace Arena.Game.Skills.Heroes.Combo;

/// <summary>Attack after attack, for as long as the player presses. After a kill the combo jumps to its finishing attack.</summary>
public class ActiveAttackSkill(IUnit unit, AttackSkillModel data, ComboModel combo, IConfigProviderService configProvider)
    : AbstractActiveSkill<AttackSkillModel>(unit, data, configProvider)
{
    private const float LateHitTime = 0.15f;
    private const float CooldownAfterFinish = 0.6f;

    private ILongAttack? _longAttack;
    private DamageObject? _finalAttack;
    private ScopeHold _stepUp;
    private ScopeHold _finalizeAttackRoutine;
    private bool _isDamageSent;
    private bool _isFinishing;

    public override Vector2 UsageRange => SelectedCombo.OptimalUsageDistance;

    protected ComboModel SelectedCombo => combo;

    /// <summary>Of the attack that plays or is about to. It advances with each damage sent.</summary>
    protected int CurrentAttackIndex { get; private set; }

    protected bool ContinueAttack { get; set; }
    protected bool IsAttackPrepared => CurrentAttackIndex < SelectedCombo.Attacks.Count;

    private bool IsFinalized => _finalAttack is not null;

    /// <summary>Always returns false: the button may also stand for skills that follow the combo or interrupt it.</summary>
    public override bool TryContinue(ButtonState btnState)
    {
        if (btnState == UseTrigger && IsAttackPrepared) ContinueAttack = true;
        return false;
    }

    protected override void OnUse()
    {
        CurrentAttackIndex = 0;
        (_finalAttack, _isFinishing) = (null, false);
        TryInitTarget(null);
        _longAttack = Body.Transform.Object.GetInChildren<ILongAttack>(includeInactive: true);
        RegisterAnimatorEvents();
        StartAttack();
    }

    protected virtual void StartAttack()
    {
        if (IsAttackPrepared)
        {
            StartSkillSequence();
            return;
        }

        Unit.World.Logger.Error($"error while use attack index:{CurrentAttackIndex} attacks count:{SelectedCombo.Attacks.Count}");
        Interrupt();
    }

    /// <summary>At the start of each attack. The player has to press again for every one.</summary>
    protected virtual void TryAutoContinueAttack() => ContinueAttack = IsFinalized;

    protected override IEnumerator SkillSequence()
    {
        do
        {
            yield return PlayAttack();
        }
        while (!IsFinalized && IsAttackPrepared && ContinueAttack);

        if (_finalAttack is null)
        {
            SkillComplete();
            yield break;
        }

        _isFinishing = true;
        yield return BeginAttack(_finalAttack);
        yield return WaitFinalAttack();
    }

    protected override void RegisterAnimatorEvents()
    {
        base.RegisterAnimatorEvents();
        if (_longAttack is not { } longAttack) return;
        longAttack.DamageSending += CheckIsDamageSent;
        Scope.OnClose(() =>
        {
            longAttack.DamageSending -= CheckIsDamageSent;
            if (Unit.IsAlive()) longAttack.StopCheckHit();
        });
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        switch (eventName)
        {
            case AnimatorEventsConfig.CHECK_FOR_HIT when BuildDamage() is { } damage:
                CheckIsDamageSent(Unit.CombatManager.TrySendDamage(damage));
                break;
            case AnimatorEventsConfig.CHECK_FOR_HIT_START:
                _longAttack?.StartCheckHit(BuildDamage());
                break;
            case AnimatorEventsConfig.CHECK_FOR_HIT_END:
                _longAttack?.StopCheckHit();
                if (!_isDamageSent) Advance();
                break;
        }
    }

    /// <summary>A unit that was hit has no health left.</summary>
    protected override void FinalizeAttack()
    {
        var attacks = SelectedCombo.Attacks;
        if (CurrentAttackIndex >= attacks.Count - 1 || IsKnockDown(attacks[CurrentAttackIndex]))
        {
            StopRoutine();
            _finalizeAttackRoutine.Release();
            _finalizeAttackRoutine = Scope.Run(WaitFinalAttack());
            return;
        }

        var next = attacks.FindIndex(CurrentAttackIndex + 1, IsKnockDown);
        _finalAttack = next < 0 ? attacks[^1] : attacks[next];
    }

    private IEnumerator PlayAttack()
    {
        var index = CurrentAttackIndex;
        yield return BeginAttack(SelectedCombo.Attacks[index]);
        if (Data.ContinueFirstAttack && CurrentAttackIndex <= 1) ContinueAttack = true;
        else
            for (var end = Now + LateHitTime; !_isDamageSent && Now <= end;)
                yield return null;

        // An enemy would otherwise repeat a clip that never hits for ever.
        if (CurrentAttackIndex == index) Advance();
    }

    private IEnumerator BeginAttack(DamageObject attack)
    {
        _isDamageSent = false;
        TryAutoContinueAttack();
        if (Unit.Team == UnitType.Player) Aim(attack);
        return StartTrigger(attack.AttackTrigger);
    }

    private void Aim(DamageObject attack)
    {
        _stepUp.Release();
        if (!Data.AimsByStick || ChooseTarget() is not { } target)
        {
            using (AllowTurning()) UnitUtils.TryTurnToClosestEnemy(Unit, Data.UsageRange, isRange: false);
            return;
        }

        TryInitTarget(target);
        Unit.Movement.LookAtTarget(target.Body.Position, ignoreState: true);
        if (Data.StepUpSpeed > 0) _stepUp = Scope.Run(Approach.StepUp(Unit, target, attack.Collider, Data.StepUpSpeed));
    }

    /// <summary>
    /// The finishing attack goes to the unit just killed; any other to the search's best, near and where the stick points.
    /// </summary>
    private IUnit? ChooseTarget()
    {
        if (IsFinalized && UnitUtils.FindBeaten(Unit) is { } beaten) return beaten;
        return UnitSearcher.GetUnits() is [var best, ..] ? best : null;
    }

    private IEnumerator WaitFinalAttack()
    {
        yield return Wait.Seconds(Data.FinalAttackDuration);
        SkillComplete();
        Cooldown = CooldownAfterFinish;
    }

    /// <summary>
    /// Null when the clip hits more often than the combo has attacks. The clip that killed somebody may go on hitting, but the finishing
    /// attack waits for its own.
    /// </summary>
    private DamageObject? BuildDamage()
    {
        var attack = _isFinishing ? _finalAttack : IsAttackPrepared ? SelectedCombo.Attacks[CurrentAttackIndex] : null;
        if (attack is null || (attack == _finalAttack && !_isFinishing)) return null;
        var damage = ConstructDamage(attack);
        if (_isFinishing || CurrentAttackIndex == SelectedCombo.Attacks.Count - 1) damage.Data.Mark(DamageAttributesUtility.ComboFinished);
        return damage;
    }

    private void CheckIsDamageSent(IReadOnlyList<IUnit> hitUnits)
    {
        // The victim may have countered at once and interrupted the combo.
        if (Status != SkillStatus.Running) return;
        if (!IsFinalized) TryFinalizeAttack(hitUnits);
        _isDamageSent = true;
        Advance();
    }

    private void Advance()
    {
        _stepUp.Release();
        if (IsAttackPrepared) CurrentAttackIndex++;
    }

    private static bool IsKnockDown(DamageObject attack) => attack.HasAttributes(DamageAttributesUtility.KnockDown);
}
