/*
 * Stuns the enemy and tweens his body to a point before the hero, while the hero plays his yank.
 * The pull has a scope of its own, _pull, so it can outlast the skill's: at the default scale of
 * 0.9 the skill completes after nine tenths of it. Arrive closes that scope at the goal, and
 * OnInterrupt closes it if the skill is broken off first.
 */
using Arena.Engine.Motion;
using Arena.Game.Skills.Motion;

namespace Arena.Game.Skills.Heroes.Webs;

/// <summary>Pulls an enemy in, to just before the hero. The pull goes on for a moment after the skill has succeeded.</summary>
public sealed class WebYankSkill(IUnit unit, WebYankSkillModel data, IConfigProviderService configProvider)
    : AbstractWebSkill<WebYankSkillModel>(unit, data, configProvider)
{
    /// <summary>
    /// Space left between the two bodies, on top of both radii.
    /// </summary>
    private const float Gap = 0.6f;

    private SkillScope? _pull;

    protected override void Begin(IUnit enemy)
    {
        // Only forgotten, not closed: the pull of the last use may still be under way.
        _pull = null;
        Scope.Run(Victims.InterruptWhenGone(this, enemy));
        StartSkillSequence();
    }

    protected override void OnSkillComplete() => SelectedEnemy = null;

    /// <summary>An enemy who is on his way stops there, stunned.</summary>
    protected override void OnInterrupt()
    {
        // Null before the pull starts and closed after arrival; neither case needs a stop or a
        // stun.
        if (_pull is { IsClosed: false })
        {
            _pull.Close();
            if (SelectedEnemy.IsAlive()) EnemyStun(SelectedEnemy);
        }
        SelectedEnemy = null;
    }

    protected override IEnumerator SkillSequence()
    {
        var enemy = SelectedEnemy!;
        using (Scope.SuspendRootMotion(enemy)) yield return StartTrigger(Data.YankBeginTrigger);

        var duration = Unit.Animator.SetTrigger(Data.YankTrigger);
        EnemyStun(enemy);
        // The enemy may have countered.
        if (Status != SkillStatus.Running) yield break;
        MoveEnemyToDestination(enemy, duration, GetEnemyDestinationPoint(enemy));
        yield return Wait.Seconds(duration * Data.YankAnimationTimeScale);

        RemoveWebRope(detachSpawn: true, detachTarget: true);
        SkillComplete();
    }

    private void EnemyStun(IUnit enemy)
    {
        var damage = ConstructDamage(Data.YankStun);
        damage.Data.Mark(DamageAttributesUtility.ComboFinished);
        Unit.CombatManager.SendDamage(damage, [enemy]);
    }

    private Vector3 GetEnemyDestinationPoint(IUnit enemy)
    {
        // Radii of 0.5 each give a distance of 1.6, before walls are taken into account.
        var point = Body.Position + UnitUtils.DirectionTo(Unit, enemy, Body.Radius + enemy.Body.Radius + Gap);
        return WallClearance.Confine(Unit.World, Body.Position, point, enemy.Body.Radius);
    }

    private void MoveEnemyToDestination(IUnit enemy, float duration, Vector3 finalPosition)
    {
        // Arrive closes this local, so it ends its own pull even if a later use has replaced
        // _pull.
        var pull = _pull = new(Unit.World);
        var body = enemy.Body.Transform;
        pull.Hold(enemy, UnitAttributesUtility.TakingDamage);
        pull.SuspendRootMotion(enemy);
        // Closing the scope kills the tweens, which is what stops an enemy midway.
        pull.OnClose(body.MoveX(finalPosition.X, duration).Ease(Data.YankCurve).Kill);
        pull.OnClose(body.MoveZ(finalPosition.Z, duration).Kill);
        pull.OnClose(body.MoveY(finalPosition.Y, duration).OnComplete(Arrive).Kill);

        void Arrive()
        {
            // Closed first, so no tween or hold is left when the body is put exactly on its goal.
            pull.Close();
            enemy.Body.MoveTo(finalPosition);
        }
    }
}
