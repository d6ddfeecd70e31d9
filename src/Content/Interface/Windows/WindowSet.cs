using Arena.Content.Interface.Windows.Lobby;
using Arena.Content.Interface.Windows.Rewards;
using Arena.Game.Foundation.Input;
using Arena.Game.UI;
using Arena.Game.UI.Binding.Windows;
using static Arena.Game.UI.Binding.Windows.AuthoredView;

namespace Arena.Content.Interface.Windows;

/// <summary>
/// All windows. One line registers a view, its mediator and its template; the container's bindings, the gallery's page, the bench and the
/// test that the window builds follow from it.
/// </summary>
public static class WindowSet
{
    public static UIContent Create(PlayerInputSettings controls)
    {
        var input = new InputPopup(controls);
        return new(
            new() { AssetName = "screens", Screens = Screens(controls) },
            new() { AssetName = "popups", Popups = Popups(input) },
            new() { AssetName = "components", Components = Components(input, controls) },
            InterfaceStyle.Create());
    }

    private static List<AuthoredView> Screens(PlayerInputSettings controls) =>
    [
        Of<BattleScreenView, BattleScreenViewMediator>(BattleScreen.Create(controls.InputType)),
        Of<MainScreenView, MainScreenViewMediator>(MainScreen.Template),
        Of<LevelRewardsHyperCasualHeroUnlockView, LevelRewardsHyperCasualHeroUnlockVewMediator>(HeroUnlockScreen.Template),
        Of<LevelRewardsHyperCasualCasesView, LevelRewardsHyperCasualCasesVewMediator>(CasesScreen.Template),
        Of<LevelRewardsHyperCasualRouletteView, LevelRewardsHyperCasualRouletteVewMediator>(RouletteScreen.Template),
        Of<LevelRewardsHyperCasualSkillsView, LevelRewardsHyperCasualSkillsVewMediator>(SkillPurchaseScreen.Template),
        Of<SkillsScreenView, SkillsScreenViewMediator>(SkillsScreen.Template)
            .With<CharacterSelectViewMediator>().With<CharacterPreviewViewMediator>().With<SkillTreeViewMediator>(),
    ];

    /// <summary>In drawing order, from back to front.</summary>
    private static List<AuthoredView> Popups(InputPopup input) =>
    [
        Of<EnemiesHealthPopupView, EnemyHealthViewMediator>(EnemyBars.Popup),
        Of<CombatMessagesView, CombatMessagesViewMediator>(CombatMessages.Popup),
        Of<InputPopupView, InputPopupViewMediator>(input.Template),
        Of<ComboMeterPopupView, ComboMeterPopupViewMediator>(ComboMeter.Template),
        Of<NextWavePopupView>(NextWavePopup.Template),
        Of<LevelPackProgressPopupView, LevelPackProgressViewMediator>(LevelStrip.Popup),
        Of<TutorialPopupView, TutorialPopupViewMediator>(TutorialPopup.Template),
        Of<DailyRewardsView, DailyRewardsViewMediator>(DailyRewardsPopup.Template),
        Of<CashShopPopupView, CashShopPopupViewMediator>(CashShopPopup.Template),
        Of<CashPopupView, CashPopupViewMediator>(CashPopup.Template),
        Of<TrySkillView, TrySkillViewMediator>(TrySkillPopup.Template),
        Of<TryPromoCharacterView, TryPromoCharacterViewMediator>(TryPromoCharacterPopup.Template),
        Of<StarterPackHyperCasualView, StarterPackOfferHyperCasualViewMediator>(StarterPackPopup.Template),
        Of<OneTimeOfferView, OneTimeOfferViewMediator>(OneTimeOfferPopup.Template),
        Of<PromoCharacterOfferView, PromoCharacterOfferViewMediator>(PromoCharacterOfferPopup.Template),
        Of<RespawnView, RespawnViewMediator>(RespawnPopup.Template),
        Of<PauseView, PauseViewMediator>(PausePopup.Template),
        Of<SettingsPopupView, SettingsPopupViewMediator>(SettingsPopup.Template),
        Of<CameraSettingsPopupView, CameraSettingsPopupViewMediator>(CameraSettingsPopup.Template),
        Of<LoadingPopupView>(LoadingPopup.Template),
        Of<FadePopupView>(FadePopup.Template),

        // The fade still covers the screen during the login popups.
        Of<FamilyPolicyView, FamilyPolicyViewMediator>(FamilyPolicyPopup.Template),
        Of<PremiumSubscriptionOfferView, PremiumSubscriptionOfferViewMediator>(PremiumOfferPopup.Template),
        Of<PremiumSubscriptionDailyRewardView, PremiumSubscriptionDailyRewardViewMediator>(PremiumDailyRewardPopup.Template),
        Of<MoveResourcePopupView>(FlyingResources.Template),
        Of<SaveWarningView, SaveWarningViewMediator>(SaveWarningPopup.Template),
    ];

    /// <summary>What windows build at run time, one for each view model.</summary>
    private static List<AuthoredView> Components(InputPopup input, PlayerInputSettings controls) =>
    [
        // Battle
        Of<EnemyHealthView>(EnemyBars.Bar),
        Of<CombatMessageView>(CombatMessages.Message),
        Of<SkillInputView>(input.Skill),

        // Lobby and rewards
        Of<LevelPackProgressIndicatorView>(LevelStrip.Indicator),
        Of<LevelRewardsHyperCasualCaseView>(CasesScreen.Case),
        Of<LevelRewardsHyperCasualSkillView>(SkillPurchaseScreen.Card),

        // Skills and settings
        Of<CharacterSelectButtonView>(HeroButton.Template),
        Of<SkillView>(SkillNode.Template),
        Of<SkillComboView>(SkillButtons.Step(controls)),
        Of<SetLanguageButtonView>(SettingsPopup.LanguageButton),

        // Shop and offers
        Of<ShopProductView>(CashShopPopup.Product),
        Of<DailyRewardsItemView>(DailyRewardsPopup.Item),
        Of<PremiumSubscriptionDailyRewardItemView>(PremiumDailyRewardPopup.Item),
    ];
}
