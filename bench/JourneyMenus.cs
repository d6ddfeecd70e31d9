using Arena.Engine.Input;
using Arena.Game.App.States;

namespace Arena.Bench;

/// <summary>
/// The windows that a winning robot never opens, over their arena and for the first time in a run: settings, shop, pause and respawn.
/// </summary>
internal static class JourneyMenus
{
    private const int LongestStep = 5 * 60 * 60;
    private const int FramesBeforePause = 120;

    public static void Run()
    {
        using var run = new HostedGame(new());
        var input = new ScriptedInput();
        var robot = new ScreenRobot(run.Game, attention: 0.6f, input);
        var slowest = new SlowestMenuFrame(robot.Screen);
        while (run.State is not LoginGameState && run.Host.Window.RunFrame())
        {
        }

        Play(() => run.State is RequestNextLevelState, isTimed: false);
        Play(() => run.State is GamePreparedState, isTimed: false);
        foreach (var button in (string[])["settingsBtn", "camera", "cashShopBtn"]) robot.Errands.Enqueue(button);
        Play(() => robot.Errands.Count == 0);
        Play(() => run.State is GameLoopState);

        robot.Fights = false;
        for (var frame = 0; frame < FramesBeforePause; frame++) run.Step();
        input.Hold(Key.Escape);
        slowest.Add(run.Step());
        robot.Errands.Enqueue("settingsButton");
        Play(() => robot.Errands.Count == 0);
        Play(() => run.State is ContinueGameState);
        Play(() => run.State is GameLoopState);
        slowest.Print("journey.menus.frame.slowest");

        void Play(Func<bool> isOver, bool isTimed = true)
        {
            for (var frame = 0; !isOver(); frame++)
            {
                if (frame == LongestStep) throw new TimeoutException($"The robot is stuck in {robot.Screen.ShownWindows()}.");
                robot.Act();
                var cost = run.Step(draws: isTimed || !input.IsCursorLocked);
                if (isTimed) slowest.Add(cost);
            }
        }
    }
}
