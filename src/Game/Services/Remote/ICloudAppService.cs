namespace Arena.Game.Services.Remote;

/// <summary>The cloud application that remote values and analytics belong to.</summary>
public interface ICloudAppService
{
    bool IsInitialized { get; }

    /// <summary>Ends without an error also when the cloud can't be used.</summary>
    Task Initialize();
}

/// <summary>What was fetched from the cloud and activated.</summary>
public interface IRemoteValues
{
    /// <summary>Empty when there is no such value.</summary>
    string GetText(string key);
}
