namespace Arena.Game.Services;

/// <summary>Whether the outside services can be reached. That is theirs to say: local ones need no network.</summary>
public interface IReachability
{
    bool IsReachable { get; }
}
