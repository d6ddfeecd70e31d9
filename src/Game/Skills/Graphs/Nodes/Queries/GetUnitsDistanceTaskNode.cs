/*
 * Measures the distance between two units on entry, either between their colliders or between
 * their root positions, and stores it.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Queries;

[NodeInfo("Unit/Utility/GetDistance", "Получение дистанции между юнитами")]
public sealed class GetUnitsDistanceTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    [Shared] public UnitSharedVariable Target = new();
    public BoolSharedVariable BetweenColliders = new();
    [Shared] public FloatSharedVariable Distance = new();

    /// <summary>
    /// Only the branch taken is evaluated: Required is read for root positions, while the collider
    /// way passes on units that may be null.
    /// </summary>
    protected override void OnEnter() => Distance.Value = BetweenColliders.Value
        ? UnitUtils.DistanceBetweenColliders(Unit.Value, Target.Value)
        : Vector3.Distance(Unit.Required.Body.Transform.Position, Target.Required.Body.Transform.Position);
}
