using Arena.Engine.Interface.Clips;
using Arena.Engine.Interface.Layout;
using Arena.Game.Foundation.Localization;

namespace Arena.Content.Interface.Windows.Lobby;

/// <summary>The levels of the location on a line above the hero, and the location that follows.</summary>
public static class LevelStrip
{
    private const float ShowDuration = 0.3f;
    private const float HideDuration = 0.14f;
    private const float Top = 27;
    private const float Offstage = 240;

    public static readonly Template Popup = new("LevelStrip", BuildPopup);
    public static readonly Template Indicator = new("LevelIndicator", BuildIndicator);

    private static readonly InterfaceClip Enter = new InterfaceClip("enter", ShowDuration)
        .Move("strip", y: Curve.Smooth((0, Offstage), (0.22f, -Top - 9), (ShowDuration, -Top)));

    private static readonly InterfaceClip Leave = new InterfaceClip("leave", HideDuration)
        .Move("strip", y: Curve.Linear((0, -Top), (HideDuration, Offstage)));

    /// <summary>A ring of paper. Its rectangle is wider than the ring should be.</summary>
    private static readonly Sprite Frame = new("level frame", new(100, 84), (painter, size) =>
        painter.Body(Outline.Slab(new(7, 0), size - new Vector2(14, 0), 0.16f, 2, 1), Inks.Paper, 4.5f, 12, 2))
    { Margin = 18 };

    private static void BuildPopup(SceneObject popup)
    {
        var strip = popup.Put(Place.Fill()).Put("strip", Place.Upper(Top, 960, 160));
        var name = strip.Put("location", Place.Upper(0, 345, 51)).AsTag("", Inks.Paper, Inks.Ink).InCapitals();
        var row = strip.Put("row", Place.Upper(72, 960, 78));
        row.Add<RowGroup>(group => (group.Alignment, group.Spacing) = (Align.Center, 15));
        var levels = row.Put("levels", Place.Center(0, 78));
        levels.Add<RowGroup>(group => (group.Alignment, group.Spacing) = (Align.Center, 24));
        levels.Add<ContentFitter>(fitter => fitter.Horizontal = Fit.Preferred);
        levels.AddImage("line", Place.Fill(30, 33, 30, 33), Sprite.Plain, Inks.Ink).Object.Add<LayoutExemption>();
        row.AddImage("arrow", Place.Center(36, 36), SignIcons.Next);
        var progress = strip.Add(new LevelPackProgressView
        {
            LocationNameText = name.Object.Add<LocalizedTextMeshController>(),
            IndicatorsParent = levels.Transform,
            NextSceneImage = row.AddImage("nextScene", Place.Center(108, 72), null),
        });
        popup.Add(new LevelPackProgressPopupView
        {
            Animator = popup.Add<StateAnimator>().Add(new("show", Enter, Leave)),
            ShowDuration = ShowDuration,
            HideDuration = HideDuration,
            PackProgressView = progress,
        });
    }

    private static void BuildIndicator(SceneObject indicator)
    {
        indicator.Put(Place.Center(61, 51));
        var frame = indicator.AddImage("frame", Place.Center(100, 84), Frame);
        var icon = indicator.AddImage("icon", Place.Center(51, 51), null);
        var boss = indicator.Put("boss", Place.Lower(-27, 84, 33));
        boss.AsTag("", Inks.Coral, Color.White).Saying(LobbyTexts.Boss).FontSize = Letters.Smallest;
        indicator.Add(new LevelPackProgressIndicatorView
        {
            Icon = icon,
            CurrentFrame = frame.Rectangle,
            LevelNumberText = icon.Object.AddWord("number", Place.Fill(3), "", 31, Color.White),
            BossText = boss,
            Complete = new(Tile(Inks.Green, 51), Color.White),
            Current = new(Tile(Inks.Sun, 60), Inks.Ink),
            Next = new(Tile(Inks.Plum, 51), Inks.OnViolet),
        });
    }

    private static Sprite Tile(Color color, float size) => PanelSprites.Plate(color, 2, 0.16f, Print.FineLine) with { Size = new(size) };
}
