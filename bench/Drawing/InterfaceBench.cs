using Arena.Content.Combat;
using Arena.Content.Interface;
using Arena.Engine.Desktop.Interface;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Interface;
using Image = Arena.Engine.Interface.Image;

namespace Arena.Bench.Drawing;

/// <summary>What the battle's screen adds to a frame at 1280 x 720: once while nothing changes, and once in the thick of it.</summary>
public static class InterfaceBench
{
    private const int Enemies = 8;
    private const int Messages = 6;

    /// <summary>Everything has appeared, and the combo is being praised.</summary>
    private const int SettlingFrames = 60;

    private static readonly List<SceneObject> Floating = [];
    private static readonly List<Image> Bars = [];
    private static int _frame;

    public static void Run()
    {
        MeasureStep();
        MeasureBattle();
        WindowsBench.Run();
    }

    private static void MeasureBattle()
    {
        var world = new World();
        using var window = new GameWindow(world, new() { HasVerticalSync = false, FrameRate = 0 });
        using var renderer = new InterfaceRenderer(world, new FontBook(Fonts.Sources));
        var scene = Build(world);
        world.Loop.StepFrames(SettlingFrames);

        Figure.Measure("interface.still", () => Draw(renderer), 2500);
        Figure.Measure("interface.fight", () =>
        {
            Fight();
            Draw(renderer);
        }, 2500);
    }

    /// <summary>The same without a window: layouts, pointer, and the list of what is to be drawn.</summary>
    private static void MeasureStep()
    {
        var full = new World();
        Build(full);
        full.Loop.StepFrames(SettlingFrames);
        Figure.Measure("interface.step", () => full.Loop.StepFrames(1), 100);
    }

    private static BattleScene Build(World world)
    {
        Floating.Clear();
        Bars.Clear();
        var canvas = InterfaceCanvas.Create(world);
        var scene = new BattleScene(world, canvas);
        for (var i = 0; i < Enemies; i++) scene.AddEnemy(0, 0, 0.7f, 0.8f, isWarning: i == 0);
        var look = FightWords.Create().DefaultView;
        for (var i = 0; i < Messages; i++) scene.AddMessage(look, 17 * (i + 1), 0, 0);
        scene.AddCombo(17);
        scene.OpenScreen();
        Floating.AddRange(scene.Floating);
        canvas.Object.GetAll(Bars);
        Bars.RemoveAll(static image => image.Fill == FillKind.Whole);
        Fight();
        return scene;
    }

    /// <summary>Everything that moves in a fight does.</summary>
    private static void Fight()
    {
        _frame++;
        for (var i = 0; i < Floating.Count; i++)
            Floating[i].Transform.Position = new(200 + i * 110 + MathF.Sin(_frame * 0.05f + i) * 30,
                600 + MathF.Cos(_frame * 0.04f + i) * 60, 0);
        foreach (var bar in Bars) bar.FillAmount = 0.5f + 0.4f * MathF.Sin(_frame * 0.03f);
    }

    private static void Draw(InterfaceRenderer renderer)
    {
        renderer.Paint();
        renderer.Draw();
        WindowsBench.WaitForDrawing();
    }
}
