using Arena.Content.Interface.Kit;
using Arena.Content.Interface.Kit.Icons;
using Arena.Engine.Interface;
using Arena.Engine.Maths;
using Arena.Engine.Scenes;

namespace Arena.Content.Interface.Windows;

/// <summary>What a fight needs to know, in the corners of the screen. The middle stays free.</summary>
public static class BattleScreen
{
    private const float ProgressWidth = 561;
    private const int PowerBlocks = 5;

    public static readonly Template Template = new("BattleScreen", Build);

    private static void Build(SceneObject screen)
    {
        screen.Put(Place.Fill());
        AddPlayer(screen.Put("playerView", Place.UpperLeft(36, 30, 520, 130)));
        AddProgress(screen.Put("progress", Place.Upper(51, ProgressWidth, 18)));
        screen.Put("pauseBtn", Place.UpperRight(36, 30, 78, 78)).AsButton(Tone.Purple, icon: SignIcons.Pause);
    }

    private static void AddPlayer(SceneObject view)
    {
        var health = view.Put("health", Place.UpperLeft(138, 15, 339, 36)).AsBar(Tone.Green.Main, Tone.Green.Second, 6);
        (health.Value.Object.Name, health.Trail.Object.Name) = ("healthBar", "healthBarImpact");
        view.Put("powerblocks", Place.UpperLeft(129, 69, 294, 19.5f)).AsBlocks(PowerBlocks, Palette.Sun, Palette.Orange);
        view.AddImage("icon", Place.UpperLeft(0, 0, 126, 126), Portraits.Empty);
    }

    private static void AddProgress(SceneObject progress)
    {
        var bar = progress.AsBar(Palette.Sun, Palette.Orange);
        bar.Value.Object.Name = "levelProgress";
        progress.Put("level", Place.Left(-48, 72, 45)).AsTag("12", Palette.Plum, Color.White);
        var boss = progress.Put("boss", Place.Right(-45, 57, 57)).Showing(PanelSprites.Badge(Palette.Coral));
        boss.AddImage("icon", Place.Center(42, 42, 0, -1), ThingIcons.Boss);
        progress.AddImage("arrow", Place.Left(0, 27, 27, 27).About(Align.Center) with { Position = new(0, 27) }, Marks.Arrow);
    }
}
