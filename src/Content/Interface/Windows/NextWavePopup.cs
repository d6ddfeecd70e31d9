using Arena.Engine.Interface.Clips;

namespace Arena.Content.Interface.Windows;

/// <summary>A banner that runs through the picture when more enemies come.</summary>
public static class NextWavePopup
{
    public static readonly Template Template = new("NextWavePopup", Build);

    private static readonly InterfaceClip Run = new InterfaceClip("run", 1.6f)
        .Move("banner", x: Curve.Smooth((0, -1700), (0.22f, 20), (0.3f, 0), (1.25f, 0), (1.55f, 1700)));

    private static void Build(SceneObject popup)
    {
        var banner = popup.Put(Place.Fill()).Put("banner", Place.Upper(228, 660, 96)).Showing(PanelSprites.Strip(Inks.Coral, 3));
        banner.AddWord("title", Place.Fill(30, 0, 30, 0), "", 63, Color.White, Letters.Inked).Saying(InterfaceTexts.NextWave);
        popup.Add<ClipPlayer>(player => player.PlaysOnEnable = true).Add(Run);
        popup.Sounding(Sfx.AirDash).Add<NextWavePopupView>();
    }
}
