namespace Arena.Game.Services.Remote;

/// <summary>The cloud application that remote values and analytics belong to.</summary>
public interface ICloudAppService
{
    bool IsInitialized { get; }

    /// <summary>Completes normally also when the cloud can't be used.</summary>
    Task Initialize();
}
