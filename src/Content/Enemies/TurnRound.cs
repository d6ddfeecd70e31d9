using Arena.Engine.Behaviours;
using Arena.Game.Levels.Enemies;

namespace Arena.Content.Enemies;

/// <summary>Turns him on his spot, as somebody does who has time.</summary>
internal sealed class TurnRound(TreeVariable<EnemyController> enemy, Func<Vector3> way) : TreeTask
{
    private const float DegreesPerSecond = 600;

    private float _bearing;

    protected override void OnStart()
    {
        enemy.Value.Unit.Movement.StopMove();
        _bearing = Angles.BearingOf(enemy.Value.Unit.Body.Forward);
    }

    protected override TreeStatus OnUpdate()
    {
        var unit = enemy.Value.Unit;
        var (left, step) = (Angles.Difference(_bearing, Angles.BearingOf(way())), DegreesPerSecond * World.Clock.DeltaTime);
        _bearing += Math.Clamp(left, -step, step);
        unit.Movement.LookAtTarget(unit.Body.Position + Angles.DirectionOf(_bearing), ignoreState: false);
        return MathF.Abs(left) <= step || !unit.CanMove ? TreeStatus.Success : TreeStatus.Running;
    }
}
