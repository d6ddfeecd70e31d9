namespace Arena.Content.Interface.Windows;

/// <summary>Two heroes side by side, each above the button that takes him into the coming fight. The guest is the larger one.</summary>
public static class TryPromoCharacterPopup
{
    public static readonly Template Template = new("TryPromoCharacterPopup", Build);

    private static void Build(SceneObject popup)
    {
        var panel = popup.AsPopup(1290, 810, PanelSprites.Pane(Inks.Plum, Inks.Violet, 3, 0.02f, rays: 0.08f), MenuTexts.TryHero);

        var own = panel.Put("own", Place.LowerLeft(84, 105, 420, 525)).AsCard(Inks.Grape, Inks.Dusk);
        var current = own.AddImage("hero", Place.Fill(18, 24, 18, 48), null);
        own.Put("caption", Place.UpperLeft(-15, -24, 255, 48)).AsCaption(MenuTexts.YourHero);
        var skip = own.Put("skipButton", Place.Lower(-48, 330, 78)).AsButton(Tone.Purple, "").Saying(MenuTexts.NoThanks);

        panel.AddImage("arrow", Place.LowerLeft(537, 330, 96, 96), SignIcons.Next, Inks.Sun);

        var guest = panel.Put("guest", Place.LowerRight(84, 105, 540, 615)).AsCard(Inks.Coral, Inks.Sun);
        var promo = guest.AddImage("hero", Place.Fill(18, 18, 18, 60), null).Shining();
        guest.Put("caption", Place.UpperLeft(-15, -24, 345, 54)).AsCaption(MenuTexts.ForOneFight);
        var watch = guest.Put("tryButton", Place.Lower(-60, 450, 114)).AsProcessingButton(Tone.CallToAction, MenuTexts.TryIt);

        popup.Add(new TryPromoCharacterView
        {
            CurrentCharacter = current,
            PromoCharacter = promo,
            SkipButton = skip.Button,
            TryButton = watch.Parts.Button,
            WatchAdProcessingButton = watch.View,
        });
    }
}
