/*
 * Base for data nodes that hand other nodes a point or a direction.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

[NodeInfo(help: "Передает данные о позиции")]
public abstract class AbstractPositionProviderTaskNode : DataTaskNode, IPositionProvider
{
    public abstract Vector3 Position { get; }
}
