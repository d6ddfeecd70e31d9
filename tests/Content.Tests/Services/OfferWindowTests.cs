using Arena.Common.Metagame.Services;
using Arena.Game.Lobby;
using Arena.Game.Services;
using Arena.Game.Services.Local;
using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Windows;
using Arena.Game.UI.Navigation;
using Arena.Game.UI.Offers;

namespace Arena.Content.Tests.Services;

public class OfferWindowTests
{
    [Fact]
    public void Consent_needs_the_tick_and_is_saved_before_the_popup_hides()
    {
        var stage = new ServiceStage();
        var view = stage.Open<FamilyPolicyViewModel, FamilyPolicyView>();
        bool? wasSaved = null;
        view.ViewModel!.WhenHidden(() => wasSaved = stage.Get<IGameStateStorage>().Get().IsFamilyPolicyAgreed);
        Assert.False(view.MainText.Object.IsActive || view.AdditionalText.Object.IsActive);

        stage.Click(view.PlayButton);
        Assert.Null(wasSaved);
        stage.Click(view.CheckBox);
        view.PlayButton.Click();
        view.PlayButton.Click();

        Assert.True(wasSaved);
        Assert.Single(stage.Events("AgreementCommitted"));
    }

    [Fact]
    public void Only_addresses_of_the_web_become_links()
    {
        var stage = new ServiceStage();
        stage.Game.Set.Settings.ServiceData.ParseData("""{ "privacyUrl": "https://example.org/a>b", "termsUrl": "/bin/sh" }""", stage.Log);
        var policy = stage.Open<FamilyPolicyViewModel, FamilyPolicyView>();
        var premium = stage.Open<PremiumSubscriptionOfferViewModel, PremiumSubscriptionOfferView>();

        Assert.StartsWith("<link=https://example.org/a%3Eb>", policy.MainText.Text);
        Assert.Equal((true, false), (policy.MainText.Object.IsActive, policy.AdditionalText.Object.IsActive));
        Assert.Equal((true, false), (premium.PrivacyPolicyButton.Object.IsActive, premium.TermOfUseButton.Object.IsActive));
    }

    [Fact]
    public void A_bought_subscription_closes_its_popup_and_gives_the_cash_that_it_names()
    {
        var stage = new ServiceStage();
        var (start, view) = (stage.Cash, stage.Open<PremiumSubscriptionOfferViewModel, PremiumSubscriptionOfferView>());
        stage.Click(view.SubscribeButton);
        stage.AnswerStore(confirm: false);
        Assert.True(view.Object.IsActive);

        stage.Click(view.SubscribeButton);
        stage.AnswerStore(confirm: true);

        Assert.False(view.Object.IsActive);
        Assert.Equal(start + view.ViewModel!.WelcomeCashAmount.Value, stage.Cash);
        Assert.Empty(stage.Events("SubscriptionScreenClosed"));
    }

    [Fact]
    public void The_subscription_gives_more_cash_than_the_shop_does_for_its_price_as_its_text_says()
    {
        var stage = new ServiceStage();
        var offer = stage.Open<PremiumSubscriptionOfferViewModel, PremiumSubscriptionOfferView>().ViewModel!;
        var shop = stage.Open<CashShopPopupViewModel, CashShopPopupView>().ViewModel!;
        var rival = shop.Products.Single(product => product.Cost.Value == offer.SubscriptionPrice.Value);
        Assert.True(offer.WelcomeCashAmount.Value > rival.Content.ProductCount.Value);
    }

