using Arena.Game.Services.Ads;

namespace Arena.Game.App;

/// <summary>The advertisements between two levels, with their analytics.</summary>
public sealed class Interstitials(IAdsService ads, IAnalytics analytics, IGameSettingsConfiguration settings)
{
    public const string AfterLevel = "AfterLevel";
    public const string Again = "Again";

    public bool ComeBeforeLevelCompletion => settings.ShowInterstitialsBeforeLevelCompletion;

    public bool IsDueAt(int level) => level >= settings.ShowInterstitialsOnLevel && !ads.IsInterstitialDisabled;

    /// <param name="placement">Names the moment for the analytics.</param>
    /// <param name="next">Called when the advertisement is closed or has failed, which may be before this returns.</param>
    public void Show(string placement, Action next)
    {
        analytics.AdWatchTriggered(placement, isRewarded: false);
        var result = ads.ShowInterstitial(
            unit => analytics.AdWatchStarted(unit, placement, isRewarded: false),
            unit =>
            {
                analytics.AdWatched(unit, placement, isRewarded: false);
                next();
            },
            (unit, reason) =>
            {
                analytics.AdWatchFailed(unit, placement, isRewarded: false, reason);
                next();
            });
        if (result == ShowAdResult.NotReady) ads.LoadInterstitial();
    }

    /// <summary>Drops the callbacks of the last advertisement.</summary>
    public void Forget() => ads.ClearInterstitialCallbacks();
}
