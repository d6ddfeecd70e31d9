using System.Numerics;
using Arena.Engine.Behaviours;
using Arena.Game.Levels.Enemies;
using Arena.Game.Skills;

namespace Arena.Game.Levels.Behaviour;

public sealed class CanRunSkills(TreeVariable<EnemyController> unit) : TreeTask
{
    protected override TreeStatus OnUpdate() => unit.Value.Unit.CanUseSkill ? TreeStatus.Success : TreeStatus.Failure;
}
