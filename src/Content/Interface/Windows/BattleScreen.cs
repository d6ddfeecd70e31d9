using Arena.Content.Interface.Kit.Icons;
using Arena.Engine.Interface.Clips;
using Arena.Game.UI.Views.Battle;

namespace Arena.Content.Interface.Windows;

/// <summary>What a fight needs to know, in the corners of the screen. The middle stays free.</summary>
public static class BattleScreen
{
    private const float ProgressWidth = 561;
    private const int PowerBlocks = 5;
    private const float Edge = 30;
    private const float ProgressEdge = 51;

    /// <summary>How far away everything waits for its entrance.</summary>
    private const float Offstage = 200;

    public static readonly Template Template = new("BattleScreen", Build);

    /// <summary>One part after the other comes down from above.</summary>
    private static readonly InterfaceClip Entrance = new InterfaceClip("Show", 0.34f)
        .Move("playerView", y: Drop(0, Edge))
        .Move("progress", y: Drop(0.04f, ProgressEdge))
        .Move("pauseBtn", y: Drop(0.08f, Edge));

    private static void Build(SceneObject screen)
    {
        screen.Put(Place.Fill());
        var blink = screen.AddImage("blinkBG", Place.Fill(), Sprite.Plain).Object.Add<BlinkScreenEffect>(effect =>
        {
            effect.ShowColor = Inks.Coral.WithAlpha(0.34f);
            effect.HideColor = Inks.Coral.WithAlpha(0);
        });
        blink.BlinkBG = blink.Object.Require<Image>();

        var view = new BattleScreenView
        {
            PlayerView = AddPlayer(screen.Put("playerView", Place.UpperLeft(36, Edge, 520, 130)), blink),
            ArrowMoveDistance = ProgressWidth,
            Animator = screen.Add<StateAnimator>().Add(new("Show", Entrance)),
        };
        AddProgress(screen.Put("progress", Place.Upper(ProgressEdge, ProgressWidth, 18)), view);
        view.PauseBtn = screen.Put("pauseBtn", Place.UpperRight(36, Edge, 78, 78)).AsButton(Tone.Purple, icon: SignIcons.Pause).Button;
        screen.Add(view);
    }

    private static PlayerHealthBarView AddPlayer(SceneObject player, BlinkScreenEffect blink)
    {
        var health = player.Put("health", Place.UpperLeft(138, 15, 339, 36)).AsBar(Tone.Green.Main, Tone.Green.Second, 6);
        var power = player.Put("powerblocks", Place.UpperLeft(129, 69, 294, 19.5f)).AsBlocks(PowerBlocks, Inks.Sun, Inks.Orange);
        var portrait = player.AddImage("icon", Place.UpperLeft(0, 0, 126, 126), Portraits.Empty);
        return player.Add<PlayerHealthBarView>(view =>
        {
            view.HealthBar = health.AsHealthBar();
            view.BlinkEffect = blink;
            view.Powerblocks = power;
            view.Portrait = portrait;
        });
    }

    private static void AddProgress(SceneObject progress, BattleScreenView view)
    {
        view.ProgressBar = progress.AsBar(Inks.Sun, Inks.Orange).Value;
        view.ProgressBar.FillAmount = 0;
        view.LevelLabel = progress.Put("level", Place.Left(-81, 72, 45)).AsTag("", Inks.Plum, Color.White);
        view.BossSign = progress.Put("boss", Place.Right(-45, 57, 57)).Showing(PanelSprites.Badge(Inks.Coral));
        view.BossSign.AddImage("icon", Place.Center(42, 42, 0, -1), ThingIcons.Boss);
        view.Arrow = progress.AddImage("arrow", Place.Left(0, 27, 27, 27).About(Align.Center) with { Position = new(0, 27) }, Marks.Arrow)
            .Rectangle;
    }

    private static Curve Drop(float start, float edge) =>
        Curve.Smooth((start, Offstage - edge), (start + 0.2f, -edge - 9), (start + 0.26f, -edge));
}
