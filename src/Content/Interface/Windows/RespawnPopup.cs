using Arena.Content.Interface.Kit.Icons;

namespace Arena.Content.Interface.Windows;

/// <summary>Asks a beaten hero to try again. It can't be closed without an answer: nothing would go on.</summary>
public static class RespawnPopup
{
    public static readonly Template Template = new("RespawnPopup", Build);

    private static void Build(SceneObject popup)
    {
        popup.Put(Place.Fill()).AddVeil();
        var panel = popup.Put("panel", Place.Center(600, 345, 0, -9)).Showing(PanelSprites.Window(Inks.Dusk, 4));
        panel.Add<PopupMotion>();
        panel.AddWord("title", Place.Upper(-57, 640, 126), "", 93, Inks.Lemon, Letters.FieryRimmed)
            .Saying(InterfaceTexts.RespawnTitle).Leaning(3);
        panel.AddText("hint", Place.Upper(84, 480, 42), "", Letters.Large, Color.White).Saying(InterfaceTexts.RespawnHint);
        var retry = panel.Put("retryButton", Place.Upper(156, 420, 126)).AsButton(Tone.CallToAction, "", SignIcons.Again, 51)
            .Saying(InterfaceTexts.RespawnRetry).Favoured();
        popup.Add(new RespawnView { RetryButton = retry.Button });
    }
}
