using Arena.Engine.Input;
using Arena.Engine.Interface.Clips;
using Arena.Game.Foundation.Input;

namespace Arena.Content.Interface.Windows;

/// <summary>What a fight needs to know, in the corners of the screen. The middle stays free.</summary>
public static class BattleScreen
{
    private const float ProgressWidth = 561;
    private const int PowerBlocks = 3;
    private const float Edge = 30;
    private const float ProgressEdge = 51;

    /// <summary>How far away everything waits for its entrance.</summary>
    private const float Offstage = 200;

    /// <summary>One part after the other comes down from above.</summary>
    private static readonly InterfaceClip Entrance = new InterfaceClip("Show", 0.34f)
        .Move("playerView", y: Drop(0, Edge))
        .Move("progress", y: Drop(0.04f, ProgressEdge))
        .Move("pauseBtn", y: Drop(0.08f, Edge));

    /// <summary>Printed dots that creep in from all four edges and leave the fight itself clear.</summary>
    private static Sprite Rim { get; } = new("rim", Painter: (painter, size) =>
    {
        const float step = 26;
        var depth = new Vector2(260, 150);
        painter.Halftone(Vector2.Zero, size with { X = depth.X }, Color.White, step, Vector2.Zero, depth with { Y = 0 }, small: 0);
        painter.Halftone(Vector2.Zero, size with { Y = depth.Y }, Color.White, step, Vector2.Zero, depth with { X = 0 }, small: 0);
        painter.Halftone(new(size.X - depth.X, 0), size, Color.White, step, size, size - depth with { Y = 0 }, small: 0);
        painter.Halftone(new(0, size.Y - depth.Y), size, Color.White, step, size, size - depth with { X = 0 }, small: 0);
    });

    public static Template Create(InputType inputType) => new("BattleScreen", screen => Build(screen, inputType));

    private static void Build(SceneObject screen, InputType inputType)
    {
        screen.Put(Place.Fill()).Add<ExitFade>();

        // Some heroes heal a little with every blow: that may only breathe.
        var heal = AddFlash(screen, "healBG", Inks.Green, 0.28f, 0.8f);
        heal.Curve = Curve.Smooth((0, 0), (0.3f, 1), (1, 0));
        var hurt = AddFlash(screen, "blinkBG", Inks.Coral, 0.9f, 0.4f);
        var player = AddPlayer(screen.Put("playerView", Place.UpperLeft(36, Edge, 520, 130)), hurt, heal);
        var progress = screen.Put("progress", Place.Upper(ProgressEdge, ProgressWidth, 18));
        var bar = progress.AsBar(Inks.Sun, Inks.Orange).Value;
        bar.FillAmount = 0;
        var boss = progress.Put("boss", Place.Right(-45, 57, 57)).Showing(PanelSprites.Badge(Inks.Coral));
        boss.AddImage("icon", Place.Center(42, 42, 0, -1), ThingIcons.Boss);
        var pause = screen.Put("pauseBtn", Place.UpperRight(36, Edge, 78, 78)).AsButton(Tone.Purple, icon: SignIcons.Pause).Button;

        // The mouse looks around and can't reach the button.
        if (inputType == InputType.KEYBOARD) pause.Object.AddKeyCap(Key.Escape);
        var arrowPlace = Place.Left(0, 27, 27, 27).About(Align.Center) with { Position = new(0, 27) };
        screen.Add(new BattleScreenView
        {
            PlayerView = player,
            ProgressBar = bar,
            LevelLabel = progress.Put("level", Place.Left(-81, 72, 45)).AsTag("", Inks.Plum, Color.White),
            BossSign = boss,
            Arrow = progress.AddImage("arrow", arrowPlace, Marks.Arrow).Rectangle,
            ArrowMoveDistance = ProgressWidth,
            PauseBtn = pause,
            Animator = screen.Add<StateAnimator>().Add(new("Show", Entrance)),
        });
    }

    private static BlinkScreenEffect AddFlash(SceneObject screen, string name, Color color, float strength, float duration)
    {
        var rim = screen.AddImage(name, Place.Fill(), Rim);
        return rim.Object.Add(new BlinkScreenEffect
        {
            BlinkBG = rim, ShowColor = color.WithAlpha(strength), HideColor = color.WithAlpha(0), Duration = duration,
        });
    }

    private static PlayerHealthBarView AddPlayer(SceneObject player, BlinkScreenEffect hurt, BlinkScreenEffect heal)
    {
        var health = player.Put("health", Place.UpperLeft(138, 15, 339, 36)).AsBar(Tone.Green.Main, Tone.Green.Second, 6);
        var powerBar = player.Put("powerblocks", Place.UpperLeft(129, 69, 294, 19.5f));
        var power = powerBar.AsBlocks(PowerBlocks, Inks.Sun, Inks.Orange);
        powerBar.Add(new FullBarSound(power[^1]));
        var portrait = player.AddImage("icon", Place.UpperLeft(0, 0, 126, 126), null);
        return player.Add(new PlayerHealthBarView
        {
            HealthBar = health.AsHealthBar(), BlinkEffect = hurt, HealEffect = heal, PowerBar = powerBar, Powerblocks = power,
            Portrait = portrait,
        });
    }

    private static Curve Drop(float start, float edge) =>
        Curve.Smooth((start, Offstage - edge), (start + 0.2f, -edge - 9), (start + 0.26f, -edge));
}
