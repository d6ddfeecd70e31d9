using Arena.Engine.Behaviours;
using Arena.Game.Levels.Enemies;

namespace Arena.Content.Enemies;

/// <summary>The tree goes on running in a corpse and during hit reactions, whose clips a cheer must not replace.</summary>
internal sealed class IsFreeToCheer(TreeVariable<EnemyController> enemy) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        var unit = enemy.Value.Unit;
        var isBusy = unit.CombatManager.ReactionManager.HasActive || unit.CombatManager.ActiveSkills.HasActive;
        return enemy.Value.EnableAI && !unit.IsDyingOrDead() && !isBusy ? TreeStatus.Success : TreeStatus.Failure;
    }
}
