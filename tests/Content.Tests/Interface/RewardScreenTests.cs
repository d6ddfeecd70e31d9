using Arena.Common.Metagame.Configuration.Assets;
using Arena.Common.Metagame.Services;
using Arena.Content.Levels;
using Arena.Content.Tests.Services;
using Arena.Engine.Interface;
using Arena.Game.Levels;
using Arena.Game.Lobby;
using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Windows;
using Arena.Game.UI.Navigation;

namespace Arena.Content.Tests.Interface;

public class RewardScreenTests
{
    /// <summary>The card's five seconds, the reward's delay, and the flight of the coins.</summary>
    private const float AdSeconds = 8;

    private ServiceStage _stage = null!;

    private int LevelCash => _stage.Get<ICampaignProgressProvider>().Get().GetLastRegularResourceReward<Cash>().Amount;
    private int ShownCash => _stage.Get<IInventoryDecorator>().Cash.Value;

    [Fact]
    public void The_first_case_is_free_and_each_further_one_costs_an_advertisement()
    {
        AfterLevel(2);
        var view = Open<LevelRewardsHyperCasualCasesViewModel, LevelRewardsHyperCasualCasesView>();
        var rewards = _stage.Get<ICampaignProgressProvider>().Get().LastCaseReward
            .Select(item => ((ResourceContent)item.Content).Resource.Amount).ToList();
        var (start, cases) = (_stage.Cash, Shown<LevelRewardsHyperCasualCaseView>());
        Assert.Equal(($"{rewards.Max()}", false), (view.BestRewardValue.Text, view.CloseButton.Object.IsActive));

        // The level's own reward is still flying to the counter.
        Assert.Equal(start - LevelCash, ShownCash);
        _stage.Step(2);
        Assert.Equal(start, ShownCash);

        cases[3].OpenButton.Click();
        cases[3].OpenButton.Click();
        Assert.Equal((start + rewards[0], true), (_stage.Cash, view.CloseButton.Object.IsActive));
        _stage.Click(cases[0].OpenButton);
        Assert.Equal(start + rewards[0], _stage.Cash);
        _stage.Step(AdSeconds);

        Assert.Equal($"{rewards[1]}", cases[0].RewardCountLabel.Text);
        Assert.Equal((start + rewards[0] + rewards[1], _stage.Cash), (_stage.Cash, ShownCash));
        Assert.Equal("Cases", Assert.Single(_stage.Events("AdWatched"))["Screen"]);

        _stage.Click(view.CloseButton);
        view.TakeAway();
        Open<LevelRewardsHyperCasualCasesViewModel, LevelRewardsHyperCasualCasesView>();
        Assert.Equal((rewards.Count, false), (Shown<LevelRewardsHyperCasualCaseView>().Count, view.CloseButton.Object.IsActive));
        Assert.Empty(_stage.Log.Errors);
    }

    [Fact]
    public void The_first_boss_has_hoarded_more_than_any_level_has_paid_and_his_case_shows_it()
    {
        Assert.False(OpenCaseAfter(2).BestRoot.IsActive);

        var stash = OpenCaseAfter(10);
        Assert.True(stash.BestRoot.IsActive);
        Assert.True(int.Parse(stash.RewardCountLabel.Text) > LevelCash);

        LevelRewardsHyperCasualCaseView OpenCaseAfter(int level)
        {
            AfterLevel(level);
            Open<LevelRewardsHyperCasualCasesViewModel, LevelRewardsHyperCasualCasesView>();
            var opened = Shown<LevelRewardsHyperCasualCaseView>()[2];
            _stage.Click(opened.OpenButton);
            return opened;
        }
    }

    [Fact]
    public void A_case_that_holds_no_cash_is_opened_once_like_any_other()
    {
        AfterLevel(2,
            config => config.Campaign.CaseRewardSet[0].Rewards[0] = new(new ResourceContent(new HeroToken(3)), Rarity.Rare, false));
        var view = Open<LevelRewardsHyperCasualCasesViewModel, LevelRewardsHyperCasualCasesView>();
        var (first, start) = (view.ViewModel!.Cases[0], _stage.Get<IInventoryService>().GetHeroTokens().Amount);
        first.Click.Execute(first);
        first.Click.Execute(first);

        Assert.Equal(start + 3, _stage.Get<IInventoryService>().GetHeroTokens().Amount);
        Assert.True(first.IsCollected.Value);
        Assert.False(view.ViewModel.Cases[1].IsFree.Value);
    }

