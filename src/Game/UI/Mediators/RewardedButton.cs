using Arena.Game.Services.Ads;

namespace Arena.Game.UI.Mediators;

/// <summary>The press of a watch-an-advertisement button, with its analytics, for every window that has one.</summary>
public sealed class RewardedButton(RewardedAdProcessingUiWrapper wrapper, IAnalytics analytics)
{
    /// <summary>A press on a button that is still busy keeps its first callbacks and only shows the wrapper's hint.</summary>
    /// <param name="screen">The window's name in the analytics.</param>
    /// <param name="onFailed">Gets the reason.</param>
    public void Press(
        ProcessingButtonViewModel button, string screen, Action onWatched, Action? onClosed = null, Action<string>? onFailed = null,
        Action? onStarted = null)
    {
        if (!button.IsProcessing.Value)
            wrapper.Initialize(button, () => analytics.AdWatchTriggered(screen, isRewarded: true), Started, Watched, onClosed, Failed);
        button.Click.Execute();

        void Started(string adUnitId)
        {
            analytics.AdWatchStarted(adUnitId, screen, isRewarded: true);
            onStarted?.Invoke();
        }

        void Watched(string adUnitId, bool result)
        {
            analytics.AdWatched(adUnitId, screen, isRewarded: true);
            onWatched();
        }

        void Failed(string adUnitId, string reason)
        {
            onFailed?.Invoke(reason);
            analytics.AdWatchFailed(adUnitId, screen, isRewarded: true, reason);
        }
    }

    /// <summary>Drops the callbacks of the last press. A window calls it when it hides.</summary>
    public void Release() => wrapper.Dispose();
}
