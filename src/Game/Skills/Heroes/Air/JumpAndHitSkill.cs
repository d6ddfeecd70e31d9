/*
 * Turns to a target, plays the preparation, leaps along a curve and plays the strike, each as a
 * state that the sequence waits for. The damage is sent by the animator's hit event, which reads
 * the target kept in a field from OnUse until completion or interruption.
 */
using Arena.Game.Skills.Search;
using Arena.Game.Skills.States;
using Arena.Game.Units.Movement;

namespace Arena.Game.Skills.Heroes.Air;

/// <summary>A leap that ends in front of a grounded target and strikes it.</summary>
public sealed class JumpAndHitSkill(IUnit unit, JumpAndHitSkillModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<JumpAndHitSkillModel>(unit, data, configProvider)
{
    private readonly IUnitFinder _unitFinder =
        new TargetFinder(unit, data.UsageRange, forwardOnly: false, onlyGrounded: true, isRangeSkill: true, null);

    private IUnit? _target;

    /// <summary>
    /// Searches on each call that passes the base check; OnUse searches again, as the target may
    /// have gone since.
    /// </summary>
    public override bool IsAvailable() => base.IsAvailable() && FindTarget() is not null;

    protected override void OnUse()
    {
        _target = FindTarget();
        if (_target is null)
        {
            Interrupt();
            return;
        }

        TryInitTarget(_target);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        // A local copy, because completion and interruption clear the field.
        var (target, jump) = (_target!, Data.Jump);
        yield return States.Enter<TurnToTarget, Transform?>(target.Body.Transform).Play();
        yield return States.Enter<PlayAnimation, AnimatorTriggerInfo>(jump.JumpPrepareTrigger).Play();
        // The provider is built after the turn, since its offset uses the hero's forward direction
        // at that moment. Radii of 0.5 and 0.6 end the leap 1.1 short of the target's centre.
        yield return States.Enter<CurveJumpState, JumpData, ITargetPositionProvider>(jump, BuildTargetPositionProvider(target)).Play();
        yield return States.Enter<PlayAnimation, AnimatorTriggerInfo>(jump.JumpDamageTrigger).Play();
        SkillComplete();
    }

    protected override void OnSkillComplete() => _target = null;

    protected override void OnInterrupt()
    {
        _target = null;
        Unit.Animator.InterruptToIdle();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && _target.IsAlive())
            Unit.CombatManager.SendDamage(ConstructDamage(Data.Jump.StrikeDamage), [_target]);
    }

    private IUnit? FindTarget() => FirstFoundTarget ?? _unitFinder.Find();

    private ITargetPositionProvider BuildTargetPositionProvider(IUnit target) =>
        new TargetPositionProvider(target.Body.Transform).SetOffset(-(Body.Radius + target.Body.Radius) * Body.Forward);
}
