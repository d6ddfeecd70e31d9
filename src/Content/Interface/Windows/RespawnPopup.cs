namespace Arena.Content.Interface.Windows;

/// <summary>Asks a beaten hero to get up for an advertisement, or to begin the level anew from the lobby.</summary>
public static class RespawnPopup
{
    public static readonly Template Template = new("RespawnPopup", Build);

    private static void Build(SceneObject popup)
    {
        var panel = popup.AsPopup(870, 546, PanelSprites.Pane(Inks.Plum, Inks.Dusk, 4, 0.02f, rays: 0.1f));

        // Whoever still hammers the attack button has to see it first.
        panel.Add(new StrayClickGuard { Duration = 0.8f });
        panel.AddWord("title", Place.Upper(-57, 600, 126, -27), "", 81, Inks.Lemon, Letters.FieryRimmed)
            .Saying(InterfaceTexts.RespawnTitle).Leaning(3);
        panel.AddText("hint", Place.Upper(93, 750, 42), "", Letters.Large, Color.White).Saying(InterfaceTexts.RespawnHint);
        var watch = panel.Put("watchAdButton", Place.Upper(180, 510, 126))
            .AsProcessingButton(Tone.CallToAction, InterfaceTexts.RespawnRevive, 51, executesClick: true);
        watch.Parts.Favoured();
        var retry = panel.Put("retryButton", Place.Upper(363, 450, 99)).AsButton(Tone.Purple, "", SignIcons.Home, 39)
            .Saying(InterfaceTexts.RespawnLeave);

        // There is no revival without an advertisement.
        var respawn = panel.Put("respawnButton", Place.Upper(180, 510, 126)).AsButton(Tone.Green, "").Saying(InterfaceTexts.RespawnRevive);
        respawn.Button.Object.SetActive(false);

        popup.Add(new RespawnView
        {
            RespawnButton = respawn.Button,
            WatchAdProcessingButton = watch.View,
            RetryButton = retry.Button,
            CloseButton = panel.AddCloseButton(),
        });
    }
}
