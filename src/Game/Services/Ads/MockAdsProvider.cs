/*
 * Plays each show through inside the call and raises load events at once, with isSuccessCase
 * fixing the outcome for the whole lifetime.
 */
namespace Arena.Game.Services.Ads;

/// <summary>Needs no service: every show is over at once.</summary>
public sealed class MockAdsProvider(bool isSuccessCase) : IAdsProvider
{
    private readonly ShowAdResult _showAdResult = isSuccessCase ? ShowAdResult.Success : ShowAdResult.NotReady;

    public event Action<bool, string>? RewardedLoadState;
    public event Action<bool, string>? InterstitialLoadState;

    public bool IsInitialized { get; private set; }

    public void Initialize(Action<bool>? callback)
    {
        callback?.Invoke(isSuccessCase);
        LoadInterstitial();
        LoadRewarded();
        // Set last, so the callback and the load events still see false; in the failure case it
        // stays false.
        IsInitialized = isSuccessCase;
    }

    public void LoadInterstitial() => InterstitialLoadState?.Invoke(true, "");
    public void LoadRewarded() => RewardedLoadState?.Invoke(true, "");

    /// <summary>
    /// Runs onShow and onClose in either case; only the returned result tells success from
    /// NotReady.
    /// </summary>
    public ShowAdResult ShowInterstitial(Action<string>? onShow, Action<string>? onClose, Action<string, string>? onFail)
    {
        onShow?.Invoke("");
        onClose?.Invoke("");
        return _showAdResult;
    }

    public ShowAdResult ShowRewarded(
        Action<string>? onShow, Action<string, bool>? onComplete, Action? onClosed, Action<string, string>? onFail)
    {
        onShow?.Invoke("");
        // The reward comes before the close and carries false in the failure case.
        onComplete?.Invoke("", isSuccessCase);
        onClosed?.Invoke();
        return _showAdResult;
    }

    public void SetAdsEnable(bool enable)
    {
    }

    public void ClearInterstitialCallbacks()
    {
    }
}
