using Arena.Common.Metagame.Services;
using Arena.Engine.Interface;
using Arena.Engine.Loop;
using Arena.Game.Foundation.Localization;
using Arena.Game.Lobby;
using Arena.Game.Login;
using Arena.Game.Services;
using Arena.Game.Services.Ads;
using Arena.Game.UI.Hints;
using Arena.Game.Units.Animation;

namespace Arena.Content.Tests.Flow;

public class LobbyServicesTests
{
    private readonly HandTurnedTime _time = new();
    private readonly MemoryLogger _log = new();
    private readonly WindowStage _stage;

    public LobbyServicesTests() => _stage = new(ArenaGame.CreateWorld(1, _log, _time), new(typeof(LobbyServicesTests).Assembly));

    [Fact]
    public void Spent_cash_shows_at_once_and_gained_cash_as_it_lands()
    {
        var (shown, inventory) = (_stage.Resolve<IInventoryDecorator>(), _stage.Resolve<IInventoryService>());
        _stage.Resolve<ISkillService>().Obtain(LynxHero.Id, CatAndMouse.Id);
        var left = inventory.GetCash().Amount;
        Assert.Equal(left, shown.Cash.Value);

        inventory.AddCash(new(100));
        Assert.Equal(left, shown.Cash.Value);
        shown.AddCash(60);
        Assert.Equal(left + 60, shown.Cash.Value);
        shown.Reset();
        shown.AddCash(40);
        Assert.Equal(left + 100, shown.Cash.Value);
    }

    [Fact]
    public void The_calendar_starts_anew_when_its_time_is_up_also_in_a_pause()
    {
        var (calendar, badges) = (_stage.Resolve<DailyRewardsController>(), _stage.Resolve<IVisualNotificationsService>());
        var resets = 0;
        calendar.RewardReset += () => resets++;
        Assert.Equal(calendar.Rewards[0].Content.GetType(), calendar.Claim().Content.GetType());
        badges.SetAmount(VisualNotificationsList.DailyRewardReset, 0);
        _stage.World.Clock.IsPaused = true;
        _stage.Step(1);
        Assert.Equal((0, 1), (resets, calendar.ClaimedCount));

        _time.Advance(TimeSpan.FromDays(1));
        _stage.Step(2);
        Assert.Equal((1, 0, 1), (resets, calendar.ClaimedCount, badges.GetAmount(VisualNotificationsList.DailyRewardReset).Value));
    }

    [Fact]
    public void The_stand_runs_while_it_is_watched_and_builds_a_figure_once_for_each_hero()
    {
        var stand = _stage.Resolve<UnitStand>();
        var heroes = _stage.Game.Set.Units.Heroes;
        var skin = _stage.Game.Set.Units.Enemies[0].Skin!;
        stand.RemoveWatcher();
        stand.RotateCharacter(90);
        stand.AddWatcher();
        stand.SetCharacter(heroes[0], skin);
        var figure = stand.Object.GetInChildren<UnitAnimator>()!;
        stand.SetCharacter(heroes[0], _stage.Game.Set.Units.Enemies[1].Skin!);
        stand.SetCharacter(null, skin);
        Assert.True(figure.IsRunning);

        stand.ResetRotation();
        stand.RotateCharacter(90);
        Assert.Equal(1, figure.Transform.Forward.X, 0.001f);
        stand.SetCharacter(heroes[1], skin);
        Assert.False(figure.IsAlive());
        stand.RemoveWatcher();
        Assert.DoesNotContain(stand.Camera, _stage.World.Drawing.Cameras);
    }

    [Fact]
    public void A_hint_rises_in_the_players_language_and_goes()
    {
        _stage.Resolve<LanguageController>().SetLanguage(LanguageCode.Russian);
        var hints = _stage.Resolve<UIHintService>();
        hints.Show(new(1900, 300, 0), RewardedAdProcessingUiWrapper.LoadingHint);
        _stage.Step(3.9f);
        var hint = hints.Object.FindChild("hint")!;
        Assert.Equal((310, "Реклама загружается"), (hint.Transform.Position.Y, hint.GetInChildren<Label>()!.Text));
        Assert.InRange(hint.FindChild("slip")!.Rectangle().CanvasArea.Max.X, 1800, 1920);
        _stage.Step(0.2f);
        Assert.False(hint.IsAlive());
    }

    [Fact]
    public void Actions_run_one_by_one_by_priority_and_an_error_skips_the_rest()
    {
        var (queue, told) = (_stage.Resolve<ITriggerableActionsQueueController>(), new List<string>());
        _stage.Game.Container.Instance(told);
        Assert.True(queue.Trigger(TriggerableActionTriggerType.PreloadState).IsCompletedSuccessfully);
        queue.RegisterAction<Late>(TriggerableActionTriggerType.PreloadState);
        queue.RegisterAction<Broken>(TriggerableActionTriggerType.PreloadState);
        queue.RegisterAction<Late>(TriggerableActionTriggerType.PreloadState);
        queue.RegisterAction<Early>(TriggerableActionTriggerType.PreloadState);

        Assert.True(queue.Trigger(TriggerableActionTriggerType.PreloadState).IsCompletedSuccessfully);
        Assert.Equal([nameof(Early), nameof(Late), nameof(Broken)], told);
        Assert.Single(_log.Errors);
    }

    private abstract class Step(List<string> told, int priority) : ITriggerableAction
    {
        public int Priority => priority;

        public Task Trigger()
        {
            told.Add(GetType().Name);
            return this is Broken ? Task.FromException(new InvalidOperationException()) : Task.CompletedTask;
        }
    }

    private sealed class Early(List<string> told) : Step(told, 5);

    private sealed class Late(List<string> told) : Step(told, 0);

    private sealed class Broken(List<string> told) : Step(told, 0);
}
