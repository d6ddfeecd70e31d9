/*
 * Runs one button through a cycle. A click marks it busy and shows an advertisement; if none is
 * ready, the wrapper requests a load, and OnLoadState tries the show again once one has arrived.
 * End or Fail then frees the button. The callbacks of a show hold on to their Caller and check it
 * with Current, as Initialize or Dispose may replace it while a show is running.
 */
namespace Arena.Game.Services.Ads;

/// <summary>
/// Connects one watch-an-advertisement button at a time to the advertisement service: shows that it is busy, waits for an
/// advertisement to load, and tells the caller how it ended.
/// </summary>
public sealed class RewardedAdProcessingUiWrapper(IAdsService adsService, IHintService hintService, IReachability reachability, World world)
    : IDisposable
{
    public const string LoadingHint = "AD is loading";
    public const string NetworkErrorHint = "Network error. Please try again later";

    private const float ShowDelay = 0.5f;

    private readonly CoroutineContainer _routine = new(world);
    private Caller? _caller;
    /// <summary>
    /// True between a NotReady refusal and the next attempt: only then does a load start a show.
    /// </summary>
    private bool _isWaitingForLoad;
    private bool _isRequestingLoad;

    public void Initialize(
        ProcessingButtonViewModel processingButtonViewModel, Action? onClick, Action<string>? onStart, Action<string, bool>? onSuccess,
        Action? onClose, Action<string, string>? onFail)
    {
        // Lets go of the previous button first, or its clicks would reach the new caller.
        Dispose();
        _caller = new(processingButtonViewModel, onClick, onStart, onSuccess, onClose, onFail);
        ListenToLoads();
        processingButtonViewModel.IsProcessing.Value = false;
        processingButtonViewModel.Click.AddListener(Click);
    }

    public void Dispose()
    {
        StopListening();
        _caller?.Button.Click.RemoveListener(Click);
        _caller?.Button.IsProcessing.Value = false;
        _caller = null;
    }

    private void Click()
    {
        if (_caller is not { } caller) return;
        if (caller.Button.IsProcessing.Value)
        {
            ShowHint(caller, LoadingHint);
        }
        else if (!reachability.IsReachable)
        {
            ShowAdResult.NoInternet.Refuse(caller.OnFail);
            ShowHint(caller, NetworkErrorHint);
        }
        else
        {
            // Needed for each click, since End stopped listening after the last show.
            ListenToLoads();
            caller.OnClick?.Invoke();
            caller.Button.IsProcessing.Value = true;
            // A refusal reported through onFail has already set _isWaitingForLoad, so a load event
            // raised inside RequestLoad can start the show.
            if (ShowAd(caller) == ShowAdResult.NotReady) RequestLoad();
        }
    }

    private ShowAdResult ShowAd(Caller caller)
    {
        // Cleared so that a further load event doesn't start a second show; Fail sets it again if
        // need be.
        _isWaitingForLoad = false;
        return adsService.ShowRewarded(
            adUnitId => Current(caller)?.OnStart?.Invoke(adUnitId),
            (adUnitId, result) => End(caller, () => caller.OnSuccess?.Invoke(adUnitId, result)),
            () => End(caller, caller.OnClose),
            (adUnitId, reason) => Fail(caller, adUnitId, reason));
    }

    /// <summary>Null once the caller has been replaced: its late callbacks must not reach the next one.</summary>
    private Caller? Current(Caller caller) => ReferenceEquals(caller, _caller) ? caller : null;

    private void End(Caller caller, Action? callback)
    {
        if (Current(caller) is null) return;
        StopListening();
        callback?.Invoke();
        // Looked up again, since the callback may have called Initialize or Dispose.
        Current(caller)?.Button.IsProcessing.Value = false;
    }

    private void Fail(Caller caller, string adUnitId, string reason)
    {
        Current(caller)?.OnFail?.Invoke(adUnitId, reason);
        if (Current(caller) is null) return;
        _isWaitingForLoad = reason == nameof(ShowAdResult.NotReady);
        // NotReady keeps the button busy until a load arrives; other reasons, such as
        // DisplayFailed, free it.
        if (!_isWaitingForLoad) caller.Button.IsProcessing.Value = false;
    }

    private void OnLoadState(bool isLoaded, string adUnitId)
    {
        // The wait goes through the routine, so StopListening can still call the show off.
        if (isLoaded && _isWaitingForLoad && _caller is { } caller)
            _routine.Start(CoroutineExtention.WaitAndStart(ShowDelay, () => ShowAd(caller)));
        else if (reachability.IsReachable) RequestLoad();
    }

    /// <summary>A service may raise its load event inside the call, which would recurse.</summary>
    private void RequestLoad()
    {
        if (_isRequestingLoad) return;
        _isRequestingLoad = true;
        try
        {
            adsService.LoadRewarded();
        }
        finally
        {
            _isRequestingLoad = false;
        }
    }

    private void ListenToLoads()
    {
        // Removing first keeps it at one subscription, however often this runs; removing an absent
        // handler does nothing.
        adsService.RewardedLoadState -= OnLoadState;
        adsService.RewardedLoadState += OnLoadState;
    }

    private void StopListening()
    {
        _routine.Stop();
        _isWaitingForLoad = false;
        adsService.RewardedLoadState -= OnLoadState;
    }

    private void ShowHint(Caller caller, string text) => hintService.Show(caller.Button.ViewTransform.Value?.Position ?? default, text);

    private sealed record Caller(
        ProcessingButtonViewModel Button, Action? OnClick, Action<string>? OnStart, Action<string, bool>? OnSuccess, Action? OnClose,
        Action<string, string>? OnFail);
}
