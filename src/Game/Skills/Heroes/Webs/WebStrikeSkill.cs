/*
 * Stuns the enemy, plays the wind-up, flies the hero to him and then plays the hit clip. Stun and
 * suspended root motion cover wind-up and flight only, while Fly places the body frame by frame.
 * The damage comes from AnimatorEventsListener, when a clip raises the hit event and the enemy is
 * alive. Completion and interruption both clear SelectedEnemy through AttackEnded.
 */
using Arena.Game.Units.Movement;

namespace Arena.Game.Skills.Heroes.Webs;

/// <summary>A leap along the rope onto an enemy, who can't get away meanwhile.</summary>
public sealed class WebStrikeSkill(IUnit unit, WebStrikeSkillModel data, IConfigProviderService configProvider)
    : AbstractWebSkill<WebStrikeSkillModel>(unit, data, configProvider)
{
    private JumpData Jump => Data.Jump;

    protected override void Begin(IUnit enemy)
    {
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override void OnSkillComplete() => AttackEnded();

    protected override void OnInterrupt() => AttackEnded();

    protected override void AttackEnded() => SelectedEnemy = null;

    protected override IEnumerator SkillSequence()
    {
        var enemy = SelectedEnemy!;
        TurnToEnemy();
        using (Scope.SuspendRootMotion(Unit))
        using (Stun(enemy))
        {
            yield return StartTrigger(Jump.JumpPrepareTrigger);
            RemoveWebRope();
            var flightTime = Unit.Animator.SetTrigger(Jump.JumpTrigger);
            // If the enemy died during the wind-up there is no flight, but the hit clip still
            // plays where the hero stands.
            if (enemy.IsAlive()) yield return Fly(enemy, flightTime);
        }
        RemoveWebMeshDuringTime(WebMeshFadeTime);
        yield return Wait.Seconds(Unit.Animator.SetTrigger(Jump.JumpDamageTrigger) * Jump.DamageAnimationTimeScale);
        Body.MoveAnimatorToBody();
        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && SelectedEnemy.IsAlive())
            Unit.CombatManager.SendDamage(ConstructDamage(Jump.StrikeDamage), [SelectedEnemy]);
    }

    /// <summary>Not counted: the strike also ends a stun that the enemy had before.</summary>
    private ScopeHold Stun(IUnit enemy)
    {
        enemy.State.Attributes.TryApply(UnitAttributesUtility.Stunned);
        enemy.Movement.StopMove();
        return Scope.OnClose(() => enemy.State.Attributes.TryRemove(UnitAttributesUtility.Stunned));
    }

    private IEnumerator Fly(IUnit enemy, float flightTime)
    {
        using var inAir = Scope.Hold(Unit, UnitAttributesUtility.InAir);
        var begin = Body.Position;
        // Fixed at take-off: a JumpHeight of 2 and a curve value of 0.5 for this distance give a
        // peak of 1.
        var peak = Jump.JumpHeight * Jump.JumpMaxHeightFunction.At(Vector3.Distance(begin, enemy.Body.Position));
        // A flight time of zero skips the loop, so the division below is never by zero.
        for (var elapsed = 0f; elapsed < flightTime && enemy.IsAlive(); elapsed += Unit.World.Clock.DeltaTime)
        {
            var share = elapsed / flightTime;
            // The goal is worked out anew in each frame, so the leap follows an enemy who is
            // moved. Only X and Z are kept; the height counts from the take-off point.
            var place = Vector3.Lerp(begin, GetPlayerDestinationPoint(enemy), Math.Clamp(Jump.JumpAceleration.At(share), 0, 1));
            Body.ForceMoveTo(place with { Y = begin.Y + Math.Clamp(Jump.JumpCurve.At(share), 0, 1) * peak });
            yield return null;
        }
    }

    /// <summary>
    /// The place where the two bodies just touch, on the hero's side: with radii of 0.5 each, 1
    /// away from the enemy's position.
    /// </summary>
    private Vector3 GetPlayerDestinationPoint(IUnit enemy) =>
        enemy.Body.Position - (enemy.Body.Position - Body.Position).Flat().NormalizedOrZero() * (Body.Radius + enemy.Body.Radius);
}
