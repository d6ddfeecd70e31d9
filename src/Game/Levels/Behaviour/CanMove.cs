using System.Numerics;
using Arena.Engine.Behaviours;
using Arena.Engine.Maths;
using Arena.Game.Foundation.Values;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units;

namespace Arena.Game.Levels.Behaviour;

public sealed class CanMove(TreeVariable<EnemyController> unit) : TreeTask
{
    protected override TreeStatus OnUpdate() => unit.Value.Unit.CanMove ? TreeStatus.Success : TreeStatus.Failure;
}
