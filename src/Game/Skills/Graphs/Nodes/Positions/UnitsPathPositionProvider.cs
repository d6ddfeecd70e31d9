/*
 * Builds a path through the same bone of each listed unit, in list order; every read makes a new
 * list.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

[NodeInfo("Utility/Path/Units")]
public sealed class UnitsPathPositionProvider : AbstractPathProviderTaskNode
{
    public UnitListSharedVariable Units = new();
    public BoneSharedVariable TargetBone = new();

    public override List<IPositionProvider> Path => [.. Units.Required.Select(unit => new UnitPositionProvider(unit, TargetBone.Value))];
}
