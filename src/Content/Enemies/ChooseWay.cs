using Arena.Engine.Behaviours;
using Arena.Game.Foundation.Values;
using Arena.Game.Levels.Enemies;

namespace Arena.Content.Enemies;

/// <summary>A way to stroll along, round the target, so that the player sees both.</summary>
internal sealed class ChooseWay(TreeVariable<EnemyController> enemy, TreeVariable<IUnit> target, TreeVariable<Vector2> way) : TreeTask
{
    private const float Distance = 2.6f;
    private const float Spread = 70;

    protected override TreeStatus OnUpdate()
    {
        var (place, centre) = (enemy.Value.Unit.Body.Position, target.Value.Body.Position);
        var bearing = Rotations.Look((place - centre).Flat()) * Rotations.Euler(0, World.Random.Range(-Spread, Spread), 0);
        way.Value = (centre + bearing.Forward() * Distance - place).ToGround();
        return TreeStatus.Success;
    }
}
