using Arena.Game.UI.Views.Battle;
using Arena.Game.UI.Views.Combo;
using Arena.Game.UI.Views.Covers;
using Arena.Game.UI.Views.Enemies;
using Arena.Game.UI.Views.Input;
using Arena.Game.UI.Views.Messages;
using static Arena.Game.UI.Navigation.WindowActionType;

namespace Arena.Game.UI.Navigation;

/// <summary>Which popups come and go when one window follows another.</summary>
public static class Transitions
{
    public static NavigatorConfig Create() => new(
        [typeof(LoadingPopupViewModel), typeof(FadePopupViewModel)],
        [
            // Until there is a lobby between them.
            (new(typeof(FadePopupViewModel), typeof(BattleScreenViewModel)),
            [
                Popup<CombatMessagesViewModel>(Show), Popup<InputPopupViewModel>(Show), Popup<EnemiesHealthPopupViewModel>(Show),
                Popup<ComboMeterPopupViewModel>(Show),
            ]),
        ]);

    private static PopupTransitionAction<T> Popup<T>(WindowActionType action) where T : class, IPopupViewModelBase => new(action);
}
