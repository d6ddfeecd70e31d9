using Arena.Game.Services.Ads;

namespace Arena.Game.App;

/// <summary>The advertisements between two levels, with their analytics.</summary>
public sealed class Interstitials(IAdsService ads, IAnalytics analytics, IGameSettingsConfiguration settings, World world)
{
    public const string AfterLevel = "AfterLevel";
    public const string Again = "Again";

    public bool ComeBeforeLevelCompletion => settings.ShowInterstitialsBeforeLevelCompletion;

    public bool IsDueAt(int level) => level >= settings.ShowInterstitialsOnLevel && !ads.IsInterstitialDisabled;

    /// <param name="placement">Names the moment for the analytics.</param>
    /// <param name="next">Called when the advertisement is closed or can't be shown, which may be before this returns.</param>
    public void Show(string placement, Action next)
    {
        var hasGoneOn = false;
        analytics.AdWatchTriggered(placement, isRewarded: false);
        try
        {
            var result = ads.ShowInterstitial(
                unit => analytics.AdWatchStarted(unit, placement, isRewarded: false),
                unit =>
                {
                    analytics.AdWatched(unit, placement, isRewarded: false);
                    GoOn();
                },
                (unit, reason) =>
                {
                    analytics.AdWatchFailed(unit, placement, isRewarded: false, reason);
                    GoOn();
                });
            if (result == ShowAdResult.NotReady) ads.LoadInterstitial();
        }
        catch (Exception error) when (!hasGoneOn)
        {
            world.Report("Showing an interstitial", error);
            GoOn();
        }

        void GoOn()
        {
            hasGoneOn = true;
            next();
        }
    }

    /// <summary>Drops the callbacks of the last advertisement.</summary>
    public void Forget() => ads.ClearInterstitialCallbacks();
}
