/*
 * Turns the mediation's events, which name only an ad unit, into the callbacks of one show.
 * Initialize starts the mediation, and OnInitialized then subscribes to both formats and requests
 * the first loads. A show takes the first ready unit and stores the caller's callbacks in an
 * AdShow, one for interstitials and one for rewarded advertisements; later events look that record
 * up, mostly through Open or Close. Units load again after a show or a failure, so the cycle keeps
 * itself going.
 */
namespace Arena.Game.Services.Ads;

/// <summary>
/// Keeps an interstitial and a rewarded ad unit loaded, each with an optional fallback. The callbacks of a show belong to the shown
/// unit and end with that show, so that a later failure never reaches a caller who has moved on.
/// </summary>
public sealed class MediationAdsProvider(
    IAdMediation mediation,
    IMediationAdConfiguration configuration,
    IGameFeaturesConfiguration features,
    IAnalytics analytics,
    IAttributionService attribution,
    IReachability reachability,
    World world) : IAdsProvider
{
    private const float ActionsDelay = 0.3f;
    private const float ReloadDelay = 3;
    private const string LoadingFailed = "LoadingFailed";
    private const string DisplayFailed = "DisplayFailed";

    /// <summary>
    /// One per ad unit id, so that the retry of a fallback doesn't disturb that of the main unit.
    /// </summary>
    private readonly Dictionary<string, CoroutineContainer> _reloads = [];
    private readonly CoroutineContainer _closeRoutine = new(world);
    private readonly CoroutineContainer _rewardRoutine = new(world);
    private Action<bool>? _initializeSdkCallback;
    private bool _isInitializing;
    private int _interstitialShownCount;
    private int _rewardedShownCount;
    private AdShow? _interstitial;
    private AdShow? _rewarded;

    public event Action<bool, string>? RewardedLoadState;
    public event Action<bool, string>? InterstitialLoadState;
    public event Action? InterstitialClick;
    public event Action? RewardedClick;

    public bool IsInitialized => mediation.IsInitialized;

    /// <summary>The main unit comes first.</summary>
    private string[] InterstitialUnits => features.IsInterstitialFallbackAdEnabled
        ? [configuration.InterstitialAdUnitId, configuration.InterstitialFallbackAdUnitId]
        : [configuration.InterstitialAdUnitId];

    private string[] RewardedUnits => features.IsRewardedFallbackAdEnabled
        ? [configuration.RewardedAdUnitId, configuration.RewardedFallbackAdUnitId]
        : [configuration.RewardedAdUnitId];

    /// <summary>
    /// Why no unit was found. NotReady is left for the case where the mediation runs and the
    /// network is there, so that waiting for a load can help.
    /// </summary>
    private ShowAdResult Refusal =>
        !IsInitialized ? ShowAdResult.NotInitialized : reachability.IsReachable ? ShowAdResult.NotReady : ShowAdResult.NoInternet;

    public void Initialize(Action<bool>? callback)
    {
        analytics.AdInitializationStarted();
        _initializeSdkCallback = callback;
        // A second start would add OnInitialized again, and with it the format handlers, so that
        // callbacks and reports came twice.
        if (IsInitialized || _isInitializing) return;
        _isInitializing = true;
        mediation.Initialized += OnInitialized;
        mediation.Initialize(configuration.SdkKey, configuration.IsVerboseLogging);
    }

    public void SetAdsEnable(bool enable)
    {
        if (enable) Initialize(null);
    }

    public void LoadInterstitial() => Load(mediation.Interstitial, InterstitialUnits);
    public void LoadRewarded() => Load(mediation.Rewarded, RewardedUnits);
    /// <summary>
    /// Without the record later events find no caller, and a close that is still waiting out its
    /// delay is dropped too; loading goes on.
    /// </summary>
    public void ClearInterstitialCallbacks() => _interstitial = null;

    public ShowAdResult ShowInterstitial(Action<string>? onShow, Action<string>? onClose, Action<string, string>? onFail)
    {
        if (FindReady(mediation.Interstitial, InterstitialUnits) is not { } unit) return Refusal.Refuse(onFail);
        // Stored before Show, so that the events of this show find it. It takes the place of the
        // previous one.
        _interstitial = new(unit, onShow, () => onClose?.Invoke(unit), onFail, OnComplete: null);
        mediation.Interstitial.Show(unit);
        return ShowAdResult.Success;
    }

    public ShowAdResult ShowRewarded(
        Action<string>? onShow, Action<string, bool>? onComplete, Action? onClosed, Action<string, string>? onFail)
    {
        if (FindReady(mediation.Rewarded, RewardedUnits) is not { } unit) return Refusal.Refuse(onFail);
        _rewarded = new(unit, onShow, onClosed, onFail, onComplete);
        mediation.Rewarded.Show(unit);
        return ShowAdResult.Success;
    }

    private static void Load(IAdFormat format, string[] units)
    {
        for (var i = units.Length - 1; i >= 0; i--) format.Load(units[i]);
    }

    /// <summary>
    /// Takes the first ready unit in the given order, so the fallback is used only when the main
    /// one isn't ready.
    /// </summary>
    private string? FindReady(IAdFormat format, string[] units) => IsInitialized ? Array.Find(units, format.IsReady) : null;

    private void OnInitialized()
    {
        analytics.AdInitialized();
        _initializeSdkCallback?.Invoke(true);
        // Subscribed before loading, so that no result of the first load is missed.
        SubscribeToInterstitials(mediation.Interstitial);
        LoadInterstitial();
        SubscribeToRewarded(mediation.Rewarded);
        LoadRewarded();
        mediation.SetDataProcessingOptions(["LDU"], country: 0, state: 0);
    }

    private void SubscribeToInterstitials(IAdFormat format)
    {
        format.Loaded += ad =>
        {
            analytics.AdLoaded(ad.AdUnitId, isRewarded: false, ad, _interstitialShownCount);
            InterstitialLoadState?.Invoke(true, ad.AdUnitId);
        };
        format.LoadFailed += error =>
        {
            analytics.AdLoadFailed(error.AdUnitId, isRewarded: false, error);
            Open(_interstitial, error.AdUnitId)?.OnFail?.Invoke(error.AdUnitId, LoadingFailed);
            InterstitialLoadState?.Invoke(false, error.AdUnitId);
            // Waits 3 seconds, where a failed display loads at once: without a network an
            // immediate retry would fail again and again.
            ReloadLater(format, error.AdUnitId);
        };
        format.DisplayFailed += error =>
        {
            FailToDisplay(ref _interstitial, error.AdUnitId);
            InterstitialLoadState?.Invoke(false, error.AdUnitId);
            format.Load(error.AdUnitId);
        };
        format.Displayed += ad =>
        {
            _interstitialShownCount++;
            Open(_interstitial, ad.AdUnitId)?.OnShow?.Invoke(ad.AdUnitId);
        };
        format.Clicked += _ => InterstitialClick?.Invoke();
        format.Hidden += OnInterstitialHidden;
        format.RevenuePaid += ReportAttributionAdRevenue;
    }

    private void SubscribeToRewarded(IAdFormat format)
    {
        format.Loaded += ad =>
        {
            analytics.AdLoaded(ad.AdUnitId, isRewarded: true, ad, _rewardedShownCount);
            RewardedLoadState?.Invoke(true, ad.AdUnitId);
        };
        format.LoadFailed += error =>
        {
            analytics.AdLoadFailed(error.AdUnitId, isRewarded: true, error);
            RewardedLoadState?.Invoke(false, error.AdUnitId);
            Open(_rewarded, error.AdUnitId)?.OnFail?.Invoke(error.AdUnitId, LoadingFailed);
            ReloadLater(format, error.AdUnitId);
        };
        format.DisplayFailed += error =>
        {
            RewardedLoadState?.Invoke(false, error.AdUnitId);
            FailToDisplay(ref _rewarded, error.AdUnitId);
            format.Load(error.AdUnitId);
        };
        format.Displayed += ad =>
        {
            _rewardedShownCount++;
            RewardedLoadState?.Invoke(false, ad.AdUnitId);
            Open(_rewarded, ad.AdUnitId)?.OnShow?.Invoke(ad.AdUnitId);
        };
        format.Clicked += _ => RewardedClick?.Invoke();
        format.Hidden += ad =>
        {
            RewardedLoadState?.Invoke(false, ad.AdUnitId);
            Close(_rewarded, ad.AdUnitId)?.OnClose?.Invoke();
            format.Load(ad.AdUnitId);
        };
        format.ReceivedReward += OnReceivedReward;
        format.RevenuePaid += ReportAttributionAdRevenue;
    }

    private void OnInterstitialHidden(AdInfo ad)
    {
        // Closed at once, though the callback waits: a failure during the delay no longer reaches
        // this caller.
        var show = Close(_interstitial, ad.AdUnitId);
        _closeRoutine.AppendAndStart(CoroutineExtention.WaitAndStart(ActionsDelay, () =>
        {
            // Another show or ClearInterstitialCallbacks within the 0.3 seconds changes the field,
            // and the old caller then hears nothing; the unit is loaded all the same.
            if (ReferenceEquals(show, _interstitial)) show?.OnClose?.Invoke();
            InterstitialLoadState?.Invoke(false, ad.AdUnitId);
            mediation.Interstitial.Load(ad.AdUnitId);
        }));
    }

    /// <summary>A service may report the reward after the advertisement was hidden, but it is paid once.</summary>
    private void OnReceivedReward(AdInfo ad)
    {
        // Looks at the field itself, since Open would refuse a show that is already hidden. A
        // second reward, or one for another unit, ends here.
        if (_rewarded is not { IsRewarded: false } show || show.AdUnitId != ad.AdUnitId) return;
        // Set before the delay, so that a repeated event within it pays nothing.
        show.IsRewarded = true;
        _rewardRoutine.AppendAndStart(CoroutineExtention.WaitAndStart(ActionsDelay, () =>
        {
            // The captured show is paid even when a new one has taken the field meanwhile, unlike
            // the close of an interstitial.
            show.OnComplete?.Invoke(ad.AdUnitId, true);
            mediation.Rewarded.Load(ad.AdUnitId);
        }));
    }

    /// <summary>
    /// Gives the show only while it is open and of this unit: with the main unit on screen, a
    /// failed load of the fallback finds null and leaves the caller alone.
    /// </summary>
    private static AdShow? Open(AdShow? show, string adUnitId) => show is { IsClosed: false } && show.AdUnitId == adUnitId ? show : null;

    /// <summary>
    /// Gives the show once: a repeated hidden event gets null, so OnClose doesn't run twice.
    /// </summary>
    private static AdShow? Close(AdShow? show, string adUnitId)
    {
        var open = Open(show, adUnitId);
        open?.IsClosed = true;
        return open;
    }

    private static void FailToDisplay(ref AdShow? show, string adUnitId)
    {
        if (Open(show, adUnitId) is not { } failed) return;
        // Cleared before the callback, so that a new show started inside OnFail isn't wiped out
        // afterwards.
        show = null;
        failed.OnFail?.Invoke(adUnitId, DisplayFailed);
    }

    private void ReloadLater(IAdFormat format, string adUnitId)
    {
        if (!_reloads.TryGetValue(adUnitId, out var reload)) _reloads[adUnitId] = reload = new(world);
        reload.Start(CoroutineExtention.WaitAndStart(ReloadDelay, () => format.Load(adUnitId)));
    }

    private void ReportAttributionAdRevenue(AdInfo ad) =>
        attribution.TrackAdRevenue(new(mediation.RevenueSource, ad.Revenue, "USD", ad.NetworkName, ad.AdUnitId, ad.Placement));

    private sealed record AdShow(
        string AdUnitId, Action<string>? OnShow, Action? OnClose, Action<string, string>? OnFail, Action<string, bool>? OnComplete)
    {
        /// <summary>
        /// Once set, Open no longer finds the show; a late reward still does.
        /// </summary>
        public bool IsClosed { get; set; }
        public bool IsRewarded { get; set; }
    }
}
