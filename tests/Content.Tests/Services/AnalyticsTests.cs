using Arena.Common.Metagame.Services;
using Arena.Game.Foundation.Storage;
using Arena.Game.Progress;
using Arena.Game.Services.Reporting;

namespace Arena.Content.Tests.Services;

public class AnalyticsTests
{
    [Fact]
    public void Every_event_describes_player_and_session_unless_it_says_otherwise()
    {
        var first = new ServiceStage(level: 3);
        var stage = new ServiceStage(first.Preferences);
        stage.Get<IAnalytics>().InAppPurchase(new("product"), 0.125f);
        stage.Get<IAnalytics>().SendEvent("Own", new() { ["CurrentLevel"] = 77, ["Missing"] = null });

        string[] names = ["session_count", "session_isFirst", "config_version", "CurrentLevel", "TotalPaid", "Online"];
        Assert.Equal(["1", "True", "1", "0", "0.00", "True"], names.Select(name => first.Events("AdInitialized")[0][name]));
        Assert.Equal(["2", "False", "1", "3", "0.12", "True"], names.Select(name => stage.Events("InAppPurchase")[0][name]));
        Assert.Equal("1", stage.Events("InAppPurchase")[0]["Count"]);
        Assert.Equal(("77", ""), (stage.Events("Own")[0]["CurrentLevel"], stage.Events("Own")[0]["Missing"]));
        Assert.Equal(first.Events("user_property")[0].ToString(), stage.Events("user_property")[0].ToString());
    }

    [Fact]
    public void An_unreadable_save_counts_as_none_for_the_events_before_it_is_opened_and_is_reported_once()
    {
        var stage = new ServiceStage(prepare: stage =>
            stage.Get<IEncryptedPreferences>().SetText("GameState_" + stage.Get<IDeviceIdProvider>().Get(), "{ broken"));

        Assert.Equal("0", stage.Events("AdInitializationStarted").Single()["CurrentLevel"]);
        Assert.Single(stage.Log.Errors, error => error.StartsWith("An error has occurred while deserializing"));
    }

    [Fact]
    public void The_funnel_counts_the_first_three_levels_and_only_round_levels_are_milestones()
    {
        var stage = new ServiceStage(level: 3);
        var analytics = stage.Get<IAnalytics>();
        analytics.Funnel(InternalStats.Play);
        stage.Get<ICampaignService>().CompleteLevel();
        analytics.Funnel(InternalStats.Play);
        analytics.LevelPassed(20);
        analytics.LevelPassed(21);

        Assert.Equal("3_1_Play", stage.Events("StartFunnel").Single()["Action"]);
        Assert.Equal(1, stage.Get<IInternalStatsProvider>().GetStatValue("Play"));
        Assert.Equal((1, 0), (stage.Events("LevelPassed20").Count, stage.Events("LevelPassed21").Count));
    }

    [Fact]
    public void Spending_is_negative_and_the_loyal_level_goes_to_attribution_alone()
    {
        var stage = new ServiceStage();
        stage.Get<IAnalytics>().SpendResource(new ResourcePrice([new Cash(30)]), "hero-skill-buy");
        stage.Get<IAnalytics>().LoyalPass(10);

        var movement = stage.Events("ResourceMovement").Single();
        Assert.Equal(["softCoins", "-30", $"{stage.Cash}"],
            new[] { "ResourceType", "Amount", "TotalAmount" }.Select(name => movement[name]));
        Assert.Null(stage.Events("LoyalPass").Single()["Level"]);
        Assert.Equal("10", stage.Events("loyal_pass").Single()["CallbackParameters.Level"]);
    }

    /// <summary>The window cuts a long frame to a quarter of a second before the game sees it.</summary>
    [Fact]
    public void Stalls_count_in_full_in_what_is_reported()
    {
        var stage = new ServiceStage();
        stage.Step(2);
        stage.Wall.Advance(TimeSpan.FromSeconds(8));
        stage.World.Loop.Step(0.25f);
        stage.Get<IAnalytics>().GameLoaded();
        stage.Get<IAnalytics>().FpsTrack("StartLevel");

        Assert.Equal("8000", stage.Events("GameLoaded").Single()["Duration"]);
        Assert.Equal("10", stage.Events("FPSTrack").Single()["Average"]);
    }

    [Fact]
    public void A_level_is_summed_up_by_its_frame_rates()
    {
        var stage = new ServiceStage();
        var monitor = stage.Get<IPerformanceTrackingMonitor>();
        Assert.Equal(default, monitor.StopTracking());

        monitor.StartTracking();
        foreach (var rate in new[] { 60, 60, 29, 10 }) stage.World.Loop.Step(1f / rate);
        Assert.Equal(new(39, 0.5f), monitor.StopTracking());
        stage.Step(0.1f);
        stage.Get<IAnalytics>().FpsTrack("CompleteLevel");

        Assert.Equal(new(39, 0.5f), monitor.StopTracking());
        Assert.Equal(("10", "60"), (stage.Events("FPSTrack")[0]["Min"], stage.Events("FPSTrack")[0]["Max"]));
        Assert.Equal((40, 60), (Analytics.RoundFPS(45), Analytics.RoundFPS(55)));
    }
}
