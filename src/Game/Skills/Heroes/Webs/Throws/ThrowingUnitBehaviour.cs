using Arena.Engine.Motion;
using Arena.Game.Foundation.Pools;

namespace Arena.Game.Skills.Heroes.Webs.Throws;

/// <summary>The enemy himself is thrown.</summary>
public sealed class ThrowingUnitBehaviour(IUnit invoker, WebThrowSkillModel data, SkillScope scope, IPoolsManager pools, IUnit throwingUnit)
    : AbstractThrowingObjectBehaviour(invoker, data, scope, pools)
{
    public const string ThrowTrailName = "throwTrail";

    /// <summary>Longer than any stage.</summary>
    private const float StunTime = 3;

    private ScopeHold _weightless;
    private ScopeHold _passingThrough;
    private bool _hasFallen;

    public override Transform ThrowingObject => throwingUnit.Body.Transform;

    protected override float RotateHeight => Data.RotateHeight;

    /// <summary>He lies in the air.</summary>
    protected override float Size => throwingUnit.Body.Height / 2;

    public override void OnUse()
    {
        // A stun does not end what he is doing: he would go on punching at the end of the rope.
        throwingUnit.CombatManager.ActiveSkills.InterruptAll();
        _weightless = Scope.SuspendGravity(throwingUnit);
        Stun(Data.EnemyStunnTrigger);
    }

    public override void SkillInterrupt(WebThrowStage stage)
    {
        if (stage == WebThrowStage.Pull || _hasFallen || !throwingUnit.IsAlive()) return;
        throwingUnit.CombatManager.ReactionManager.InterruptAll();
        // A knockdown takes its animation from the last hit, and does not start without one.
        throwingUnit.ReactUnlessDead(throwingUnit.Stats.LastHit is null ? new FallDownReactionData() : new KnockdownReactionData());
    }

    protected override void RotateObjectPreparations()
    {
        PrepareTrail(ThrowTrailName, throwingUnit.Animator.GetBone(Bone.Chest));
        _passingThrough = Scope.PassThroughUnits(throwingUnit);
        Stun(Data.EnemyRotateLoopTrigger);
    }

    protected override IEnumerator Throw()
    {
        Stun(Data.EnemyRotateToThrowTrigger);
        yield return WindUp();

        Stun(Data.EnemyFallTrigger);
        var flight = LetGo();
        // At an even speed: the default would leave him hanging over the landing point.
        Play(ThrowingObject.MoveX(LandObjectPosition.X, flight).Ease(Ease.Linear));
        Play(ThrowingObject.MoveZ(LandObjectPosition.Z, flight).Ease(Ease.Linear));
        _passingThrough.Release();
        yield return Wait.Seconds(flight);

        _weightless.Release();
        Detach();
        FallDamage();
        yield return null;
    }

    private void FallDamage()
    {
        _hasFallen = true;
        var damage = Stamp(Data.FallDamage);
        damage.Reactions.Reactions.Insert(0, new GroundHitReactionData());
        Invoker.CombatManager.SendDamage(damage, [throwingUnit]);
        Splash();

        // An enemy who shrugs the fall off would stay in the pose of his flight.
        if (!throwingUnit.IsAlive() || !throwingUnit.State.Attributes.Has(UnitAttributesUtility.Stunned)) return;
        throwingUnit.CombatManager.ReactionManager.InterruptAll();
        throwingUnit.Animator.InterruptToIdle();
    }

    private void Stun(AnimatorTriggerInfo animation) => throwingUnit.ReactUnlessDead(new StunnReactionData(StunTime, animation));
}
