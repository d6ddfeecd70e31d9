/*
 * Leads one throw through Pull, Rotate and Throw, and leaves the object's side of each to a
 * behaviour built in Begin for the enemy or for his weapon. Begin wires the behaviour's events and
 * its end before OnUse touches the enemy, then starts the sequence. When the scope closes,
 * _hasLanded decides whether the behaviour hears of a completion or of an interruption in
 * ThrowStage.
 */
using Arena.Game.Foundation.Pools;

namespace Arena.Game.Skills.Heroes.Webs.Throws;

/// <summary>The hero's side of a throw: he pulls an enemy or his weapon in, swings it round on the rope and lets go.</summary>
public sealed class WebThrowSkill(IUnit unit, WebThrowSkillModel data, IConfigProviderService configProvider, IPoolsManager pools)
    : AbstractWebThrowSkill(unit, data, configProvider)
{
    public const string RotateEndAction = "rotateEnded";

    private IThrowingObjectBehaviour _behaviour = null!;
    private bool _hasLanded;

    private bool IsWeaponThrow => Data.ThrowTargetType == WebThrowSkillModel.ThrowTarget.Weapon;

    /// <summary>
    /// The base test goes first because it may choose the SelectedEnemy whose weapon HasWeapon
    /// looks at.
    /// </summary>
    public override bool IsAvailable() => base.IsAvailable() && (!IsWeaponThrow || HasWeapon());

    protected override void Begin(IUnit enemy)
    {
        // Asked again, since a use can start with an enemy whom IsAvailable has not tested, and
        // the weapon is needed below.
        if (IsWeaponThrow && !HasWeapon())
        {
            Interrupt();
            return;
        }
        _hasLanded = false;
        _behaviour = ConstructBehaviour(enemy);
        _behaviour.OnThrowAction += HandleBehaviourAction;
        _behaviour.RemoveWebAction += RemoveWebRope;
        // In the scope, so that the object also comes off its anchor when the hero is destroyed.
        Scope.OnClose(EndBehaviour);
        Scope.Run(Victims.InterruptWhenGone(this, _behaviour.ThrowingObject));
        _behaviour.OnUse();
        StartSkillSequence();
    }

    protected override void OnSkillComplete() => SelectedEnemy = null;

    /// <summary>The spin is a loop.</summary>
    protected override void OnInterrupt()
    {
        Unit.Animator.InterruptToIdle();
        SelectedEnemy = null;
    }

    protected override IEnumerator SkillSequence()
    {
        Scope.SuspendGravity(Unit);
        TurnToTarget();
        yield return StartTrigger(Data.PullTrigger);
        yield return Play(WebThrowStage.Pull);
        using (Scope.SuspendRootMotion(Unit)) yield return Play(WebThrowStage.Rotate);
        yield return Play(WebThrowStage.Throw);
        // Set before SkillComplete, so that EndBehaviour takes the completion when the scope
        // closes.
        _hasLanded = true;
        TurnToTarget();
        SkillComplete();
    }

    /// <summary>
    /// The stage is stored before the behaviour gets it, so an interruption reports the stage under
    /// way.
    /// </summary>
    private IEnumerator Play(WebThrowStage stage) => _behaviour.StageBehaviour(ThrowStage = stage);

    private IThrowingObjectBehaviour ConstructBehaviour(IUnit target)
    {
        if (!IsWeaponThrow) return new ThrowingUnitBehaviour(Unit, Data, Scope, pools, target);
        var weapon = target.Weapons.CurrentWeapon!;
        // The rope is to end at the weapon, not at the enemy's body.
        Web?.SetTargetConstraint(weapon.Transform);
        return new ThrowingWeaponBehaviour(Unit, Data, Scope, pools, target, weapon);
    }

    private void EndBehaviour()
    {
        if (_hasLanded) _behaviour.SkillComplete();
        else _behaviour.SkillInterrupt(ThrowStage);
    }

    private void HandleBehaviourAction(string action)
    {
        if (action == RotateEndAction) RemoveWebRope(detachSpawn: true, detachTarget: true);
    }

    private void TurnToTarget() => Unit.Movement.LookAtTarget(_behaviour.ThrowingObject.Position, ignoreState: true);

    private bool HasWeapon() => SelectedEnemy?.CanLoseWeapon() == true;
}
