using Arena.Engine.Behaviours;
using Arena.Game.Levels.Enemies;

namespace Arena.Content.Enemies;

/// <summary>A running step towards the hero. Fails as soon as he is within reach of an attack.</summary>
internal sealed class ComeNear(TreeVariable<EnemyController> enemy) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        var (self, hero) = (enemy.Value, enemy.Value.UnitTarget);
        if (hero is null || UnitUtils.DistanceBetweenCenters(self.Unit, hero) <= EnemyAI.AggroRange) return TreeStatus.Failure;
        self.EnemyMovement.MoveToPosition(hero.Body.Position, isRun: true);
        return TreeStatus.Success;
    }
}
