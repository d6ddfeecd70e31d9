/*
 * Drives a new game through its windows with a screen robot and records the frames spent in menus.
 * Run goes through the stages in a fixed order: the first levels, the errands in the lobby, a
 * pause in the next battle, and then the hero's death and return. Its local function Play turns
 * frames until a condition holds, leaving out fights and loading, and Record stores one frame with
 * the names of the shown windows. Both share the robot, the input and the counters of Run.
 */
using Arena.Engine.Input;
using Arena.Game.App.States;
using Arena.Game.Levels;

namespace Arena.Bench.Journey;

/// <summary>
/// All windows between the first battles of a new game, with its offers, trials and rewards, and those that a winning robot never opens:
/// settings, shop, pause and respawn.
/// </summary>
internal static class JourneyMenus
{
    private const int Levels = 8;
    /// <summary>
    /// In frames, an hour at 60 a second. The limit holds for each call of Play, not for the whole
    /// run.
    /// </summary>
    private const int LongestStep = 60 * 60 * 60;
    private const int FramesBeforePause = 120;

    /// <summary>They belong to the loading: the fade is still lifting.</summary>
    private const int FirstLobbyFrames = 5;

    public static Recording Run()
    {
        using var run = new HostedGame(HostedGame.Repeatable);
        var input = new ScriptedInput();
        var robot = new ScreenRobot(run.Game, attention: 0.6f, input);
        var current = run.Game.Container.Resolve<ICurrentLevelService>();
        var (frames, lobbyFrames, shown, windows) = (new List<RecordedFrame>(), 0, 0, "");
        while (run.State is not LoginGameState) run.Step();

        Play(() => current.LevelNumber > Levels && run.State is GamePreparedState);
        foreach (var button in (string[])["settingsBtn", "camera", "cashShopBtn"]) robot.Errands.Enqueue(button);
        Play(() => robot.Errands.Count == 0);
        Play(() => run.State is GameLoopState);

        // From here the robot leaves the fight alone, so that the battle is still on when the
        // pause is opened.
        robot.Fights = false;
        for (var frame = 0; frame < FramesBeforePause; frame++) run.Step();
        input.Hold(Key.Escape);
        // Recorded by hand, because the frame that opens the pause starts in a fight, and Play
        // would leave it out.
        Record(run.Step());
        robot.Errands.Enqueue("settingsButton");
        Play(() => robot.Errands.Count == 0);
        // Without healing the enemies can kill the hero, which is the way to the respawn window.
        Play(() => run.State is ContinueGameState, keepsHeroAlive: false);
        Play(() => run.State is GameLoopState);
        return new(frames, []);

        void Play(Func<bool> isOver, bool keepsHeroAlive = true)
        {
            for (var frame = 0; !isOver(); frame++)
            {
                if (frame == LongestStep) throw new TimeoutException($"The robot is stuck in {robot.Screen.ShownWindows()}.");
                if (keepsHeroAlive && run.State is GameLoopState) run.Hero?.Health.Receive(1000);
                robot.Act();
                // Both are read before the step, which may change them: the frame is judged by
                // what it began with.
                var (isFighting, before) = (input.IsCursorLocked, run.State);
                var cost = run.Step(draws: !isFighting);
                lobbyFrames = run.State is GamePreparedState ? lobbyFrames + 1 : 0;
                // "&&" binds tighter than "||", so the login counts as loading just in the frame
                // that leaves it. Lobby frames 1 to 5 are skipped and the sixth is recorded.
                var isLoading = before is RequestNextLevelState or BuildGameState || before is LoginGameState && run.State != before
                    || lobbyFrames is > 0 and <= FirstLobbyFrames;
                if (!isFighting && !isLoading) Record(cost);
            }
        }

        void Record(FrameCost cost)
        {
            // Their names leave some garbage, which is no part of the game.
            var graphics = run.Game.World.Interface.Shown.Graphics.Length;
            // The names are asked for again when the number of graphics has changed; otherwise the
            // last ones are reused.
            if (shown != graphics) (shown, windows) = (graphics, robot.Screen.ShownWindows());
            frames.Add(new(cost, run.Fingerprint(), windows, run.Enemies.ActiveEnemy.Count));
        }
    }
}
