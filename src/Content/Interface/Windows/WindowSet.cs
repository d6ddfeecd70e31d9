using Arena.Game.Foundation.Input;
using Arena.Game.UI;
using Arena.Game.UI.Binding.Windows;
using Arena.Game.UI.Views.Battle;
using Arena.Game.UI.Views.Combo;
using Arena.Game.UI.Views.Covers;
using Arena.Game.UI.Views.Enemies;
using Arena.Game.UI.Views.Input;
using Arena.Game.UI.Views.Messages;
using Arena.Game.UI.Views.Popups;

namespace Arena.Content.Interface.Windows;

/// <summary>All windows, and what they are made of.</summary>
public static class WindowSet
{
    public static UIContent Create(PlayerInputSettings controls, BustBook busts)
    {
        var input = new InputPopup(controls);
        return new(Screens(), Popups(input, new LoadingPopup(busts)), Components(input));
    }

    private static ScreensConfig Screens() => new()
    {
        AssetName = "screens",
        Screens = [AuthoredView.Of<BattleScreenView>(BattleScreen.Template)],
    };

    /// <summary>From back to front. The covers lie above everything that they have to hide.</summary>
    private static PopupsConfig Popups(InputPopup input, LoadingPopup loading) => new()
    {
        AssetName = "popups",
        Popups =
        [
            AuthoredView.Of<EnemiesHealthPopupView>(EnemyBars.Popup),
            AuthoredView.Of<CombatMessagesView>(CombatMessages.Popup),
            AuthoredView.Of<InputPopupView>(input.Template),
            AuthoredView.Of<ComboMeterPopupView>(ComboMeter.Template),
            AuthoredView.Of<NextWavePopupView>(NextWavePopup.Template),
            AuthoredView.Of<RespawnView>(RespawnPopup.Template),
            AuthoredView.Of<PauseView>(PausePopup.Template),
            AuthoredView.Of<LoadingPopupView>(loading.Template),
            AuthoredView.Of<FadePopupView>(FadePopup.Template),
        ],
    };

    private static ComponentsConfig Components(InputPopup input) => new()
    {
        AssetName = "components",
        Components =
        [
            AuthoredView.Of<EnemyHealthView>(EnemyBars.Bar),
            AuthoredView.Of<CombatMessageView>(CombatMessages.Message),
            AuthoredView.Of<SkillInputView>(input.Skill),
        ],
    };
}
