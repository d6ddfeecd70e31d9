using Arena.Game.Services.Ads;

namespace Arena.Content.Tests.Flow;

/// <summary>Advertisements for a player without a subscription. Interstitials stay open until a test closes them.</summary>
internal sealed class ScriptedAds : IAdsService
{
    public event Action<bool, string>? RewardedLoadState { add { } remove { } }
    public event Action<bool, string>? InterstitialLoadState { add { } remove { } }

    public bool IsInitialized => true;
    public bool IsInterstitialDisabled => false;
    public bool IsReady { get; set; } = true;
    public int Loads { get; private set; }

    /// <summary>The service throws instead of answering.</summary>
    public bool IsBroken { get; set; }

    /// <summary>Each closes one interstitial that was shown.</summary>
    public List<Action> Shown { get; } = [];

    public void Initialize(Action<bool>? callback) => callback?.Invoke(true);

    public void LoadInterstitial() => Loads++;

    public ShowAdResult ShowInterstitial(Action<string>? onShow, Action<string>? onClose, Action<string, string>? onFail)
    {
        if (IsBroken) throw new IOException("no advertisement today");
        if (IsReady) Shown.Add(() => onClose?.Invoke("unit"));
        else onFail?.Invoke("", nameof(ShowAdResult.NotReady));
        return IsReady ? ShowAdResult.Success : ShowAdResult.NotReady;
    }

    public ShowAdResult ShowRewarded(
        Action<string>? onShow, Action<string, bool>? onComplete, Action? onClosed, Action<string, string>? onFail) =>
        throw new NotSupportedException();

    public void SetAdsEnable(bool enable)
    {
    }

    public void ClearInterstitialCallbacks()
    {
    }

    public void LoadRewarded()
    {
    }
}
