using Arena.Content.Interface.Kit.Icons;

namespace Arena.Content.Interface.Windows;

/// <summary>A narrow panel over the fight that waits. Going on comes first.</summary>
public static class PausePopup
{
    public static readonly Template Template = new("PausePopup", Build);

    private static void Build(SceneObject popup)
    {
        popup.Put(Place.Fill()).AddVeil();
        var panel = popup.Put("panel", Place.Center(570, 315, 0, -9)).Showing(PanelSprites.Window(Inks.Grape, 6));
        panel.Add<PopupMotion>();
        panel.AddWord("title", Place.Upper(-57, 540, 126), "", 99, Inks.Lemon, Letters.FieryRimmed)
            .Saying(InterfaceTexts.PauseTitle).Leaning(3);
        var close = panel.Put("closeButton", Place.UpperRight(-51, -27, 69, 66)).AsButton(Tone.Red, icon: SignIcons.Close);
        var back = panel.Put("backButton", Place.Upper(126, 420, 126)).AsButton(Tone.CallToAction, "", SignIcons.Play, 51)
            .Saying(InterfaceTexts.PauseBack).Favoured();

        // Hidden until there are settings and a lobby to go to. The panel is 702 high with them.
        var more = panel.Put("more", Place.Fill());
        more.SetActive(false);
        var settings = more.Put("settingsButton", Place.Upper(303, 390, 99)).AsButton(Tone.Blue, "", SignIcons.Gear, 39)
            .Saying(InterfaceTexts.PauseSettings);
        var lobby = more.Put("lobbyButton", Place.Upper(441, 390, 99)).AsButton(Tone.Purple, "", SignIcons.Home, 39)
            .Saying(InterfaceTexts.PauseLobby);
        more.AddText("hint", Place.Lower(66, 480, 60), "", Letters.Normal, Color.FromHex(0xD9CDF0)).Saying(InterfaceTexts.PauseHint);

        popup.Add(new PauseView
        {
            BackButton = back.Button,
            CloseButton = close.Button,
            SettingsButton = settings.Button,
            LobbyButton = lobby.Button,
        });
    }
}
