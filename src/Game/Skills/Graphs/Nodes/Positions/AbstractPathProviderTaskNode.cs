/*
 * Base for data nodes that hand other nodes a path of position providers.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

[NodeInfo(help: "Передает данные о пути")]
public abstract class AbstractPathProviderTaskNode : DataTaskNode, IPathProvider
{
    public abstract List<IPositionProvider> Path { get; }
}
