/*
 * A service that must be started and tells a callback how that went.
 */
namespace Arena.Game.Services.Ads;

public interface IInitializedService
{
    bool IsInitialized { get; }

    void Initialize(Action<bool>? callback);
}