    [Fact]
    public void The_boss_who_was_beaten_grumbles_over_his_stash()
    {
        AfterLevel(Enumerable.Range(11, 20).First(LevelOrder.HasBoss));
        Open<LevelRewardsHyperCasualCasesViewModel, LevelRewardsHyperCasualCasesView>();
        Assert.Contains(Conductor.Boss.Grumble!.English, Shown<Label>().Select(label => label.Text));
    }

    [Fact]
    public void Without_cases_the_screen_hides_at_once()
    {
        AfterLevel(1);
        var isOver = false;
        _stage.Get<IScreenProvider>().Get<LevelRewardsHyperCasualCasesViewModel>().ShowThen(() => isOver = true);
        Assert.True(isOver);
    }

    [Fact]
    public void The_roulette_pays_the_multiplier_that_was_under_the_arrow_at_the_press()
    {
        AfterLevel(1);
        var (view, start) = (Open<LevelRewardsHyperCasualRouletteViewModel, LevelRewardsHyperCasualRouletteView>(), _stage.Cash);
        StepUntil(() => view.RewardMultiplierLabel.Text == "5x");
        _stage.Click(view.GetMultipliedRewardButton);
        _stage.Step(AdSeconds);

        var cards = Assert.Single(Shown<LevelRewardsHyperCasualSkillsView>());
        Assert.Equal((start + 4 * LevelCash, _stage.Cash), (_stage.Cash, ShownCash));
        Assert.Equal((5 * LevelCash, false), (cards.MissionReward.Value, cards.BonusCashRoot.IsActive));
        Assert.False(view.Object.IsActive);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_arrow_goes_on_when_no_advertisement_pays(bool isOffline)
    {
        AfterLevel(1);
        var (view, start) = (Open<LevelRewardsHyperCasualRouletteViewModel, LevelRewardsHyperCasualRouletteView>(), _stage.Cash);
        StepUntil(() => view.RewardMultiplierLabel.Text == "5x");
        _stage.Faults.IsReachable = !isOffline;
        _stage.Click(view.GetMultipliedRewardButton);
        Assert.Equal(isOffline, view.ArrowAnimation.IsPlaying);
        if (!isOffline) _stage.Click(_stage.AdCard.CloseButton);

        StepUntil(() => view.RewardMultiplierLabel.Text == "4x");
        Assert.Equal((start, $"+{4 * LevelCash}"), (_stage.Cash, view.MultipliedRewardLabel.Text));
    }

    [Theory]
    [InlineData(true, CampaignCashRewardMultiplierStatus.Default, true)]
    [InlineData(false, CampaignCashRewardMultiplierStatus.Default, true)]
    [InlineData(true, CampaignCashRewardMultiplierStatus.AlwaysDisabled, false)]
    public void The_plain_reward_leads_to_the_cards(bool hasRoulette, CampaignCashRewardMultiplierStatus status, bool hasBonus)
    {
        AfterLevel(1,
            config => (config.GameFeatures.IsRouletteEnabled, config.GameFeatures.CampaignCashMultiplierStatus) = (hasRoulette, status));
        var view = Open<LevelRewardsHyperCasualRouletteViewModel, LevelRewardsHyperCasualRouletteView>();
        view.GetBaseRewardButton.Click();
        view.GetBaseRewardButton.Click();
        _stage.Step(0.1f);

        var cards = Assert.Single(Shown<LevelRewardsHyperCasualSkillsView>());
        Assert.Equal((LevelCash, hasBonus), (cards.MissionReward.Value, cards.BonusCashRoot.IsActive));
        Assert.Equal(hasRoulette ? 1 : 0, _stage.Events("RouletteSkipped").Count);
    }

    [Fact]
    public void The_bonus_triples_the_reward_once()
    {
        AfterLevel(1);
        var (view, start) = (OpenCards(), _stage.Cash);
        _stage.Click(view.WatchAdButton);
        _stage.Step(AdSeconds);
        view.WatchAdButton.Click();
        _stage.Step(AdSeconds);

        Assert.Equal((start + 2 * LevelCash, _stage.Cash, 3 * LevelCash), (_stage.Cash, ShownCash, view.MissionReward.Value));
        Assert.Equal("X3", Assert.Single(_stage.Events("AdWatched"))["Screen"]);
    }

    [Fact]
    public void A_card_is_bought_once_and_one_that_is_too_dear_opens_the_shop()
    {
        AfterLevel(1);
        var (view, start) = (OpenCards(), _stage.Cash);
        var (cards, shopVisits) = (view.ViewModel!.Skills, 0);
        _stage.Get<IPopupProvider>().Get<CashShopPopupViewModel>(asSingle: true).TryShow.AddListener(_ => shopVisits++);
        Assert.InRange(start, cards[0].Price.Value, cards[0].Price.Value + cards[1].Price.Value - 1);

        cards[0].Click.Execute(cards[0].SkillId.Value);
        cards[0].Click.Execute(cards[0].SkillId.Value);
        Assert.Equal((start - cards[0].Price.Value, 0), (_stage.Cash, shopVisits));
        Assert.False(cards[1].CanPay.Value);
        Assert.True(_stage.Get<ISkillService>().IsObtained(LynxHero.Id, new(cards[0].SkillId.Value)));

        _stage.Click(Shown<LevelRewardsHyperCasualSkillView>()[1].UnlockButton);
        Assert.Equal((1, false), (shopVisits, cards[1].IsUnlocked.Value));
    }

    [Fact]
    public void With_every_skill_learned_there_is_a_continue_button_in_place_of_cards()
    {
        AfterLevel(1);
        var skills = _stage.Get<ISkillService>();
        _stage.Get<IInventoryService>().AddCash(new(1_000_000));
        while (skills.GetAvailableSkills(LynxHero.Id) is [var next, ..]) skills.Obtain(LynxHero.Id, next.Id);
        var view = OpenCards();

        Assert.Empty(Shown<LevelRewardsHyperCasualSkillView>());
        _stage.Click(view.ContinueButton);
        Assert.False(view.ViewModel!.IsShown);
    }

    [Fact]
    public void The_hero_fills_in_two_steps_and_his_screen_closes_by_itself()
    {
        AfterLevel(3);
        var view = Open<LevelRewardsHyperCasualHeroUnlockViewModel, LevelRewardsHyperCasualHeroUnlockView>();
        Assert.Equal(("25%", false), (view.UnlockProgress.Text, view.HireButton.Object.IsActive));
        Assert.InRange(view.ViewModel!.NewProgress.Value, 0.26f, 0.49f);

        StepUntil(() => !view.Object.IsActive);
        Assert.Equal("50%", view.UnlockProgress.Text);
        Assert.Empty(_stage.Log.Errors);
    }

    [Fact]
    public void A_complete_hero_waits_to_be_hired()
    {
        AfterLevel(5);
        var view = Open<LevelRewardsHyperCasualHeroUnlockViewModel, LevelRewardsHyperCasualHeroUnlockView>();
        _stage.Step(10);
        _stage.Click(view.HireButton);
        view.HireButton.Click();

        Assert.True(_stage.Get<ICharacterService>().CanSelect(JesterHero.Id));
        Assert.False(view.Object.IsActive);
        Assert.Empty(_stage.Log.Errors);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void The_roulette_makes_its_full_entrance_only_when_no_hero_came_before_it(int level, bool showsHero)
    {
        AfterLevel(level);
        var view = Open<LevelRewardsHyperCasualHeroUnlockViewModel, LevelRewardsHyperCasualHeroUnlockView>();
        var roulette = _stage.Get<IScreenProvider>().Get<LevelRewardsHyperCasualRouletteViewModel>();
        Assert.Equal((showsHero, !showsHero), (view.Object.IsActive, roulette.ShouldPlayFullShowAnimation.Value));
    }

    private void AfterLevel(int level, Action<GameConfig>? change = null)
    {
        _stage = new(prepare: stage => change?.Invoke(stage.Game.Set.Settings.GameConfig), level: level);
        _stage.Get<ICurrentLevelService>().CompleteLevel();
        _stage.Open<CashPopupViewModel, CashPopupView>();
        _stage.Step(1);
    }

    private TView Open<TModel, TView>() where TModel : class, IScreenViewModelBase where TView : class
    {
        _stage.Get<IScreenProvider>().Show<TModel>(null);
        _stage.Step(0.1f);
        return _stage.World.Interface.Canvases[0].Object.GetInChildren<TView>(includeInactive: true)!;
    }

    private LevelRewardsHyperCasualSkillsView OpenCards()
    {
        _stage.Click(Open<LevelRewardsHyperCasualRouletteViewModel, LevelRewardsHyperCasualRouletteView>().GetBaseRewardButton);
        return Assert.Single(Shown<LevelRewardsHyperCasualSkillsView>());
    }

    private List<T> Shown<T>() where T : class
    {
        var views = new List<T>();
        _stage.World.Interface.Canvases[0].Object.GetAll(views);
        return views;
    }

    private void StepUntil(Func<bool> condition)
    {
        for (var frame = 0; frame < 600 && !condition(); frame++) _stage.World.Loop.StepFrames(1);
        Assert.True(condition());
    }
}
