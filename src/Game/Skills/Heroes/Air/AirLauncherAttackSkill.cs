/*
 * Runs an air combo on one enemy: catch, lift, a loop of attack clips, then the landing. The
 * sequence plays the clips while animator hit events send the damage, so clips and damages are
 * counted by separate indexes that only meet in the shared flags. A button press sets the flag
 * that lets the loop go round again; a dying enemy or the final hit leads it to its end. Holds
 * placed in the scope undo gravity, attributes and collisions, and the scope's closing also drops
 * an enemy that still hangs.
 */
using Arena.Game.Foundation.Input;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Game.Skills.Heroes.Air;

/// <summary>The juggle: follows a launched enemy into the air and keeps hitting it there for as long as the player presses.</summary>
public sealed class AirLauncherAttackSkill(IUnit unit, AirLauncherAttackSkillModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<AirLauncherAttackSkillModel>(unit, data, configProvider)
{
    private const float CatchTime = 1;

    /// <summary>
    /// Set only once OnUse has found a target; the routines and the hit listener rely on that.
    /// </summary>
    private IUnit _selectedEnemy = null!;
    private ScopeHold _boundsRoutine;
    /// <summary>
    /// Separate from the skill's own scope so that the final hit can let the enemy fall while the
    /// hero stays in the air.
    /// </summary>
    private SkillScope? _enemyHold;
    /// <summary>
    /// Index of the next damage to send, not of the clip that plays.
    /// </summary>
    private int _currentAttackIndex;
    private int _nextAnimationIndex;
    private bool _continueAttack;
    private bool _isFinalized;
    private bool _isFinalAttack;

    private int AttackCount => Data.AttackCombo.Attacks.Count;
    /// <summary>
    /// With the default indexes 0, 1, 2 and 4, a press is ignored while damage 3 is the next one.
    /// </summary>
    private bool CanContinueAttack => Data.AvailableForContinueAttackIndexes.Contains(_currentAttackIndex);
    private bool HasNextAttacks => !_isFinalized && _currentAttackIndex < AttackCount && HasNextAnimation;
    private bool HasNextAnimation => _nextAnimationIndex < Data.AttackAnimations.Length;
    private bool IsEnemyDying => _selectedEnemy.State.Attributes.Has(Dying);

    /// <summary>Returns whether another attack is pending.</summary>
    public override bool TryContinue(ButtonState btnState)
    {
        // The `or` belongs to the pattern, so both conditions after it apply to PRESS and RELEASE
        // alike. A refused press leaves an earlier accepted one pending.
        if (btnState is ButtonState.PRESS or ButtonState.RELEASE && CanContinueAttack && HasNextAttacks) _continueAttack = true;
        return _continueAttack;
    }

    /// <summary>Clears only the chain: status and cooldown stay.</summary>
    public override void Reset()
    {
        _currentAttackIndex = _nextAnimationIndex = 0;
        _continueAttack = _isFinalized = _isFinalAttack = false;
    }

    protected override void OnUse()
    {
        Reset();
        if (FoundTargets is not [var enemy, ..])
        {
            Interrupt();
            return;
        }

        // Has to precede the event registration, because the listener reads this field.
        _selectedEnemy = enemy;
        TryInitTarget(enemy);
        Scope.SuspendGravity(Unit);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        CatchEnemy();
        Scope.PassThroughUnits(Unit);
        using (Scope.Hold(Unit, PreparingToJump)) yield return StartTrigger(Data.JumpPrepareAnimation);

        // Not in a using block, unlike its neighbours: the hero counts as in the air until the
        // scope closes.
        Scope.Hold(Unit, InAir);
        using (Scope.Hold(Unit, Invulnerable))
        using (Scope.Hold(Unit, FlyingUp))
        using (Scope.Run(MovePlayerUp(Unit.Animator.GetDuration(Data.JumpAnimation))))
            yield return StartTrigger(Data.JumpAnimation);

        _boundsRoutine = Scope.Run(BoundsControllerRoutine());
        yield return Wait.EndOfFrame;
        Body.MoveAnimatorToBody();
        // The first attack needs no press. Once finalized, the loop goes round without one, until
        // the finishing clip has played.
        do
        {
            yield return StartNextAttack();
        }
        while ((_continueAttack || _isFinalized) && !_isFinalAttack);

        _boundsRoutine.Release();
        // Three clips played give landing 2, or landing 1 if there are only two. Both arrays need
        // at least one entry, or the index would be -1.
        yield return LandAnimation(Data.LandAnimations[Math.Min(_nextAnimationIndex, Data.LandAnimations.Length) - 1]);
        SkillComplete();
    }

    protected override void OnInterrupt() => Unit.Animator.InterruptToIdle();

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && _selectedEnemy.IsAlive()) SendDamage();
    }

    /// <summary>The enemy is dying: the next attack is the finishing one, and the last.</summary>
    protected override void FinalizeAttack()
    {
        // Takes two calls. With five damages and four clips, the first call moves the indexes to 4
        // and 3; the second, after the finishing clip, ends the loop. With no later damage or clip
        // left, the first call changes nothing.
        if (_isFinalized)
        {
            _isFinalAttack = true;
        }
        else if (_currentAttackIndex < AttackCount - 1 && HasNextAnimation)
        {
            _isFinalized = true;
            _currentAttackIndex = AttackCount - 1;
            _nextAnimationIndex = Data.AttackAnimations.Length - 1;
        }
    }

    private void CatchEnemy()
    {
        // The reaction switches gravity off for good; whoever still hangs there in the end is dropped.
        Scope.OnClose(InterruptEnemyAnimation);
        _selectedEnemy.CombatManager.ReactionManager.TryStart(
        [
            new SetGravityReactionData { Gravity = false, TemporaryAttributes = [InAir] },
            new WaitForSecondsReactionData { Duration = CatchTime, TemporaryAttributes = [InAir] },
        ]);

        // The launch may still be running, and switches gravity on when it ends.
        _enemyHold = Scope.CreateChild();
        _enemyHold.SuspendGravity(_selectedEnemy);
        _enemyHold.PassThroughUnits(_selectedEnemy);
    }

    private IEnumerator MovePlayerUp(float duration)
    {
        yield return null;
        var start = Body.Position;
        var (time, progress) = (0f, 0f);
        while (progress < 1)
        {
            time += Unit.World.Clock.DeltaTime;
            // With a linear curve and a duration of 0.5, progress is 0.5 after 0.25 seconds. A
            // duration of zero goes straight to the curve's end.
            progress = Data.JumpCurve.At(duration > 0 ? MathF.Min(time / duration, 1) : 1);
            yield return null;
            // The enemy may have gone during the frame just waited, and its body is read next.
            if (!_selectedEnemy.IsAlive()) yield break;
            Body.ForceMoveTo(Vector3.Lerp(start, FinishPlayerJumpPosition(), Math.Clamp(progress, 0, 1)));
            CorrectEnemyPosition();
        }
    }

    private IEnumerator BoundsControllerRoutine()
    {
        while (_selectedEnemy.IsAlive())
        {
            CorrectEnemyPosition();
            yield return null;
        }
    }

    private IEnumerator StartNextAttack()
    {
        _continueAttack = false;
        // The index moves on before the clip plays, so a press during it is checked against the
        // following clip.
        if (HasNextAnimation) yield return StartTrigger(Data.AttackAnimations[_nextAnimationIndex++]);
        if (IsEnemyDying || _isFinalized) FinalizeAttack();
    }

    private IEnumerator LandAnimation(AnimatorTriggerInfo trigger)
    {
        var reactions = Unit.CombatManager.ReactionManager;
        reactions.TryStart([new TweenedLandReactionData(trigger)]);
        var landing = reactions.GetReaction<TweenedLandReaction>();
        while (landing.Status == SkillStatus.Running) yield return null;
    }

    private void SendDamage()
    {
        var index = _currentAttackIndex;
        // A clip may raise more hit events than the combo has damages; the surplus is ignored.
        if (index >= AttackCount) return;
        var damage = ConstructDamage(Data.AttackCombo.Attacks[index]);
        var isLast = index == AttackCount - 1;
        if (isLast) damage.Data.Mark(DamageAttributesUtility.ComboFinished);

        // An early exit needs a dying enemy, no pending press and an entry for this very index.
        // The last damage always exits, so HitsForExit must not be empty.
        var exit = !_continueAttack && IsEnemyDying ? Array.Find(Data.HitsForExit, hit => hit.AttackIndex == index) : null;
        if (isLast) exit ??= Data.HitsForExit[^1];
        // Advances before sending, so anything the hit triggers at once already sees the next
        // index.
        _currentAttackIndex++;
        if (exit is null) Unit.CombatManager.SendDamage(damage, [_selectedEnemy]);
        else SendFinalDamage(damage, exit);
    }

    private void SendFinalDamage(DamageObject damage, ContinueAirLauncherHit exit)
    {
        _isFinalAttack = true;
        // Both have to end before the damage goes out, or the enemy would still be pulled to the
        // hero and kept from falling.
        _boundsRoutine.Release();
        _enemyHold?.Close();

        var fall = new AnimatorTriggerInfo(AnimatorUtility.HitTrigger, exit.HitIndex);
        // The cast drops the fraction: a Focus of 10 with a bonus of 0.25 gives 12.5, stored as
        // 12.
        damage.Data.Focus = (int)((1 + Unit.Stats.GetStat(StatsUtility.ATTACK_POWER_COMBO_BONUS_SCALER)) * damage.Data.Focus);
        damage.Effects = damage.Effects with { HitAnimationIndex = exit.HitIndex, KnockDownAnimationIndex = exit.KnockDownIndex };
        damage.Reactions = new(
            new SetGravityReactionData { Gravity = true },
            new TweenFallDownReactionData(fall, Unit.Animator.GetDuration(fall)),
            new GroundHitReactionData());
        Unit.CombatManager.SendDamage(damage, [_selectedEnemy]);
    }

    /// <summary>Drops the enemy, unless the final hit has knocked it down already.</summary>
    private void InterruptEnemyAnimation()
    {
        var enemy = _selectedEnemy;
        if (!enemy.IsAlive()) return;
        var reactions = enemy.CombatManager.ReactionManager;
        var isDown = enemy.State.Attributes.HasAny(Dead, FlyingDown, Laying, StandingUp) || (_isFinalAttack && Floor.Carries(enemy));
        // Gravity comes back even for an enemy that is already down; only the fall reactions are
        // skipped.
        enemy.Body.Gravity = true;
        if (isDown) return;
        reactions.InterruptAll();
        enemy.CombatManager.StartReactions(new SetGravityReactionData { Gravity = true }, new FallDownReactionData());
    }

    private float GetEnemyAndPlayerDistance() => MathF.Max(Data.DistanceBetweenUnits, Body.Radius + _selectedEnemy.Body.Radius);

    private Vector3 FinishPlayerJumpPosition()
    {
        var enemy = _selectedEnemy.Body.Position;
        // A point on the hero's side of the enemy, at the enemy's height. It is worked out anew
        // each frame because the enemy may still be moving.
        return enemy + (Body.Position - enemy).Flat().NormalizedOrZero() * GetEnemyAndPlayerDistance();
    }

    private void CorrectEnemyPosition()
    {
        var inFront = Body.Position + Body.Forward.NormalizedOrZero() * GetEnemyAndPlayerDistance();
        // Keeps the enemy's own height, so the correction is only horizontal.
        _selectedEnemy.Body.MoveTo(inFront with { Y = _selectedEnemy.Body.Position.Y });
    }
}
