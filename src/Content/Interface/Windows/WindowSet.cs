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
    public static UIContent Create(PlayerInputSettings controls, BustBook busts)
    {
        var input = new InputPopup(controls);
        return new(
            new() { AssetName = "screens", Screens = Screens() },
            new() { AssetName = "popups", Popups = Popups(input, new LoadingPopup(busts)) },
            new() { AssetName = "components", Components = Components(input) },
            InterfaceStyle.Create());
    }

    private static List<AuthoredView> Screens() =>
    [
        Of<BattleScreenView, BattleScreenViewMediator>(BattleScreen.Template),

        Pending.Screen<MainScreenViewModel>(),
        Pending.Screen<LevelRewardsHyperCasualHeroUnlockViewModel>(),
        Pending.Screen<LevelRewardsHyperCasualCasesViewModel>(),
        Pending.Screen<LevelRewardsHyperCasualRouletteViewModel>(),
        Pending.Screen<LevelRewardsHyperCasualSkillsViewModel>(),

        Pending.Screen<SkillsScreenViewModel>(),
    ];

    /// <summary>In drawing order, from back to front.</summary>
    private static List<AuthoredView> Popups(InputPopup input, LoadingPopup loading) =>
    [
        Of<EnemiesHealthPopupView, EnemyHealthViewMediator>(EnemyBars.Popup),
        Of<CombatMessagesView, CombatMessagesViewMediator>(CombatMessages.Popup),
        Of<InputPopupView, InputPopupViewMediator>(input.Template),
        Of<ComboMeterPopupView, ComboMeterPopupViewMediator>(ComboMeter.Template),
        Of<NextWavePopupView>(NextWavePopup.Template),
        Pending.Popup<LevelPackProgressPopupViewModel>(),

        Of<TutorialPopupView, TutorialPopupViewMediator>(TutorialPopup.Template),

        Pending.Popup<DailyRewardsViewModel>(),
        Pending.Popup<CashShopPopupViewModel>(),

        Pending.Popup<CashPopupViewModel>(),

        Pending.Popup<TrySkillViewModel>(),
        Pending.Popup<TryPromoCharacterViewModel>(),

        Pending.Popup<StarterPackHyperCasualViewModel>(),
        Pending.Popup<OneTimeOfferViewModel>(),
        Pending.Popup<PromoCharacterOfferViewModel>(),

        Of<RespawnView, RespawnViewMediator>(RespawnPopup.Template),
        Of<PauseView, PauseViewMediator>(PausePopup.Template),

        Pending.Popup<SettingsPopupViewModel>(),
        Pending.Popup<CameraSettingsPopupViewModel>(),

        Of<LoadingPopupView>(loading.Template),
        Of<FadePopupView>(FadePopup.Template),

        // The fade still covers the screen during the login popups.
        Pending.Popup<FamilyPolicyViewModel>(),
        Pending.Popup<PremiumSubscriptionOfferViewModel>(),
        Pending.Popup<PremiumSubscriptionDailyRewardViewModel>(),

        Pending.Popup<MoveResourcePopupViewModel>(),
    ];

    /// <summary>What windows build at run time, one for each view model.</summary>
    private static List<AuthoredView> Components(InputPopup input) =>
    [
        // Battle
        Of<EnemyHealthView>(EnemyBars.Bar),
        Of<CombatMessageView>(CombatMessages.Message),
        Of<SkillInputView>(input.Skill),

        // Lobby and rewards

        // Skills and settings

        // Shop and offers
    ];
}
