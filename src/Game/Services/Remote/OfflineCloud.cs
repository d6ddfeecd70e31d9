namespace Arena.Game.Services.Remote;

/// <summary>No cloud: the game goes by what it brings along.</summary>
public sealed class OfflineCloud : ICloudAppService, IRemoteValues
{
    public bool IsInitialized => true;
    public Task Initialize() => Task.CompletedTask;

    /// <summary>A change that changes nothing.</summary>
    public string GetText(string key) => "{}";
}
