using Arena.Engine.Behaviours;
using Arena.Game.Foundation.Values;
using Arena.Game.Levels.Enemies;

namespace Arena.Content.Enemies;

/// <summary>A way to stroll along: more or less towards the middle of the arena, where no wall comes soon.</summary>
internal sealed class ChooseWay(TreeVariable<EnemyController> enemy, TreeVariable<Vector2> way) : TreeTask
{
    private const float Spread = 70;

    protected override TreeStatus OnUpdate()
    {
        var inwards = Rotations.Look(-enemy.Value.Unit.Body.Position.Flat());
        way.Value = (inwards * Rotations.Euler(0, World.Random.Range(-Spread, Spread), 0)).Forward().ToGround();
        return TreeStatus.Success;
    }
}
