using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Entities;
using Arena.Common.Metagame.Services;
using Arena.Engine.Composition;
using Arena.Game.Foundation.Sounds;
using Arena.Game.Lobby;
using Arena.Game.Services.Ads;
using Arena.Game.Services.Local;

namespace Arena.Content.Tests.Services;

public class AdTests
{
    private const string WithFallbacks =
        """{ "config_transform_GameConfig": { "GameFeatures": { "IsRewardedFallbackAdEnabled": true } } }""";

    private readonly List<string> _calls = [];
    private readonly ProcessingButtonViewModel _button = new();

    [Fact]
    public void A_watched_advertisement_pays_after_its_card_has_gone_and_is_silent_meanwhile()
    {
        var stage = Connect(new());
        Press(stage);
        Assert.True(stage.AdCard.Card.IsActive);
        Assert.False(stage.Get<MusicManager>().IsEnabled);
        Assert.True(stage.World.Input.IsKeyboardBlocked);

        Press(stage);
        stage.Step(5);
        Assert.Equal(["click", "start", "close"], _calls);
        Assert.False(stage.AdCard.Card.IsActive);
        stage.Step(0.5f);

        Assert.Equal(["click", "start", "close", "reward"], _calls);
        Assert.True(stage.Get<MusicManager>().IsEnabled);
        Assert.False(stage.World.Input.IsKeyboardBlocked || stage.AdCard.Object.IsActive || _button.IsProcessing.Value);
        Assert.Equal("0", stage.Events("ad_revenue").Single()["Revenue"]);
    }

    [Fact]
    public void An_advertisement_pays_once_also_when_its_service_reports_it_twice()
    {
        var stage = new ServiceStage();
        stage.Faults.ReportsRewardsTwice = true;
        var (start, calendar) = (stage.Cash, stage.Open<DailyRewardsViewModel, DailyRewardsView>(asSingle: false));
        var gift = calendar.Object.GetInChildren<DailyRewardsItemView>()!;
        stage.Click(gift.ClaimButton);
        stage.Step(7);
        Assert.Equal((start + gift.ViewModel!.ContentItemViewModel.Amount.Value, 1),
            (stage.Cash, stage.Get<DailyRewardsController>().ClaimedCount));

        Press(Connect(stage));
        stage.Step(7);
        Assert.Equal(["click", "start", "close", "reward"], _calls);
    }

    [Fact]
    public void In_slow_motion_too_no_click_gets_between_the_card_and_its_reward()
    {
        var stage = Connect(new());
        stage.World.Clock.TimeScale = 0.25f;
        Press(stage);
        stage.Step(6);
        Assert.Equal(("close", true), (_calls[^1], stage.AdCard.Object.IsActive));

        stage.Step(1);
        Assert.Equal(("reward", false), (_calls[^1], stage.AdCard.Object.IsActive));
    }

    [Fact]
    public void One_that_is_closed_early_pays_nothing_and_the_next_press_waits_for_a_load()
    {
        var stage = Connect(new());
        Press(stage);
        stage.Faults.FailsToLoadAds = true;
        stage.Click(stage.AdCard.CloseButton);
        stage.Step(1);
        Assert.Equal(["click", "start", "close"], _calls);

        _calls.Clear();
        Press(stage);
        Assert.True(_button.IsProcessing.Value);
        stage.Faults.FailsToLoadAds = false;
        stage.Step(1);

        Assert.Equal(["click", "NotReady", "start"], _calls);
    }

    [Fact]
    public void A_failed_display_and_a_missing_network_free_the_button()
    {
        var stage = Connect(new());
        stage.Faults.FailsToDisplayAds = true;
        Press(stage);
        stage.Faults.IsReachable = false;
        Press(stage);
        stage.Step(4);

        Assert.Equal(["click", "DisplayFailed", "NoInternet"], _calls);
        Assert.False(_button.IsProcessing.Value);
    }

