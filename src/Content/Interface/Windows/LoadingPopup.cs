using Arena.Engine.Interface.Clips;
using Arena.Engine.Interface.Pointer;

namespace Arena.Content.Interface.Windows;

/// <summary>What the player sees first.</summary>
public static class LoadingPopup
{
    /// <summary>The first frame has no tip: it is kept as the opening picture of the next start, which has another one.</summary>
    private static readonly InterfaceClip TipEntrance =
        new InterfaceClip("tip", 0.4f).Alpha("", Curve.Linear((0, 0), (0.26f, 0), (0.4f, 1)));

    public static readonly Template Template = new("LoadingPopup", Build);

    private static void Build(SceneObject popup)
    {
        popup.Put(Place.Fill()).Add<PointerBlocker>();
        var splash = popup.AddImage("splash", Place.Center(1920, 1080), null);
        foreach (var (pane, hero) in Roster.Heroes.Take(SplashSprites.PaneCount).Index())
            popup.AddImage(hero.Name, SplashSprites.PlaceOf(pane), SplashSprites.Pane(pane, hero));
        var logoRoot = popup.Put("logoRoot", Place.Lower(165, 1400, 240));
        logoRoot.AddWord("name", Place.Fill(), "ARENA", 216, Inks.Lemon, Letters.FieryRimmed).Leaning(3);
        var bar = popup.Put("progressBar", Place.Lower(81, 900, 33)).AsBar(Inks.Sun, Inks.Orange);
        var tip = popup.AddText("tip", Place.Lower(24, 1500, 42), "", Letters.Large, Inks.Paper.WithAlpha(0)).Saying("");
        tip.Object.Add(new LoadingTip(tip.Phrase()));
        tip.Object.Add(new ClipPlayer { Clip = TipEntrance, PlaysOnEnable = true, IsUnscaled = true });
        popup.Add(new LoadingPopupView
        {
            Splash = splash,
            LogoRoot = logoRoot.Rectangle(),
            Logo = logoRoot.AddImage("logo", Place.Fill(), null),
            AdditionalLogo = popup.AddImage("additionalLogo", Place.UpperRight(48, 48, 200, 200), null),
            ProgressBar = bar.Value.Object.Parent!.Add<Slider>(slider => (slider.Bar, slider.IsInteractable) = (bar.Value, false)),
        });
    }
}
