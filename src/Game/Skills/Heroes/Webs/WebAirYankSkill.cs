/*
 * Holds an enemy airborne and stunned while the rope is shot, then starts his fall and plays the
 * hero's yank. The coroutine sets the order, but the rope itself is made by AnimatorEventsListener
 * when the clip raises its event. The flag _isEnemyCaught joins the two ways out: the normal path
 * and OnInterrupt both call StartEnemyFall, and whichever comes first uses the flag up.
 */
using Arena.Game.Units.Webs;

namespace Arena.Game.Skills.Heroes.Webs;

/// <summary>Catches an enemy in the air and tears him down. Once caught he falls, also when the skill is broken off.</summary>
public sealed class WebAirYankSkill(IUnit unit, WebAirYankSkillModel data, IConfigProviderService configProvider, IWebSpawner webSpawner)
    : AbstractWebSkill<WebAirYankSkillModel>(unit, data, configProvider)
{
    private bool _isEnemyCaught;

    protected override IUnit? ChooseEnemy() => FirstFoundTarget;

    protected override void Begin(IUnit enemy)
    {
        RegisterAnimatorEvents();
        Scope.Run(Victims.InterruptWhenGone(this, enemy));
        StartSkillSequence();
    }

    protected override void OnSkillComplete() => AttackEnded();

    protected override void OnInterrupt()
    {
        base.OnInterrupt();
        StartEnemyFall();
    }

    protected override IEnumerator SkillSequence()
    {
        var enemy = SelectedEnemy!;
        Unit.World.Logger.Debug($"Start attack {nameof(WebAirYankSkill)}");
        TurnToEnemy();
        Unit.World.Logger.Debug($"{enemy} Selected for airLaunched");
        // Set before the holds are taken, so that an interruption from here on still brings him
        // down.
        _isEnemyCaught = true;
        using (Scope.Hold(enemy, UnitAttributesUtility.InAir))
        using (Scope.Hold(enemy, UnitAttributesUtility.Stunned))
        {
            enemy.CombatManager.ReactionManager.InterruptAll();
            Scope.PassThroughUnits(enemy);
            Scope.SuspendGravity(enemy);
            yield return StartTrigger(Data.WebShootTrigger);
        }

        StartEnemyFall();
        // With a yank clip of 1 s and the default delay of 0.3 s, the rope goes after 0.7 s and
        // the skill ends at 1 s.
        yield return Wait.Seconds(Unit.Animator.SetTrigger(Data.YankTrigger) - Data.WebDespawnToFinalDelay);
        RemoveWebRope(detachSpawn: true, detachTarget: true);
        yield return Wait.Seconds(Data.WebDespawnToFinalDelay);
        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName != AnimatorEventsConfig.WEB_SPAWN) return;
        RemoveWebRope();
        Web = webSpawner.ShootAtChest(Unit, SelectedEnemy);
    }

    /// <summary>Once for each use. The enemy's own reactions play the fall, so it outlives the skill.</summary>
    private void StartEnemyFall()
    {
        if (!_isEnemyCaught) return;
        // Cleared before the reactions are sent, so a call that comes back here through
        // OnInterrupt finds nothing left to do.
        _isEnemyCaught = false;
        if (!SelectedEnemy.IsAlive()) return;
        SelectedEnemy.ReactUnlessDead(
            new TweenFallDownReactionData(Data.EnemyFallTrigger, SelectedEnemy.Animator.GetDuration(Data.EnemyFallTrigger)),
            new GroundHitReactionData(ConstructDamage(Data.FallDamage)));
    }
}