    [Fact]
    public void A_reward_never_reaches_the_next_user_of_the_wrapper()
    {
        var stage = Connect(new());
        Press(stage);
        stage.Step(5);
        _calls.Clear();
        Connect(stage);
        stage.Step(1);

        Assert.Empty(_calls);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_service_that_answers_at_once_does_not_make_the_wrapper_recurse(bool isSuccessCase)
    {
        var stage = Connect(new(prepare: stage => stage.Game.Container.Instance<IAdsProvider>(new MockAdsProvider(isSuccessCase))));
        stage.Get<IAdsService>().LoadRewarded();
        Press(stage);
        stage.Step(1);

        Assert.Equal(["click", "start", "reward", "close"], _calls);
    }

    [Fact]
    public void Every_unit_that_failed_to_load_is_loaded_again_and_the_fallback_stands_in()
    {
        var stage = new ServiceStage(prepare: stage =>
        {
            stage.Folder.Write(LocalRemoteConfig.FileName, WithFallbacks);
            stage.Faults.FailsToLoadAds = true;
        });
        var ads = stage.Get<IAdsService>();
        Assert.Equal(ShowAdResult.NotReady, ads.ShowRewarded(null, null, null, null));
        stage.Faults.FailsToLoadAds = false;
        stage.Step(3.1f);

        ads.ShowRewarded(_calls.Add, null, () => ads.ShowRewarded(_calls.Add, null, null, null), null);
        stage.Step(0.1f);
        stage.Click(stage.AdCard.CloseButton);

        Assert.Equal(["rewarded", "rewarded-fallback"], _calls);
    }

    [Fact]
    public void Subscribers_see_no_interstitial() => Assert.Equal(ShowAdResult.Disabled, ShowInterstitial(new()));

    [Fact]
    public void Interstitials_keep_a_pause_end_with_their_callbacks_and_stop_for_good_when_paid_for()
    {
        var stage = new ServiceStage(prepare: stage => stage.Game.Container.Single<ExpiredProvider>().AsInterfaces());
        Assert.Equal(ShowAdResult.Success, ShowInterstitial(stage));
        stage.Faults.FailsToLoadAds = true;
        stage.Step(4);
        Assert.Equal(["start", "close"], _calls);

        stage.World.Loop.Step(119);
        Assert.Equal(ShowAdResult.Throttled, ShowInterstitial(stage));
        stage.World.Loop.Step(1);
        Assert.Equal(ShowAdResult.NotReady, ShowInterstitial(stage));
        stage.Get<ICheatService>().ApplyContent(new NoAdsContent());
        ShowInterstitial(stage);

        Assert.Equal(["start", "close", "Throttled", "NotReady", "Disabled"], _calls);
    }

    private ShowAdResult ShowInterstitial(ServiceStage stage) =>
        stage.Get<IAdsService>().ShowInterstitial(_ => _calls.Add("start"), _ => _calls.Add("close"), (_, reason) => _calls.Add(reason));

    private ServiceStage Connect(ServiceStage stage)
    {
        stage.Get<RewardedAdProcessingUiWrapper>().Initialize(
            _button, () => _calls.Add("click"), _ => _calls.Add("start"), (_, _) => _calls.Add("reward"), () => _calls.Add("close"),
            (_, reason) => _calls.Add(reason));
        return stage;
    }

    private void Press(ServiceStage stage)
    {
        _button.Click.Execute();
        stage.Step(0.05f);
    }

    private sealed class ExpiredProvider(Container container) : IPremiumSubscriptionProvider
    {
        public PremiumSubscription Get() => container.Create<Expired>();
    }

    private sealed class Expired(
        IGameStateStorage storage, ISubscriptionInfoProvider info, IPremiumSubscriptionConfiguration subscription,
        IInAppPurchaseConfiguration purchases, IDateTimeProvider time)
        : PremiumSubscription(storage.Get().PremiumSubscription, info, subscription, purchases, time)
    {
        public override bool IsExpired => true;
    }
}
