using Arena.Engine.Behaviours;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units.Animation;

namespace Arena.Content.Enemies;

/// <summary>Plays a move to its end. Nothing comes of it.</summary>
internal sealed class PlayMove(TreeVariable<EnemyController> enemy, AnimatorTriggerInfo move) : TreeTask
{
    private double _end;

    protected override void OnStart()
    {
        enemy.Value.Unit.Movement.StopMove();
        _end = World.Clock.Time + enemy.Value.Unit.Animator.SetTrigger(move);
    }

    protected override TreeStatus OnUpdate() => World.Clock.Time >= _end ? TreeStatus.Success : TreeStatus.Running;

    /// <summary>A move may hold its last pose, in which he would walk on. Who can't walk does or suffers something else by now.</summary>
    protected override void OnEnd()
    {
        var unit = enemy.Value.Unit;
        if (unit.IsAlive() && unit.CanMove) unit.Animator.InterruptToIdle();
    }
}
