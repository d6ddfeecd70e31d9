using Arena.Common.Metagame.Services;
using Arena.Engine.Interface;
using Arena.Engine.Loop;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Lobby;
using Arena.Game.Services.Remote;
using Arena.Game.UI.Binding.Windows;

namespace Arena.Content.Tests.Flow;

public class StartTests
{
    [Fact]
    public void A_new_player_agrees_sees_the_offer_and_fights_and_his_second_start_ends_in_the_lobby()
    {
        var saved = new MemoryStore();
        var first = new FlowFixture(preferences: saved).WaitFor<FamilyPolicyViewModel>();
        first.Step(1);
        Assert.False(first.Model<PremiumSubscriptionOfferViewModel>().IsShown);
        Agree(first);
        first.WaitFor<PremiumSubscriptionOfferViewModel>().Model<PremiumSubscriptionOfferViewModel>().Close.Execute();
        first.Until(() => first.State is GameLoopState);
        Assert.True(first.Input.IsCursorLocked);

        first.Win();
        first.Step(2.7f);
        Assert.Equal((1, false), (first.Level, first.Input.IsCursorLocked));
        first.Step(0.2f);
        Assert.Equal(2, first.Level);

        // The reward screen is left open.
        var second = new FlowFixture(preferences: saved).WaitFor<MainScreenViewModel>();
        Assert.InRange(second.World.Clock.Time, 1, 2.6);
        Assert.Equal((2, first.Get<IInventoryService>().GetCash().Amount), (second.Level, second.Get<IInventoryDecorator>().Cash.Value));
        Assert.IsType<GamePreparedState>(second.State);
        Assert.Empty(first.Log.Errors.Concat(second.Log.Errors));
    }

    [Fact]
    public void The_first_start_says_how_to_run_and_each_further_one_something_else()
    {
        var saved = new MemoryStore();
        var tips = Enumerable.Range(0, 3).Select(_ => TipOf(new(preferences: saved))).ToList();
        Assert.Contains("W, A, S, D", tips[0]);
        Assert.Distinct(tips);

        static string TipOf(FlowFixture start) =>
            start.World.Interface.Canvases[0].Object.GetInChildren<LoadingPopupView>()!.Object.FindChild("tip")!.Require<Label>().Text;
    }

    [Fact]
    public void No_battle_starts_beneath_the_premium_daily_reward()
    {
        var (saved, time) = (new MemoryStore(), new HandTurnedTime());
        var first = new FlowFixture(preferences: saved, time: time).WaitFor<FamilyPolicyViewModel>();
        Agree(first);
        first.SkipTo<GameLoopState>();

        time.Advance(TimeSpan.FromDays(2));
        var second = new FlowFixture(preferences: saved, time: time).WaitFor<MainScreenViewModel>();
        var reward = second.Model<PremiumSubscriptionDailyRewardViewModel>();
        Assert.Equal((true, false), (reward.IsShown, second.Input.IsCursorLocked));

        reward.Back.Execute();
        second.Model<MainScreenViewModel>().PlayCampaign.Execute();
        Assert.IsType<GameLoopState>(second.State);
        Assert.Empty(second.Log.Errors);
    }

    [Fact]
    public void An_error_in_a_boot_step_is_logged_and_the_game_starts()
    {
        var flow = new FlowFixture(level: 2, game => game.Container.Instance<ICloudAppService>(new BrokenCloud()));
        flow.SkipTo<GamePreparedState>();
        Assert.Contains(flow.Log.Errors, error => error.Contains(BrokenCloud.Reason));
    }

    [Fact]
    public void The_loading_screen_waits_for_the_remote_configuration_and_then_for_the_preparation()
    {
        var (remote, preparation) = (new SlowRemoteData(), new TaskCompletionSource());
        var game = new ArenaGame(ArenaGame.CreateWorld(1, new MemoryLogger()), new MemoryStore(), new(typeof(StartTests).Assembly));
        game.Container.Instance<IRemoteDataService>(remote);
        game.Start(new() { Prepare = () => preparation.Task });
        var popup = game.Container.Resolve<IPopupProvider>().Get<LoadingPopupViewModel>(asSingle: true);
        var flow = game.Container.Resolve<GameStateMachine>();

        game.World.Loop.StepFrames(10 * 60);
        Assert.False(popup.IsLoaded.Value);
        remote.IsLoadingFinished = true;
        game.World.Loop.StepFrames(3 * 60);
        Assert.True(popup.IsLoaded.Value);
        Assert.IsType<PreloadedState>(flow.ActiveState);
        preparation.SetResult();
        game.World.Loop.StepFrames(60);
        Assert.IsType<LoginGameState>(flow.ActiveState);
    }

    private static void Agree(FlowFixture flow)
    {
        var storage = flow.Get<IGameStateStorage>();
        storage.Get().IsFamilyPolicyAgreed = true;
        storage.Save(storage.Get());
        flow.Model<FamilyPolicyViewModel>().Hide.Execute(null);
    }

    private sealed class BrokenCloud : ICloudAppService
    {
        public const string Reason = "no cloud today";

        public bool IsInitialized => false;

        public Task Initialize() => Task.FromException(new IOException(Reason));
    }

    private sealed class SlowRemoteData : IRemoteDataService
    {
        public bool IsInitialized => true;
        public bool IsLoadingFinished { get; set; }

        public Task<DataLoadResult> LoadData() => Task.FromResult(new DataLoadResult(IsSuccess: true));
    }
}
