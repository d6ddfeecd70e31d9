/*
 * Puts the game's rules in front of an ads provider, which does the loading and showing.
 * ShowInterstitial checks purchases, then the pause, and only then calls the provider with the
 * caller's callbacks chained behind OnShown and OnClosed. Those two share the music flag and the
 * time of the last advertisement, which rewarded ones set as well. The other calls and the load
 * events are passed straight through.
 */
using Arena.Engine.Loop;

namespace Arena.Game.Services.Ads;

/// <summary>Spares paying players the interstitials, keeps a pause between advertisements, and silences the music during one.</summary>
public sealed class AdsService : IAdsService
{
    private readonly IAdsProvider _adsProvider;
    private readonly IGameStateStorage _gameStateStorage;
    private readonly IAdConfiguration _adConfiguration;
    private readonly IPremiumSubscriptionProvider _premiumSubscriptionProvider;
    private readonly MusicManager _music;
    private readonly Clock _clock;
    /// <summary>
    /// So low that adding the delay still gives a time long past: the first interstitial is not
    /// throttled.
    /// </summary>
    private double _lastAdsShowTime = double.MinValue;
    private bool _isMusicEnabled;

    public AdsService(
        IAdsProvider adsProvider, IGameStateStorage gameStateStorage, IAdConfiguration adConfiguration,
        IPremiumSubscriptionProvider premiumSubscriptionProvider, MusicManager music, World world)
    {
        _adsProvider = adsProvider;
        _gameStateStorage = gameStateStorage;
        _adConfiguration = adConfiguration;
        _premiumSubscriptionProvider = premiumSubscriptionProvider;
        _music = music;
        _clock = world.Clock;
        adsProvider.RewardedLoadState += (isLoaded, adUnitId) => RewardedLoadState?.Invoke(isLoaded, adUnitId);
        adsProvider.InterstitialLoadState += (isLoaded, adUnitId) => InterstitialLoadState?.Invoke(isLoaded, adUnitId);
    }

    public event Action<bool, string>? RewardedLoadState;
    public event Action<bool, string>? InterstitialLoadState;

    public bool IsInitialized => _adsProvider.IsInitialized;
    public bool IsInterstitialDisabled => IsNoAdsPurchased || IsPremiumSubscriptionActive;

    private bool IsNoAdsPurchased => _gameStateStorage.Get().IsNoAdsPurchased;
    private bool IsPremiumSubscriptionActive => !_premiumSubscriptionProvider.Get().IsExpired;
    /// <summary>
    /// With a delay of 60 and a last time of 100, interstitials are refused up to and including
    /// 160.
    /// </summary>
    private bool IsThrottled => _clock.UnscaledTime <= _lastAdsShowTime + _adConfiguration.InterstitialDelaySeconds;

    public void Initialize(Action<bool>? callback) => _adsProvider.Initialize(callback);
    public void SetAdsEnable(bool enable) => _adsProvider.SetAdsEnable(enable);
    public void LoadInterstitial() => _adsProvider.LoadInterstitial();
    public void ClearInterstitialCallbacks() => _adsProvider.ClearInterstitialCallbacks();
    public void LoadRewarded() => _adsProvider.LoadRewarded();

    public ShowAdResult ShowInterstitial(Action<string>? onShow, Action<string>? onClose, Action<string, string>? onFail)
    {
        if (IsInterstitialDisabled) return ShowAdResult.Disabled.Refuse(onFail);
        if (IsThrottled) return ShowAdResult.Throttled.Refuse(onFail);
        // OnShown and OnClosed run before the caller's callbacks, which may be null: adding null
        // leaves just the own one.
        return _adsProvider.ShowInterstitial(OnShown + onShow, (_ => OnClosed()) + onClose, onFail);
    }

    /// <summary>
    /// Neither a purchase nor the pause holds these back, yet they start the pause for the next
    /// interstitial.
    /// </summary>
    public ShowAdResult ShowRewarded(
        Action<string>? onShow, Action<string, bool>? onComplete, Action? onClosed, Action<string, string>? onFail) =>
        _adsProvider.ShowRewarded(OnShown + onShow, onComplete, OnClosed + onClosed, onFail);

    private void OnShown(string adUnitId)
    {
        // Remembered so that OnClosed doesn't turn on music that was off before.
        _isMusicEnabled = _music.Enabled;
        _music.IsEnabled = false;
        _lastAdsShowTime = _clock.UnscaledTime;
    }

    private void OnClosed()
    {
        if (_isMusicEnabled) _music.IsEnabled = true;
        // Set again, so that the pause counts from the end: shown at 100 and closed at 130, a
        // delay of 60 lasts until 190.
        _lastAdsShowTime = _clock.UnscaledTime;
    }
}
