using Arena.Common.Metagame.Services;
using Arena.Engine.Interface;
using Arena.Engine.Loop;
using Arena.Game.Levels.Schemes;
using Arena.Game.Lobby;
using Arena.Game.Services;
using Arena.Game.UI.Navigation;

namespace Arena.Content.Tests.Interface;

public class LobbyWindowTests
{
    private readonly MemoryLogger _log = new();
    private readonly HandTurnedTime _wall = new();
    private readonly WindowStage _stage;

    public LobbyWindowTests() => _stage = new(ArenaGame.CreateWorld(seed: 1, _log, _wall), new(typeof(LobbyWindowTests).Assembly));

    private IUINavigator Navigator => _stage.Resolve<IUINavigator>();

    [Fact]
    public void Cash_and_level_strip_come_and_go_with_the_lobby_s_windows()
    {
        Navigator.Show<FadePopupViewModel>(asSingle: true);
        var lobby = Navigator.Show<MainScreenViewModel>();
        Assert.Equal((true, true), Popups());
        Assert.False(_stage.View<MainScreenView>().DailyRewardBtn.Object.IsActive);

        lobby.OpenSkills.Execute();
        lobby.OpenSettings.Execute();
        Assert.Equal((true, false), Popups());
        Navigator.Back();
        Assert.Equal((true, true), Popups());

        lobby.OpenSettings.Execute();
        Assert.Equal((false, false), Popups());
        Navigator.Back();
        Assert.Equal((true, true), Popups());

        (bool Cash, bool Strip) Popups()
        {
            _stage.Step(0.5f);
            return (_stage.View<CashPopupView>().Object.IsActive, _stage.View<LevelPackProgressPopupView>().Object.IsActive);
        }
    }

    [Fact]
    public void The_offer_s_card_counts_down_and_no_timer_outlives_it()
    {
        var lobby = _stage.Open<MainScreenViewModel>();
        Assert.False(lobby.OfferButton.IsActive.Value);
        _stage.Resolve<IStarterPackOfferService>().SetOfferShown();
        for (var visit = 0; visit < 3; visit++) _stage.Open<MainScreenViewModel>();
        _wall.Advance(new TimeSpan(21, 56, 56));
        _stage.Step(1.1f);
        Assert.Equal("02:03:04", _stage.View<MainScreenOfferView>().TimerLabel.Text);

        _wall.Advance(TimeSpan.FromHours(3));
        _stage.Step(1.1f);
        Assert.False(lobby.OfferButton.IsActive.Value);
        var stored = _stage.Resolve<IPreferenceStore>().GetText("StarterPackOffer");
        _wall.Advance(TimeSpan.FromHours(1));
        _stage.Step(3);
        Assert.Equal(stored, _stage.Resolve<IPreferenceStore>().GetText("StarterPackOffer"));
    }

    [Fact]
    public void The_lobby_names_the_hero_who_is_selected_when_it_returns()
    {
        var lobby = _stage.Open<MainScreenViewModel>();
        var name = _stage.View<MainScreenView>().Object.FindChild("hero")!.GetInChildren<Label>()!;
        Assert.Equal("Lynx", name.Text);

        lobby.Hide.Execute(null);
        _stage.Game.SkipTo(level: 1, new("Titan"));
        _stage.Open<MainScreenViewModel>();
        Assert.Equal("Titan", name.Text);
    }

    [Fact]
    public void The_gift_becomes_ready_while_the_lobby_is_open()
    {
        _stage.Open<MainScreenViewModel>();
        var gift = _stage.View<MainScreenSubscriptionRewardView>();
        Assert.Equal((false, true), (gift.CollectRoot.IsActive, gift.TimerRoot.IsActive));

        _wall.Advance(TimeSpan.FromDays(1));
        _stage.Step(1.1f);
        var badge = _stage.Resolve<IVisualNotificationsService>().GetAmount(VisualNotificationsList.SubscriptionDailyRewardUpdate);
        Assert.Equal((true, false, 1), (gift.CollectRoot.IsActive, gift.TimerRoot.IsActive, badge.Value));
    }

    [Fact]
    public void The_strip_shows_the_levels_of_the_location()
    {
        var stage = new WindowStage(ArenaGame.CreateWorld(seed: 1, _log), new(typeof(LobbyWindowTests).Assembly), level: 1);
        var settings = stage.Game.Set.Settings;
        var stories = settings.LevelsGenerator.Levels.LevelFamilies
            .Select(location => location.Levels.Where(level => level.OnLoopType != LevelLoopType.RepeatOnly).ToList());
        var last = 0;
        foreach (var story in stories.Where(story => story.Count > 0))
        {
            var numbers = Enumerable.Range(last + 1, story.Count).ToList();
            last += story.Count;
            stage.PlayUntil(last);
            var shown = stage.Open<LevelPackProgressPopupViewModel>().Progress.Indicators.Take(story.Count).ToList();

            Assert.Equal(numbers, shown.Select(level => level.LevelNumber.Value));
            Assert.Equal(numbers.SkipLast(1), Marked(LevelIndicatorState.Complete));
            Assert.Equal([last], Marked(LevelIndicatorState.Current));
            Assert.Equal(numbers.Where(number => story[number - numbers[0]].IsBoss), Marked(LevelIndicatorState.Boss));
            Assert.Equal(
                numbers.Where(number => settings.GameConfig.PromoCharacterSet.Any(promotion => promotion.CampaignLevel == number)),
                Marked(LevelIndicatorState.PromoCharacter));

            IEnumerable<int> Marked(LevelIndicatorState state) =>
                shown.Where(level => level.IndicatorState.Value.HasFlag(state)).Select(level => level.LevelNumber.Value);
        }
    }

