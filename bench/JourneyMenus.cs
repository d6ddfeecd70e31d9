/*
 * Leads a ScreenRobot through a fixed sequence of game states and button errands, and returns the
 * frames as a Recording. The local Play drives the robot until a condition holds, and Record
 * stores cost, fingerprint, window names and enemy count. The steps build on each other, since
 * each wait starts from the state that the one before it reached.
 */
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

    public static Recording Run()
    {
        using var run = new HostedGame(HostedGame.Repeatable);
        var input = new ScriptedInput();
        var robot = new ScreenRobot(run.Game, attention: 0.6f, input);
        var (frames, shown, windows) = (new List<RecordedFrame>(LongestStep), 0, "");
        while (run.State is not LoginGameState) run.Step();

        Play(() => run.State is RequestNextLevelState, isTimed: false);
        Play(() => run.State is GamePreparedState, isTimed: false);
        foreach (var button in (string[])["settingsBtn", "camera", "cashShopBtn"]) robot.Errands.Enqueue(button);
        Play(() => robot.Errands.Count == 0);
        Play(() => run.State is GameLoopState);

        // Stays off for the rest of the run, so the wait for ContinueGameState below is one
        // without fighting.
        robot.Fights = false;
        for (var frame = 0; frame < FramesBeforePause; frame++) run.Step();
        input.Hold(Key.Escape);
        Record(run.Step());
        robot.Errands.Enqueue("settingsButton");
        Play(() => robot.Errands.Count == 0);
        Play(() => run.State is ContinueGameState);
        Play(() => run.State is GameLoopState);
        return new(frames, []);

        // The condition is checked before each frame, so one that already holds costs none. The
        // limit of 18000 frames applies to each call anew.
        void Play(Func<bool> isOver, bool isTimed = true)
        {
            for (var frame = 0; !isOver(); frame++)
            {
                if (frame == LongestStep) throw new TimeoutException($"The robot is stuck in {robot.Screen.ShownWindows()}.");
                robot.Act();
                // Untimed frames are drawn only while the cursor is free.
                var cost = run.Step(draws: isTimed || !input.IsCursorLocked);
                if (isTimed) Record(cost);
            }
        }

        void Record(FrameCost cost)
        {
            // Their names leave some garbage, which is no part of the game.
            var graphics = run.Game.World.Interface.Shown.Graphics.Length;
            // The names are read again only when the number of graphics changes; until then the
            // last ones are reused.
            if (shown != graphics) (shown, windows) = (graphics, robot.Screen.ShownWindows());
            frames.Add(new(cost, run.Fingerprint(), windows, run.Enemies.ActiveEnemy.Count));
        }
    }
}
