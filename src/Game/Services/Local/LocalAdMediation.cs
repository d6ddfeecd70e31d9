using Arena.Game.Services.Ads;

namespace Arena.Game.Services.Local;

/// <summary>Fills every advertisement with a card about the game itself, and earns nothing.</summary>
public sealed class LocalAdMediation(Overlays overlays, LocalFaults faults, World world) : IAdMediation
{
    public event Action? Initialized;

    public bool IsInitialized { get; private set; }
    public string RevenueSource => "local";
    public IAdFormat Interstitial { get; } = new LocalAdFormat(isRewarded: false, overlays, faults, world);
    public IAdFormat Rewarded { get; } = new LocalAdFormat(isRewarded: true, overlays, faults, world);

    public void Initialize(string sdkKey, bool isVerboseLogging) => world.InNextFrame(() =>
    {
        IsInitialized = true;
        Initialized?.Invoke();
    });

    /// <summary>No data is processed, so there is nothing to limit.</summary>
    public void SetDataProcessingOptions(string[] options, int country, int state)
    {
    }
}
