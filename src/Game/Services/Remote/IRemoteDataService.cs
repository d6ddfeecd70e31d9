namespace Arena.Game.Services.Remote;

/// <summary>Fetches the remote configuration, once at every start.</summary>
public interface IRemoteDataService
{
    bool IsInitialized { get; }

    /// <summary>A load has ended, successfully or not.</summary>
    bool IsLoadingFinished { get; }

    /// <summary>Never throws. When it completes, the fetched values can be read.</summary>
    Task<DataLoadResult> LoadData();
}

/// <summary>The reason is null after a success.</summary>
public sealed record DataLoadResult(bool IsSuccess, string? FailureReason = null, TimeSpan Duration = default);
