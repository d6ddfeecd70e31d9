/*
 * Puts together the pause window on a small popup base: a title over the upper edge, three buttons
 * one below another and a hint. The buttons must exist before PauseView is added, because it
 * receives them in its initializer.
 */
using Arena.Game.UI.Views.Styles;

namespace Arena.Content.Interface.Windows;

/// <summary>A narrow panel over the fight that waits. Going on comes first.</summary>
public static class PausePopup
{
    public static readonly Template Template = new("PausePopup", Build);

    private static void Build(SceneObject popup)
    {
        var (panel, close) = popup.AsPopup(ViewSizeType.Small, PanelSprites.Window(Inks.Grape, 6));
        panel.AddWord("title", Place.Upper(-57, 480, 126, -15), "", 99, Inks.Lemon, Letters.FieryRimmed)
            .Saying(InterfaceTexts.PauseTitle).Leaning(3);
        // The places count down from the panel's upper edge, so the rows run from 126 to 252, 303
        // to 402 and 441 to 540. A taller button needs the later ones moved by hand.
        var back = panel.Put("backButton", Place.Upper(126, 420, 126)).AsButton(Tone.CallToAction, "", SignIcons.Play, 51)
            .Saying(InterfaceTexts.PauseBack).Favoured();
        var settings = panel.Put("settingsButton", Place.Upper(303, 390, 99)).AsButton(Tone.Blue, "", SignIcons.Gear, 39)
            .Saying(InterfaceTexts.PauseSettings);
        var lobby = panel.Put("lobbyButton", Place.Upper(441, 390, 99)).AsButton(Tone.Purple, "", SignIcons.Home, 39)
            .Saying(InterfaceTexts.PauseLobby);
        panel.AddText("hint", Place.Lower(36, 450, 84), "", Letters.Normal, Color.FromHex(0xD9CDF0))
            .Saying(InterfaceTexts.PauseHint).Wraps = true;
        // The offset is added to the place that AsPopup chose, so the button keeps its height and
        // only moves 30 to the right.
        close.Object.Rectangle().AnchoredPosition += new Vector2(30, 0);

        popup.Add(new PauseView
        {
            BackButton = back.Button,
            CloseButton = close,
            SettingsButton = settings.Button,
            LobbyButton = lobby.Button,
        });
    }
}
