namespace Arena.Game.Services.Ads;

/// <summary>The outside service that fills advertisements. Its events come on the main thread, in a later frame than the call.</summary>
public interface IAdMediation
{
    event Action? Initialized;

    bool IsInitialized { get; }

    /// <summary>What the attribution service calls this mediation.</summary>
    string RevenueSource { get; }

    IAdFormat Interstitial { get; }
    IAdFormat Rewarded { get; }

    void Initialize(string sdkKey, bool isVerboseLogging);
    void SetDataProcessingOptions(string[] options, int country, int state);
}

/// <summary>The ad units of one kind.</summary>
public interface IAdFormat
{
    event Action<AdInfo>? Loaded;
    event Action<AdError>? LoadFailed;
    event Action<AdError>? DisplayFailed;
    event Action<AdInfo>? Displayed;
    event Action<AdInfo>? Clicked;
    event Action<AdInfo>? Hidden;
    event Action<AdInfo>? RevenuePaid;

    /// <summary>Of rewarded advertisements only.</summary>
    event Action<AdInfo>? ReceivedReward;

    void Load(string adUnitId);
    bool IsReady(string adUnitId);
    void Show(string adUnitId);
}

public enum AdErrorCode
{
    NoFill,
    NoNetwork,
    DisplayFailed,
}

/// <summary>The revenue counts US dollars.</summary>
public sealed record AdInfo(string AdUnitId, string NetworkName, string Placement, double Revenue, AdWaterfall Waterfall);

public sealed record AdError(string AdUnitId, AdErrorCode Code, AdWaterfall Waterfall);

/// <summary>How long the networks were asked, and which of them filled the advertisement: -1 for none.</summary>
public sealed record AdWaterfall(long LatencyMillis, int LoadedIndex);
