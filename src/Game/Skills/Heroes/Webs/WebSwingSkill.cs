/*
 * Plays a swing clip while the unit passes through others and gravity is suspended, then starts
 * the landing. The sequence takes the holds and times the end; the clip's events switch
 * invulnerability, shoot and release the web, and open and close the hit check. The web hangs from
 * _webTarget, an object placed in the air for each shot. AttackEnded runs when the scope closes
 * and undoes what the events may have left on.
 */
using Arena.Game.Combat.Targets;
using Arena.Game.Units.Webs;

namespace Arena.Game.Skills.Heroes.Webs;

/// <summary>Swings on a web through whoever stands in the way.</summary>
public sealed class WebSwingSkill(IUnit unit, WebSwingSkillModel data, IWebSpawner webSpawner, IConfigProviderService configProvider)
    : AbstractActiveSkill<WebSwingSkillModel>(unit, data, configProvider)
{
    /// <summary>
    /// Null on a unit that has none, which then swings without a hit check.
    /// </summary>
    private readonly ILongAttack? _longAttack = unit.Body.Transform.Object.GetInChildren<ILongAttack>(includeInactive: true);
    private IWebRenderer? _web;
    private SceneObject? _webTarget;

    protected override void OnUse()
    {
        TryInitTarget(null);
        RegisterAnimatorEvents();
        Scope.ThrowAside(Unit, _longAttack);
        Scope.OnClose(AttackEnded);
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        Scope.PassThroughUnits(Unit);
        Scope.SuspendGravity(Unit);
        TryTurnToTarget();
        Scope.Hold(Unit, UnitAttributesUtility.InAir);
        Scope.Hold(Unit, UnitAttributesUtility.FlyingUp);
        // A clip of 2 s at the default scale of 0.8 starts the landing after 1.6 s.
        yield return Wait.Seconds(Unit.Animator.SetTrigger(Data.SwingTrigger) * Data.SkillDurationScale);

        Unit.CombatManager.StartReactions(new TweenedLandReactionData(Data.LandAnimation));
        // Does nothing if the clip's WEB_DESPAWN event has already released the web.
        ReleaseWeb();
        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        switch (eventName)
        {
            case AnimatorEventsConfig.START_JUMP:
                // Lasts until WEB_SPAWN, or until AttackEnded if the clip does not get that far.
                UnitUtils.MadeInvulnerable(Unit);
                break;
            case AnimatorEventsConfig.WEB_SPAWN:
                UnitUtils.MadeNonInvulnerable(Unit);
                ShootWeb();
                break;
            case AnimatorEventsConfig.CHECK_FOR_HIT_START:
                _longAttack?.StartCheckHit(ConstructDamage());
                break;
            case AnimatorEventsConfig.CHECK_FOR_HIT_END:
                _longAttack?.StopCheckHit();
                break;
            case AnimatorEventsConfig.WEB_DESPAWN:
                ReleaseWeb();
                break;
        }
    }

    private void TryTurnToTarget()
    {
        if (FirstFoundTarget is not { } target) return;
        TurnTo(target);
        TryInitTarget(target);
    }

    private DamageObject ConstructDamage()
    {
        var damage = ConstructDamage(Data.DamageObject);
        damage.Data.Mark(DamageAttributesUtility.ComboFinished);
        return damage;
    }

    private void ShootWeb()
    {
        ReleaseWeb();
        // The last target stays in place when its web is released, since only the web's start is
        // detached then. It is destroyed here, before the next one is made.
        _webTarget?.Destroy();
        _webTarget = new(Unit.World, "web target");
        var offset = Data.WebConstraintOffset;
        // With the default offset of (3, 8), a unit at the origin that faces level along +Z gets
        // its target at (0, 8, 3).
        _webTarget.Transform.Position = Body.Position + Body.Forward.Flat() * offset.X + Vector3.UnitY * offset.Y;
        _web = webSpawner.Shoot(Unit, _webTarget.Transform);
    }

    private void ReleaseWeb()
    {
        _web?.Despawn(detachStart: true, detachFinish: false);
        _web = null;
    }

    /// <summary>The invulnerability of the take-off is not the scope's: it is taken off here once more, whether or not it is on.</summary>
    private void AttackEnded()
    {
        // After a full swing ReleaseWeb has already emptied _web, so only a swing that was broken
        // off still has a web to destroy here.
        _web?.Destroy();
        _web = null;
        UnitUtils.MadeNonInvulnerable(Unit);
        if (Unit.IsAlive()) _longAttack?.StopCheckHit();
    }
}
