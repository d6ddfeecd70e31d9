using Arena.Game.Services.Remote;

namespace Arena.Game.Services.Local;

/// <summary>Depends on nothing, so it is available at once.</summary>
public sealed class LocalCloudCore(LocalFaults faults) : ICloudCore
{
    public LogLevel LogLevel { get; set; }

    public Task<DependencyStatus> CheckAndFixDependencies() => Task.FromResult(faults.CloudStatus);
}
