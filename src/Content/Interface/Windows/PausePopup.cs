using Arena.Content.Interface.Kit;
using Arena.Content.Interface.Kit.Icons;
using Arena.Engine.Interface;
using Arena.Engine.Maths;
using Arena.Engine.Scenes;

namespace Arena.Content.Interface.Windows;

/// <summary>A narrow panel over the fight that waits. Going on comes first.</summary>
public static class PausePopup
{
    public static readonly Template Template = new("PausePopup", Build);

    private static void Build(SceneObject popup)
    {
        popup.Put(Place.Fill()).AddVeil();
        var panel = popup.Put("panel", Place.Center(570, 702, 0, -9)).Showing(PanelSprites.Window(Palette.Grape, 6));
        panel.Add<PopupMotion>();
        panel.AddWord("title", Place.Upper(-57, 540, 126), "PAUSED", 99, Palette.Lemon, Letters.FieryRimmed).Leaning(3);
        panel.Put("closeButton", Place.UpperRight(-51, -27, 69, 66)).AsButton(Tone.Red, icon: SignIcons.Close);
        panel.Put("backButton", Place.Upper(126, 420, 126)).AsButton(Tone.CallToAction, "BACK IN!", SignIcons.Play, 51).Favoured();
        panel.Put("settingsButton", Place.Upper(303, 390, 99)).AsButton(Tone.Blue, "SETTINGS", SignIcons.Gear, 39);
        panel.Put("lobbyButton", Place.Upper(441, 390, 99)).AsButton(Tone.Purple, "LOBBY", SignIcons.Home, 39);
        panel.AddText("hint", Place.Lower(66, 480, 60), "Leaving gives up this level.", Letters.Normal, Color.FromHex(0xD9CDF0));
    }
}
