using Arena.Game.Combat.Targets;
using Arena.Game.Foundation.Input;
using Arena.Game.Units.Movement;

namespace Arena.Game.Skills.Heroes.Combo;

/// <summary>
/// Blow after blow, for as long as the player presses. When somebody falls, the combo's finishing blow follows at once and ends it.
/// </summary>
public class ActiveAttackSkill : AbstractActiveSkill<AttackSkillModel>
{
    private const float LateHitTime = 0.15f;
    private const float CooldownAfterFinish = 0.6f;
    private const int NoAttackLeft = int.MaxValue;

    private readonly ICoroutineContainer _steps;
    private readonly ICoroutineContainer _finalizeAttackRoutine;
    private ILongAttack? _longAttack;
    private DamageObject? _finalAttack;
    private double _landingTime;
    private bool _hasLanded;
    private bool _isPressed;

    public ActiveAttackSkill(IUnit unit, AttackSkillModel data, ComboModel combo, IConfigProviderService configProvider)
        : base(unit, data, configProvider)
    {
        Combo = combo;
        _steps = CreateRoutine();
        _finalizeAttackRoutine = CreateRoutine();
    }

    public override Vector2 UsageRange => Combo.OptimalUsageDistance;

    protected ComboModel Combo { get; }

    /// <summary>Of the blow that is under way. It counts on when the blow lands.</summary>
    protected int CurrentAttackIndex { get; private set; }

    protected bool IsAttackPrepared => CurrentAttackIndex < Combo.Attacks.Count;

    /// <summary>Each blow takes a press of its own, save for the second one where it comes by itself.</summary>
    protected virtual bool ContinuesByItself => Data.ContinueFirstAttack && CurrentAttackIndex <= 1;

    private bool ContinueAttack => IsAttackPrepared && (_isPressed || ContinuesByItself);

    /// <summary>The blow has landed long enough ago for the next one to follow.</summary>
    private bool CanFlowOn =>
        Data.FollowThrough > 0 && _hasLanded && Now >= _landingTime + Data.FollowThrough && (ContinueAttack || _finalAttack is not null);

    /// <summary>Never claims the press: the button may also stand for skills that follow the combo or break it off.</summary>
    public override bool TryContinue(ButtonState btnState)
    {
        _isPressed |= btnState == UseTrigger;
        return false;
    }

    protected override void OnUse()
    {
        CurrentAttackIndex = 0;
        _finalAttack = null;
        TryInitTarget(null);
        _longAttack = Body.Transform.Object.GetInChildren<ILongAttack>(includeInactive: true);
        RegisterAnimatorEvents();
        StartAttack();
    }

    protected override void OnSkillComplete() => AttackEnded();
    protected override void OnInterrupt() => AttackEnded();

    protected virtual void StartAttack()
    {
        if (IsAttackPrepared)
        {
            StartSkillSequence();
            return;
        }

        Unit.World.Logger.Error($"error while use attack index:{CurrentAttackIndex} attacks count:{Combo.Attacks.Count}");
        Interrupt();
    }

    protected override IEnumerator SkillSequence()
    {
        do
        {
            yield return PlayAttack(Combo.Attacks[CurrentAttackIndex]);
        }
        while (ContinueAttack);

        if (_finalAttack is not null)
        {
            yield return PlayAttack(_finalAttack);
            yield return WaitFinalAttack();
            yield break;
        }

        SkillComplete();

        // No blow was left for the last press: it asks for a new combo.
        if (_isPressed) Unit.CombatManager.SkillTaskManager.HandleEvent(Family, UseTrigger);
    }

    protected override void StopRoutine()
    {
        base.StopRoutine();
        _finalizeAttackRoutine.Stop();
        _steps.Stop();
    }

    protected virtual void Aim(DamageObject attack)
    {
        var meant = ChooseTarget();
        var target = meant ?? UnitUtils.TryTurnToClosestEnemy(Unit, Data.UsageRange, isRange: false);
        TryInitTarget(target);
        if (target is not null) Unit.Movement.LookAtTarget(target.Body.Transform, ignoreState: true);
        if (meant is not null && Data.StepUpSpeed > 0) _steps.Start(Approach.StepUp(Unit, meant, attack.Collider, Data.StepUpSpeed));
    }

