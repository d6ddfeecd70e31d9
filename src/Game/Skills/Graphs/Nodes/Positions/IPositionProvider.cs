namespace Arena.Game.Skills.Graphs.Nodes.Positions;

public interface IPositionProvider
{
    /// <summary>A point in the world or a direction, as of now.</summary>
    Vector3 Position { get; }
}

public interface IPathProvider
{
    List<IPositionProvider> Path { get; }
}

/// <summary>The names of the data ports that lead to providers.</summary>
public static class PositionPorts
{
    public const string StartPosition = "startPosition";
    public const string TargetPosition = "targetPosition";
    public const string FollowPosition = "followPosition";
    public const string Direction = "direction";
    public const string SourcePoint = "sourcePoint";
    public const string TargetPoint = "targetPoint";
    public const string VectorNode = "vectorNode";
    public const string Path = "path";
}
