/*
 * Reports itself initialized and finished from the start, so code waiting on either flag need not
 * call LoadData first.
 */
namespace Arena.Game.Services.Remote;

/// <summary>Loads nothing, and succeeds at once.</summary>
public sealed class MockRemoteDataService : IRemoteDataService
{
    public bool IsInitialized => true;
    public bool IsLoadingFinished => true;

    public Task<DataLoadResult> LoadData() => Task.FromResult(new DataLoadResult(IsSuccess: true));
}