    [Fact]
    public void The_strip_promotes_nobody_who_is_there_already_except_on_levels_that_are_won()
    {
        var set = new GameSet(typeof(LobbyWindowTests).Assembly);
        var promotions = set.Settings.GameConfig.PromoCharacterSet;
        (promotions[0].CampaignLevel, promotions[1].CampaignLevel) = (1, 2);
        var stage = new WindowStage(ArenaGame.CreateWorld(seed: 1, _log), set, level: 2);
        foreach (var hero in HeroList.All) stage.Game.SkipTo(level: 2, hero.Id);

        var shown = stage.Open<LevelPackProgressPopupViewModel>().Progress.Indicators;
        Assert.Equal([true, false], shown.Take(2).Select(level => level.IndicatorState.Value.HasFlag(LevelIndicatorState.PromoCharacter)));
    }

    [Fact]
    public void A_reused_indicator_shows_its_picture_again_and_takes_its_size()
    {
        var model = _stage.Open<LevelPackProgressPopupViewModel>().Progress.Indicators[0];
        var view = _stage.View<LevelPackProgressIndicatorView>();
        var (small, large) = (new Sprite("small", new(40)), new Sprite("large", new(90)));
        const LevelIndicatorState boss = LevelIndicatorState.Default | LevelIndicatorState.Boss;
        (model.LevelImage.Value, model.IndicatorState.Value) = (small, boss);
        model.IndicatorState.Value = LevelIndicatorState.Default;
        Assert.Equal(view.Next.Sprite, view.Icon.Sprite);

        (model.LevelImage.Value, model.IndicatorState.Value) = (small, boss);
        Assert.Equal(small, view.Icon.Sprite);
        model.LevelImage.Value = large;
        Assert.Equal(new(100, 90), view.Object.Rectangle().Size);
    }

    [Theory]
    [InlineData(0, "done 0")]
    [InlineData(3, "1 1 1 done")]
    [InlineData(20, "3 3 3 3 3 5 done")]
    public void The_shares_of_a_flight_add_up_to_its_amount(int amount, string expected)
    {
        var (popup, heard) = (_stage.Model<MoveResourcePopupViewModel>(), new List<string>());
        var place = _stage.View<MoveResourcePopupView>().Transform;
        popup.MoveResources.Execute(new(null, place, place, amount), share => heard.Add($"{share}"), () => heard.Add("done"));
        _stage.Step(2);
        if (amount > 0) heard.Sort(0, heard.Count - 1, StringComparer.Ordinal);
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Granted_cash_is_shown_when_it_lands_or_at_once_without_a_counter(bool hasCounter)
    {
        if (hasCounter) _stage.Open<CashPopupViewModel>();
        var (shown, gain) = (_stage.Resolve<IInventoryDecorator>().Cash, new Cash(500));
        var start = shown.Value;
        _stage.Resolve<IInventoryService>().AddCash(gain);
        _stage.Resolve<ResourceFlight>().Fly(gain, _stage.World.Interface.Canvases[0].Transform);
        Assert.Equal(hasCounter ? start : start + 500, shown.Value);
        _stage.Step(2);
        Assert.Equal(start + 500, shown.Value);
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void A_combat_number_ends_although_its_popup_was_hidden_meanwhile()
    {
        var (popup, number) = (_stage.Open<CombatMessagesViewModel>(), new CombatMessageViewModel());
        popup.CreateMessage.Execute(number);
        number.Setup.Execute(FightWords.Create().DefaultView, 12, Vector3.Zero, Vector3.UnitZ);
        number.Move.Execute();
        var view = _stage.View<CombatMessageView>();
        popup.Hide.Execute(null);
        _stage.Step(3);
        Assert.True(view.Object.IsDestroyed);
    }

    [Fact]
    public void A_step_of_the_flow_goes_on_once_and_not_after_it_was_given_up()
    {
        var (popup, steps) = (_stage.Model<CashPopupViewModel>(), new List<string>());
        IDisposable? givenUp = null;
        popup.ShowThen(() =>
        {
            steps.Add("first");
            givenUp!.Dispose();
            popup.Hide.Execute(null);
        });
        givenUp = popup.WhenHidden(() => steps.Add("given up"));
        popup.Hide.Execute(null);
        popup.Hide.Execute(null);
        Assert.Equal(["first"], steps);
    }
}
