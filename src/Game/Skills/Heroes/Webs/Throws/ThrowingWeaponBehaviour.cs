/*
 * Takes the weapon from the enemy's hand in Pull, lets the base class swing it, and flies it to
 * the nearest other enemy in range or to the landing point. WindUp, LetGo and Detach of the base
 * class must run in that order, because the flight starts from the anchor and borrows its lift.
 * The weapon's layer changes with the stages: SkillUsing when pulled, IgnoreRaycast when swung,
 * Default once let go. Drop marks it unequipped and restores Default, both after a full throw and
 * after an interruption.
 */
using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation.Objects;
using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Search;

namespace Arena.Game.Skills.Heroes.Webs.Throws;

/// <summary>The enemy's weapon is torn out of his hand and thrown.</summary>
public sealed class ThrowingWeaponBehaviour(
    IUnit invoker, WebThrowSkillModel data, SkillScope scope, IPoolsManager pools, IUnit throwingUnit, WeaponController weapon)
    : AbstractThrowingObjectBehaviour(invoker, data, scope, pools)
{
    public const string ThrowWeaponTrail = "throwTrailWeapon";

    private const float ThrowImpulse = 3, DropImpulse = 1, MostTorque = 10;

    /// <summary>The flight ends so far behind the middle of its target.</summary>
    private const float Overshoot = 0.3f;

    public override Transform ThrowingObject => weapon.Transform;

    protected override float RotateHeight => Data.RotateWeaponHeight;

    protected override float Size => 0.5f;

    public override void OnUse()
    {
        throwingUnit.CombatManager.ReactionManager.InterruptAll();
        // The hold is not kept, so it lasts until the scope closes.
        Scope.SuspendGravity(throwingUnit);
    }

    public override void SkillComplete() => Drop();

    public override void SkillInterrupt(WebThrowStage stage)
    {
        if (!weapon.IsAlive()) return;
        // The use may end before Pull has opened the hand; if it is open already, this does
        // nothing.
        ThrowWeapon();
        Drop();
        if (stage != WebThrowStage.Pull)
        {
            Push(DropImpulse);
            return;
        }
        AddRandomRotationToWeapon();
        // Only an end in the pull stage also interrupts a running WebDisableReaction.
        if (throwingUnit.IsAlive() && Cocoon() is { Status: SkillStatus.Running } cocoon) cocoon.Interrupt();

        IUnitReaction Cocoon() => throwingUnit.CombatManager.ReactionManager.GetReaction<WebDisableReaction>();
    }

    protected override void Pull()
    {
        ThrowWeapon();
        weapon.Rigidbody.IsKinematic = true;
        SetLayer(ArenaLayers.SkillUsing);
        if (throwingUnit.IsAlive())
            throwingUnit.ReactUnlessDead(
                new StunnReactionData(throwingUnit.Animator.GetDuration(Data.EnemyPullTrigger), Data.EnemyPullTrigger));
    }

    protected override void RotateObjectPreparations()
    {
        PrepareTrail(ThrowWeaponTrail, ThrowingObject);
        SetLayer(ArenaLayers.IgnoreRaycast);
    }

    protected override IEnumerator Throw()
    {
        // Chosen before the wind-up. A target found is followed by his chest bone while he moves;
        // without one the aim is the fixed landing point.
        var aim = AbstractWebThrowSkill.FindTargetToHit(Invoker, Data, ThrowingObject) is { } target
            ? new TargetPositionProvider(target.Animator.GetBone(Bone.Chest))
            : new TargetPositionProvider(LandObjectPosition);
        yield return WindUp();

        var flight = LetGo();
        SetLayer(ArenaLayers.Default);
        // A touch deals damage only from the release on, and the scope takes the handler off even
        // if the flight is cut short.
        weapon.CollisionInvoked += SelectedEnemyCollisionEnter;
        Scope.OnClose(() => weapon.CollisionInvoked -= SelectedEnemyCollisionEnter);
        using (Scope.Run(ControlThrowingObject(aim, flight))) yield return Wait.Seconds(flight);

        // Comes before Push: while the weapon hangs on it, the anchor goes on correcting its
        // position.
        Detach();
        Drop();
        Push(ThrowImpulse);
        AddRandomRotationToWeapon();
        Splash();
        yield return Wait.Seconds(0.1f * flight);
    }

    /// <summary>
    /// Follows the target, in an arc that the anchor's lift adds. The weapon of somebody near has been swung high over his head.
    /// </summary>
    private IEnumerator ControlThrowingObject(ITargetPositionProvider target, float duration)
    {
        var (start, anchor) = (ThrowingObject.Position, ThrowingObject.Parent!);
        var height = anchor.Position.Y;
        return Invoker.World.StartLerp(duration, share =>
        {
            // A hero at 0 and a target at 4 on one axis put the end at 4.3.
            var end = target.Position + (target.Position - Invoker.Body.Position).Flat().NormalizedOrZero() * Overshoot;
            // Only the lift since the release counts: an anchor that rose from 1.5 to 1.8 adds
            // 0.3.
            ThrowingObject.Position = Vector3.Lerp(start, end, share) + Vector3.UnitY * (anchor.Position.Y - height);
        });
    }

    private void SelectedEnemyCollisionEnter(SceneObject touched)
    {
        if (touched.Get<IUnit>() is { } unit && unit != Invoker) Invoker.CombatManager.SendDamage(Stamp(Data.FallSplashDamage), [unit]);
    }

    /// <summary>Out of the hand, if it is still there.</summary>
    private void ThrowWeapon()
    {
        if (throwingUnit.IsAlive() && throwingUnit.Weapons.CurrentWeapon == weapon)
            throwingUnit.Weapons.DropCurrentWeapon(destroy: false, Vector3.Zero);
    }

    private void Drop()
    {
        weapon.IsEquipped = false;
        SetLayer(ArenaLayers.Default);
    }

    private void Push(float impulse) =>
        weapon.Rigidbody.AddImpulse((ThrowingObject.Position - Invoker.Body.Position).NormalizedOrZero() * impulse);

    private void AddRandomRotationToWeapon()
    {
        var random = Invoker.World.Random;
        weapon.Rigidbody.AddTorque(new(random.GetRandom(MostTorque), random.GetRandom(MostTorque), random.GetRandom(MostTorque)));
    }

    private void SetLayer(string layer) => weapon.Object.Layer = Invoker.World.Layers[layer];
}
