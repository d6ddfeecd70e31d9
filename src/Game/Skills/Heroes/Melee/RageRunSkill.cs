using Arena.Engine.Motion;
using Arena.Game.Combat.Targets;
using Arena.Game.Foundation.Objects;

namespace Arena.Game.Skills.Heroes.Melee;

/// <summary>A charge at a target, with a hit box around the body. It ends past the target or at a wall.</summary>
public sealed class RageRunSkill(IUnit unit, RageRunSkillModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<RageRunSkillModel>(unit, data, configProvider)
{
    private const float AimTime = 0.1f;
    private const float PinTime = 4;

    // A run that covers less than this distance in this time is stuck, as in front of a boss who does not budge.
    private const float StuckDistance = 0.3f, StuckTime = 0.25f;

    /// <summary>Up to this gap a hero turns after his target. An enemy charges straight on, so that the player can step aside.</summary>
    private const float NearestTurn = 1;

    private readonly ILongAttack? _longAttack = unit.Body.Transform.Object.GetInChildren<ILongAttack>(includeInactive: true);
    private IUnit? _unitTarget;
    private bool _isWallHit;

    private bool IsNeedRun => _unitTarget.IsAlive() && !_isWallHit && UnitUtils.IsFacingToTarget(Unit, _unitTarget.Body.Transform);

    protected override void OnUse()
    {
        _isWallHit = false;
        _unitTarget = UnitSearcher.GetUnits() is [var first, ..] ? first : null;
        if (_unitTarget is null)
        {
            SkillComplete();
            return;
        }

        TryInitTarget(_unitTarget);
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        TurnTo(_unitTarget);
        yield return Wait.Seconds(AimTime);
        yield return StartTrigger(Data.BeginAnimation);
        RegisterAnimatorEvents();
        Scope.ThrowAside(Unit, _longAttack);
        _longAttack?.StartCheckHit(ConstructDamage());
        using (Scope.OnClose(StopCheckHit))
        {
            Unit.Animator.SetTrigger(Data.RunAnimation);
            yield return RunRoutine(_unitTarget!);
        }

        yield return Wait.Seconds(Data.RunAfterHitDuration);
        yield return StartTrigger(Data.TurnAnimation);
        SkillComplete();
    }

    /// <summary>The run is a loop that would carry the hero on.</summary>
    protected override void OnInterrupt() => Unit.Animator.InterruptToIdle();

    protected override void RegisterAnimatorEvents()
    {
        base.RegisterAnimatorEvents();
        Body.TriggerInvoked += Touch;
        Body.CollisionEnterInvoked += Touch;
        Scope.OnClose(() =>
        {
            Body.TriggerInvoked -= Touch;
            Body.CollisionEnterInvoked -= Touch;
        });
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT) Unit.CombatManager.TrySendDamage(ConstructDamage());
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT_END) StopCheckHit();
    }

    private IEnumerator RunRoutine(IUnit target)
    {
        var (start, passed, passedAt, hasMissed) = (Now, Body.Position, Now, false);
        while (IsNeedRun && Now - start < Data.MaxRunDuration && Now - passedAt < StuckTime)
        {
            yield return null;
            if (target.IsAlive()) Steer(target.Body.Position.Z);
            if (Unit.Team == UnitType.Player && UnitUtils.DistanceBetweenColliders(Unit, target) > NearestTurn) TurnTo(target);
            if (Vector3.Distance(passed, Body.Position) > StuckDistance) (passed, passedAt) = (Body.Position, Now);
            if (hasMissed || !IsMissing(target)) continue;
            hasMissed = true;
            Unit.CombatManager.TellMissed(Data.LongAttack, Body.Position);
        }
    }

    /// <summary>The hit box has come as far as the target, who is beside it.</summary>
    private bool IsMissing(IUnit target)
    {
        if (!target.IsAlive()) return false;
        var (box, scale, radius) = (Data.LongAttack.Collider, Body.Transform.LocalScale.X, target.Body.Radius);
        return UnitUtils.GetForwardDistance(Unit, target) - radius < (box.ForwardOffset + box.Size / 2) * scale
            && UnitUtils.GetSideDistance(Unit, target) - radius > box.Size / 2 * scale;
    }

    private void Steer(float z)
    {
        var step = Data.AxisZSpeed * Unit.World.Clock.DeltaTime;
        if (step > 0) Body.Transform.Position += Vector3.UnitZ * Math.Clamp(z - Body.Position.Z, -step, step);
    }

    private void Touch(SceneObject other)
    {
        if (other.Layer != Unit.World.Layers[ArenaLayers.Stage]) return;

        // The middle of a long wall may lie far aside of where it was run into.
        var place = other.Get<Collider>()?.NearestPoint(Body.Position) ?? other.Transform.Position;
        if (UnitUtils.IsFacingTo(Unit, place)) HitWall();
    }

    private void HitWall()
    {
        if (_isWallHit) return;
        _isWallHit = true;
        var fixPosition = Body.Transform.MoveX(Body.Position.X, PinTime);
        Scope.OnClose(() => fixPosition.Kill());
    }

    private DamageObject ConstructDamage()
    {
        var damage = ConstructDamage(Data.LongAttack);
        damage.Data.Mark(DamageAttributesUtility.ComboFinished);
        return damage;
    }

    private void StopCheckHit()
    {
        if (Unit.IsAlive()) _longAttack?.StopCheckHit();
    }
}
