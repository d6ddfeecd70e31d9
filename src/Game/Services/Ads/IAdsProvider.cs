namespace Arena.Game.Services.Ads;

/// <summary>The name of a refusal is also the reason that the caller's <c>onFail</c> is given.</summary>
public enum ShowAdResult
{
    Success = 0,
    NotInitialized = 1,
    NotReady = 2,
    Throttled = 3,
    Disabled = 4,
    NoInternet = 5,
}

/// <summary>Loads and shows advertisements. Callbacks are given the id of the ad unit, which is empty when a show is refused.</summary>
public interface IAdsProvider : IInitializedService
{
    /// <summary>Whether an ad unit is loaded now, and its id.</summary>
    event Action<bool, string>? RewardedLoadState;

    event Action<bool, string>? InterstitialLoadState;

    void SetAdsEnable(bool enable);
    void LoadInterstitial();
    ShowAdResult ShowInterstitial(Action<string>? onShow, Action<string>? onClose, Action<string, string>? onFail);
    void ClearInterstitialCallbacks();
    void LoadRewarded();

    /// <summary><paramref name="onComplete"/> comes only with a reward, and may come after <paramref name="onClosed"/>.</summary>
    ShowAdResult ShowRewarded(Action<string>? onShow, Action<string, bool>? onComplete, Action? onClosed, Action<string, string>? onFail);
}
