/*
 * Builds the table that UINavigator searches at each change of window: a pair of view model types,
 * and the popups to show or hide on the way. A way back needs an entry of its own, since it is
 * looked up as the reversed pair. A pair without an entry changes no other window.
 */
namespace Arena.Game.UI.Navigation;

/// <summary>Which popups come and go when one window follows another.</summary>
public static class Transitions
{
    public static NavigatorConfig Create()
    {
        // An action holds nothing but its kind, so several rules can share one instance.
        var (showStrip, hideStrip) = (Show<LevelPackProgressPopupViewModel>(), Hide<LevelPackProgressPopupViewModel>());
        var (showCash, hideCash) = (Show<CashPopupViewModel>(), Hide<CashPopupViewModel>());
        ITransitionAction[] enterBattle =
        [
            Show<CombatMessagesViewModel>(), Show<InputPopupViewModel>(), Show<EnemiesHealthPopupViewModel>(),
            Show<ComboMeterPopupViewModel>(),
        ];
        // Also hides PauseViewModel and NextWavePopupViewModel, which enterBattle doesn't show, so
        // neither stays open after the battle.
        ITransitionAction[] leaveBattle =
        [
            Hide<CombatMessagesViewModel>(), Hide<InputPopupViewModel>(), Hide<EnemiesHealthPopupViewModel>(),
            Hide<ComboMeterPopupViewModel>(), Hide<PauseViewModel>(), Hide<NextWavePopupViewModel>(),
        ];
        // The first list holds the anchors: showing one empties the history, so Back can't reach
        // what came before it.
        return new(
            [typeof(LoadingPopupViewModel), typeof(FadePopupViewModel)],
            [
                Rule<FadePopupViewModel, MainScreenViewModel>(
                    [showCash, Show<MoveResourcePopupViewModel>(), showStrip, Show<TutorialPopupViewModel>(), .. leaveBattle]),
                Rule<MainScreenViewModel, SkillsScreenViewModel>(hideStrip),
                Rule<MainScreenViewModel, SettingsPopupViewModel>(hideStrip, hideCash),
                Rule<SkillsScreenViewModel, MainScreenViewModel>(showStrip),
                Rule<SettingsPopupViewModel, MainScreenViewModel>(showStrip, showCash),
                Rule<MainScreenViewModel, DailyRewardsViewModel>(hideStrip),
                Rule<DailyRewardsViewModel, MainScreenViewModel>(showStrip),
                Rule<MainScreenViewModel, BattleScreenViewModel>([.. enterBattle, hideStrip, hideCash, Hide<TutorialPopupViewModel>()]),
                Rule<BattleScreenViewModel, LevelRewardsHyperCasualSkillsViewModel>([showCash, .. leaveBattle]),
                Rule<BattleScreenViewModel, LevelRewardsHyperCasualCasesViewModel>([showCash, .. leaveBattle]),
                Rule<BattleScreenViewModel, LevelRewardsHyperCasualHeroUnlockViewModel>([showCash, .. leaveBattle]),
                Rule<PremiumSubscriptionOfferViewModel, MainScreenViewModel>(showStrip),
                Rule<MainScreenViewModel, PremiumSubscriptionDailyRewardViewModel>(hideStrip),
                Rule<PremiumSubscriptionDailyRewardViewModel, MainScreenViewModel>(showStrip),
            ]);
    }

    /// <summary>
    /// Actions run in the order given: from the main screen to the battle, four popups are shown,
    /// then three are hidden.
    /// </summary>
    private static (WindowTransition, ITransitionAction[]) Rule<TFrom, TTo>(params ITransitionAction[] actions) =>
        (new(typeof(TFrom), typeof(TTo)), actions);

    private static PopupTransitionAction<T> Show<T>() where T : class, IPopupViewModelBase => new(WindowActionType.Show);
    private static PopupTransitionAction<T> Hide<T>() where T : class, IPopupViewModelBase => new(WindowActionType.Hide);
}