    protected override void RegisterAnimatorEvents()
    {
        base.RegisterAnimatorEvents();
        if (_longAttack is not null) _longAttack.DamageSending += CheckHitUnits;
    }

    protected override void UnregisterAnimatorEvents()
    {
        base.UnregisterAnimatorEvents();
        if (_longAttack is not null) _longAttack.DamageSending -= CheckHitUnits;
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        switch (eventName)
        {
            case AnimatorEventsConfig.CHECK_FOR_HIT when BuildDamage() is { } damage:
                CheckHitUnits(Unit.CombatManager.TrySendDamage(damage));
                AttackLanded();
                break;
            case AnimatorEventsConfig.CHECK_FOR_HIT_START:
                _longAttack?.StartCheckHit(BuildDamage());
                break;
            case AnimatorEventsConfig.CHECK_FOR_HIT_END:
                _longAttack?.StopCheckHit();
                AttackLanded();
                break;
        }
    }

    /// <summary>Somebody has no health left.</summary>
    protected override void FinalizeAttack()
    {
        var attacks = Combo.Attacks;
        if (CurrentAttackIndex >= attacks.Count - 1 || IsKnockDown(attacks[CurrentAttackIndex]))
        {
            StopRoutine();
            _finalizeAttackRoutine.Start(WaitFinalAttack());
            return;
        }

        var next = attacks.FindIndex(CurrentAttackIndex + 1, IsKnockDown);
        _finalAttack = next < 0 ? attacks[^1] : attacks[next];
        CurrentAttackIndex = NoAttackLeft;
    }

    /// <summary>The clip, or only its beginning when the next blow is due. A hit may come a little after the clip.</summary>
    private IEnumerator PlayAttack(DamageObject attack)
    {
        _hasLanded = _isPressed = false;
        Aim(attack);
        var end = Now + Unit.Animator.SetTrigger(attack.AttackTrigger);
        while (Now < end && !CanFlowOn) yield return null;
        while (Now <= end + LateHitTime && !_hasLanded) yield return null;

        // Otherwise a clip that never hits would be played for ever.
        if (!_hasLanded) AttackLanded();
    }

    /// <summary>
    /// The finishing blow is for the beaten. Else the search puts him first whom the player means: near, and where the stick points.
    /// </summary>
    private IUnit? ChooseTarget()
    {
        if (_finalAttack is not null && UnitUtils.FindBeaten(Unit) is { } beaten) return beaten;
        return UnitSearcher.GetUnits() is [var best, ..] ? best : null;
    }

    private IEnumerator WaitFinalAttack()
    {
        yield return Wait.Seconds(Data.FinalAttackDuration);
        Cooldown = CooldownAfterFinish;
        SkillComplete();
    }

    /// <summary>Nothing when the clip hits more often than the combo has blows.</summary>
    private DamageObject? BuildDamage()
    {
        if (_finalAttack is null && !IsAttackPrepared) return null;
        var damage = ConstructDamage(_finalAttack ?? Combo.Attacks[CurrentAttackIndex]);
        if (_finalAttack is not null || CurrentAttackIndex == Combo.Attacks.Count - 1)
            damage.Data.Mark(DamageAttributesUtility.ComboFinished);
        return damage;
    }

    private void CheckHitUnits(IReadOnlyList<IUnit> hitUnits)
    {
        // Whoever was hit may have answered at once and broken the combo off.
        if (Status == SkillStatus.Running && _finalAttack is null) TryFinalizeAttack(hitUnits);
    }

    private void AttackLanded()
    {
        _hasLanded = true;
        _landingTime = Now;
        _steps.Stop();
        if (IsAttackPrepared) CurrentAttackIndex++;
    }

    private void AttackEnded()
    {
        StopRoutine();
        UnregisterAnimatorEvents();
        _longAttack?.StopCheckHit();
    }

    private static bool IsKnockDown(DamageObject attack) => attack.HasAttributes(DamageAttributesUtility.KnockDown);
}
