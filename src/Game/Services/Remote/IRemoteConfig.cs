namespace Arena.Game.Services.Remote;

/// <summary>The remote values that were fetched and activated.</summary>
public interface IRemoteValues
{
    /// <summary>Empty when there is no such value.</summary>
    string GetText(string key);
}

/// <summary>The outside service that holds the remote values.</summary>
public interface IRemoteConfig : IRemoteValues
{
    string DisplayName { get; }
    FetchInfo Info { get; }

    Task Fetch(TimeSpan cacheExpiration);

    /// <summary>Makes the fetched values the ones that are read. False when there were none.</summary>
    Task<bool> Activate();
}

public enum LastFetchStatus
{
    Success,
    Failure,
    Pending,
}

public enum FetchFailureReason
{
    Invalid,
    Throttled,
    Error,
}

/// <summary>How the last fetch went, and when the last successful one was.</summary>
public sealed record FetchInfo(
    LastFetchStatus Status, FetchFailureReason FailureReason = default, DateTime FetchTime = default, DateTime ThrottledEndTime = default);