    [Fact]
    public void The_daily_gift_is_collected_once_also_without_a_counter_to_fly_to()
    {
        var stage = new ServiceStage();
        var (start, view) = (stage.Cash, stage.Open<PremiumSubscriptionDailyRewardViewModel, PremiumSubscriptionDailyRewardView>());
        Assert.Equal(("24:00:00", false), (view.Timer.Text, view.CollectButton.Object.IsActive));

        stage.Wall.Advance(TimeSpan.FromDays(1));
        stage.Step(1.1f);
        stage.Click(view.CollectButton);
        view.CollectButton.Click();

        Assert.Equal((start + 300, start + 300), (stage.Cash, stage.Get<IInventoryDecorator>().Cash.Value));
        Assert.True(view.TimerButton.IsActive);
        Assert.Empty(stage.Log.Errors);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_daily_gift_leads_back_to_the_main_screen_only_from_there(bool isNavigated)
    {
        var stage = new ServiceStage();
        var (navigator, gift) = (stage.Get<IUINavigator>(), stage.Get<IPopupProvider>().Get<PremiumSubscriptionDailyRewardViewModel>(true));
        if (isNavigated) navigator.Show(gift, null);
        else gift.TryShow.Execute(null);
        IWindowViewModelBase? next = null;
        navigator.OnShowScreen += window => next = window;

        gift.Back.Execute();

        Assert.Equal(isNavigated, next is MainScreenViewModel);
    }

    [Fact]
    public void Bought_cash_closes_the_shop_and_reaches_the_counter()
    {
        var stage = new ServiceStage();
        var (start, shop) = (stage.Cash, stage.Open<CashShopPopupViewModel, CashShopPopupView>());
        var rows = new List<ShopProductView>();
        shop.Object.GetAll(rows, includeInactive: false);
        Assert.Equal(["$0.99", "$2.99", "$4.99", "$9.99", "$19.99"], rows.Select(row => row.CostLabel.Text));

        stage.Click(rows[1].BuyButton);
        stage.AnswerStore(confirm: true);
        stage.Step(3);

        Assert.False(shop.Object.IsActive);
        Assert.Equal((start + 3500, start + 3500), (stage.Cash, stage.Get<IInventoryDecorator>().Cash.Value));
        Assert.Equal("purchase", stage.Events("ResourceMovement").Single()["MovementReason"]);
    }

    [Fact]
    public void The_starter_pack_closes_when_its_time_is_up_and_leaves_no_timer_behind()
    {
        var stage = new ServiceStage(level: 4);
        stage.Get<IStarterPackOfferService>().TryActivate();
        stage.Wall.Advance(new(18, 55, 57));
        stage.Click(stage.Open<StarterPackHyperCasualViewModel, StarterPackHyperCasualView>().CloseButton);
        var view = stage.Open<StarterPackHyperCasualViewModel, StarterPackHyperCasualView>();
        var model = view.ViewModel!;
        Assert.Equal(("05:04:03", "$2.99", "$5.98", 50),
            (view.TimerLabel.Text, model.Price.Value, model.FullPrice.Value, model.Discount.Value));

        var hides = 0;
        model.Hide.AddListener(_ => hides++);
        stage.Wall.Advance(TimeSpan.FromHours(6));
        stage.Click(view.BuyButton);
        stage.Step(4);

        Assert.Equal(1, hides);
        Assert.False(stage.Get<Overlays>().StoreDialog.Object.IsActive);
    }

    [Fact]
    public void The_starter_pack_gives_the_cash_that_it_names()
    {
        var stage = new ServiceStage(level: 4);
        stage.Get<IStarterPackOfferService>().TryActivate();
        var (start, view) = (stage.Cash, stage.Open<StarterPackHyperCasualViewModel, StarterPackHyperCasualView>());
        stage.Click(view.BuyButton);
        stage.AnswerStore(confirm: true);
        Assert.Equal(start + view.ViewModel!.CashAmount.Value, stage.Cash);
    }

    [Fact]
    public void The_starter_pack_shows_its_skill_only_to_who_lacks_it()
    {
        var stage = new ServiceStage(level: 4);
        stage.Get<IStarterPackOfferService>().TryActivate();
        var view = stage.Open<StarterPackHyperCasualViewModel, StarterPackHyperCasualView>();
        Assert.Equal((true, false), (view.SkillPart.IsActive, view.CoinsInItsPlace.IsActive));
        stage.Click(view.CloseButton);

        stage.Game.SkipTo(level: 4, allSkills: true);
        stage.Open<StarterPackHyperCasualViewModel, StarterPackHyperCasualView>();
        Assert.Equal((false, true), (view.SkillPart.IsActive, view.CoinsInItsPlace.IsActive));
    }

    [Fact]
    public void A_purchase_that_arrives_a_level_late_still_grants_what_was_on_offer()
    {
        var stage = new ServiceStage(level: 11);
        var view = stage.Open<OneTimeOfferViewModel, OneTimeOfferView>();
        var skill = new SkillId(view.ViewModel!.Skill.SkillId.Value);
        stage.Click(view.BuyButton);
        stage.Click(view.CloseButton);
        stage.Get<ICampaignService>().CompleteLevel();

        stage.AnswerStore(confirm: true);

        Assert.True(stage.Get<ISkillService>().IsObtained(new("Lynx"), skill));
    }

    /// <summary>They may appear unasked, where the player is just pressing something else.</summary>
    [Theory]
    [InlineData("OneTimeOfferPopup")]
    [InlineData("PremiumOfferPopup")]
    [InlineData("PromoCharacterOfferPopup")]
    [InlineData("RespawnPopup")]
    [InlineData("StarterPackPopup")]
    public void The_second_half_of_a_double_click_presses_nothing_in_a_new_offer(string name)
    {
        var stage = new WindowStage(ArenaGame.CreateWorld(seed: 1, new MemoryLogger()), new(typeof(OfferWindowTests).Assembly));
        stage.OpenSample(stage.Windows.Single(window => window.Template.Name == name));
        for (var frame = 0; frame < 20; frame++)
        {
            stage.World.Loop.StepFrames(1);
            Assert.DoesNotContain(new ScreenReader(stage.World).Buttons(), button => button.Window == name);
        }

        stage.Step(1);
        Assert.Contains(new ScreenReader(stage.World).Buttons(), button => button.Window == name);
    }

    [Fact]
    public void Offers_with_nothing_to_sell_hide_without_showing()
    {
        var stage = new ServiceStage(level: 11);
        stage.Get<IOfferService>().Buy(new("Offer.Chandelier"));
        var hidden = 0;

        stage.Get<IPopupProvider>().Get<OneTimeOfferViewModel>(true).ShowThen(() => hidden++);
        stage.Get<IPopupProvider>().Get<PromoCharacterOfferViewModel>(true).ShowThen(() => hidden++);

        Assert.Equal(2, hidden);
        Assert.Empty(stage.Events("Offer"));
    }

    [Fact]
    public void A_promoted_hero_is_not_offered_to_his_owner()
    {
        var stage = new ServiceStage(level: 8);
        stage.Get<IOfferService>().Buy(new("Offer.Vanguard"));
        Assert.False(stage.Open<PromoCharacterOfferViewModel, PromoCharacterOfferView>().Object.IsActive);
    }

    [Fact]
    public void A_bought_skill_is_not_on_sale_again_after_a_restart_with_another_hero()
    {
        var first = new ServiceStage(level: 11);
        first.Get<IOfferService>().Buy(new("Offer.Chandelier"));
        first.Game.SkipTo(11, JesterHero.Id);

        var stage = new ServiceStage(first.Preferences, first.Folder, level: 11);

        Assert.Null(stage.Get<OneTimeOffers>().FindAfter(10));
        Assert.False(stage.Open<OneTimeOfferViewModel, OneTimeOfferView>().Object.IsActive);
    }

    [Theory]
    [InlineData(3, new[] { 1, 2, 0, 1 })]
    [InlineData(1, new[] { 0, 0, 0, 0 })]
    public void A_promoted_heros_skills_take_turns_however_many_there_are(int count, int[] expected)
    {
        var stage = new ServiceStage(level: 8);
        var view = stage.Open<PromoCharacterOfferViewModel, PromoCharacterOfferView>();
        var skills = view.ViewModel!.Skills;
        while (skills.Count > count) skills.Remove(skills[^1]);
        view.ViewModel.ShowContent.Execute();

        foreach (var index in expected)
        {
            Assert.Same(skills[index], view.SkillPreviewView.ViewModel);
            Assert.Same(view.Slots[index], view.Slots.Single(slot => slot.Arrow.IsActive));
            stage.Step(3.02f);
        }

        stage.Click(view.Slots[0].Button);
        Assert.Same(skills[0], view.SkillPreviewView.ViewModel);
        Assert.Equal(count, view.Slots.Count(slot => slot.Button.Object.IsActive));
        Assert.Empty(stage.Log.Errors);
    }

    [Fact]
    public void Each_watched_advertisement_claims_the_next_reward_of_the_day()
    {
        var stage = new ServiceStage();
        var (start, view) = (stage.Cash, stage.Open<DailyRewardsViewModel, DailyRewardsView>(asSingle: false));
        var items = new List<DailyRewardsItemView>();
        view.Object.GetAll(items, includeInactive: false);

        stage.Click(items[0].ClaimButton);
        stage.Step(5.5f);

        Assert.Equal(start + items[0].ViewModel!.ContentItemViewModel.Amount.Value, stage.Cash);
        Assert.True(items[0].CompletedMarker.IsActive && items[1].CurrentMarker.IsActive && items[2].LockedMarker.IsActive);
        Assert.Equal("0", stage.Events("DailyRewardGot").Single()["RewardIndex"]);
        view.ViewModel!.Hide.Execute(null);
        Assert.Equal(0, stage.Get<IVisualNotificationsService>().GetAmount(VisualNotificationsList.DailyRewardReset).Value);
    }
}
