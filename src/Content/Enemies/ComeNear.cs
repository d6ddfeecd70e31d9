using Arena.Engine.Behaviours;
using Arena.Game.Levels.Enemies;

namespace Arena.Content.Enemies;

/// <summary>
/// A running step towards the hero, round to the side on which the enemy is already: straight ahead the hero would hide him. Fails once he
/// is near.
/// </summary>
internal sealed class ComeNear(TreeVariable<EnemyController> enemy) : TreeTask
{
    private const float Near = EnemyAI.AggroRange + 1, Aside = 5;

    protected override TreeStatus OnUpdate()
    {
        var (self, hero) = (enemy.Value, enemy.Value.UnitTarget);
        if (hero is null || UnitUtils.DistanceBetweenCenters(self.Unit, hero) <= Near) return TreeStatus.Failure;
        var (place, right) = (hero.Body.Position, hero.Body.Transform.Right);
        var side = Vector3.Dot(self.Unit.Body.Position - place, right) < 0 ? -Aside : Aside;
        self.EnemyMovement.MoveToPosition(place + right * side, isRun: true);
        return TreeStatus.Success;
    }
}
