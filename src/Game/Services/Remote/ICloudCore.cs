namespace Arena.Game.Services.Remote;

public enum DependencyStatus
{
    Available = 0,
    UnavailableDisabled = 1,
    UnavailableInvalid = 2,
    UnavailableMissing = 3,
    UnavailablePermission = 4,
    UnavailableUpdateRequired = 5,
    UnavailableUpdating = 6,
    UnavailableOther = 7,
}

/// <summary>The outside service that remote configuration and analytics stand on.</summary>
public interface ICloudCore
{
    LogLevel LogLevel { get; set; }

    Task<DependencyStatus> CheckAndFixDependencies();
}
