using System.Globalization;
using Arena.Common.Metagame.Entities;
using Arena.Engine.Storage;
using Arena.Game.Services.Review;

namespace Arena.Game.AfterLevel;

public interface IRateUsService
{
    bool NeedShowRateUs { get; }

    /// <summary>False when the interstitial is left out for a prompt that is due.</summary>
    bool DoNotBlockAds { get; }

    void TryShowRateUs();
}

/// <summary>Asks for a review at certain levels, once in a run or once a day.</summary>
public sealed class RateUsService(
    IReviewService reviewService, IRateUsConfiguration configuration, ICampaignProgressProvider campaignProgress,
    ICampaignStatsProvider campaignStats, IPreferenceStore preferences, IDateTimeProvider time) : IRateUsService
{
    private const string ShowDateKey = "RateUsShowDate";

    private bool _hasPrompted;

    public bool NeedShowRateUs =>
        configuration.ShouldShowAfterLevel(campaignProgress.Get().CurrentLevel)
        && campaignStats.GetLevelInSession() > 0
        && (configuration.ShowOncePerSession ? !_hasPrompted : Math.Abs((time.UtcNow - LastShowDate).TotalDays) >= 1);

    public bool DoNotBlockAds => configuration.DoNotBlockAds;

    /// <summary>An entry that can't be read counts as "never".</summary>
    private DateTime LastShowDate
    {
        get
        {
            if (!long.TryParse(preferences.GetText(ShowDateKey, "0"), CultureInfo.InvariantCulture, out var binary)) return default;
            try
            {
                return DateTime.FromBinary(binary);
            }
            catch (ArgumentException)
            {
                return default;
            }
        }
    }

    public void TryShowRateUs()
    {
        if (!NeedShowRateUs) return;
        _hasPrompted = true;
        var now = DateTime.SpecifyKind(time.UtcNow, DateTimeKind.Utc);
        preferences.SetText(ShowDateKey, now.ToBinary().ToString(CultureInfo.InvariantCulture));
        reviewService.Request(null);
    }
}
