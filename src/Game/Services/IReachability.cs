namespace Arena.Game.Services;

/// <summary>Whether the outside services can be reached. Local ones need no network, so this is not the adapter's state.</summary>
public interface IReachability
{
    bool IsReachable { get; }
}
