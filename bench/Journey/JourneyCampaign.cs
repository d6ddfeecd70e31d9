using Arena.Game.App.States;
using Arena.Game.Levels;

namespace Arena.Bench.Journey;

/// <summary>
/// The screen robot plays a new game through twenty levels, with its rewards, skills, films and offers. His hero is kept alive.
/// In battles one frame in thirty is drawn, and otherwise each.
/// </summary>
internal static class JourneyCampaign
{
    private const int Levels = 20;
    private const int FramesForOnePicture = 30;
    private const int LongestLevel = 15 * 60 * 60;

    /// <summary>The fade is still lifting.</summary>
    private const int FirstLobbyFrames = 5;

    private const double FrameLength = 1000 / 60.0;

    public static void Run(string folder)
    {
        using var run = new HostedGame(new(), folder);
        var robot = new ScreenRobot(run.Game, attention: 0.6f);
        while (run.State is not LoginGameState && run.Host.Window.RunFrame())
        {
        }

        var levels = new List<(double Memory, double Loading, double Kept)>();
        var current = run.Game.Container.Resolve<ICurrentLevelService>();
        while (current.LevelNumber <= Levels)
        {
            var (number, memory) = (current.LevelNumber, Play(run, robot));
            levels.Add((memory, Load(run), Environment.WorkingSet / 1e6));
            Console.WriteLine(
                $"  level {number,2}: at most {memory:0} MB, then {levels[^1].Loading:0} ms of loading; {levels[^1].Kept:0} MB stay");
        }

        Figure.Print("journey.memory", levels[^5..].Max(level => level.Memory), "MB", 450);

        // By the tenth level all arenas and most windows have been seen. Peaks depend on a level's offers, so they can't show growth.
        var (middle, late) = (levels[^10..^5].Average(level => level.Kept), levels[^5..].Average(level => level.Kept));
        Figure.Print("journey.memory.growth", late - middle, "MB", 10);
        Figure.Print("journey.loading.slowest", levels.Max(level => level.Loading), "ms", 500);
    }

    /// <summary>From a lobby to the fade after the rewards. Returns the most resident memory in MB.</summary>
    private static double Play(HostedGame run, ScreenRobot robot)
    {
        var most = 0L;
        for (var frame = 0; run.State is not RequestNextLevelState; frame++)
        {
            if (frame == LongestLevel) throw new TimeoutException($"The robot is stuck in {run.State}.");
            if (run.State is GameLoopState) run.Hero?.Health.Receive(1000);
            robot.Act();
            var isInMenus = run.State is LoginGameState or GamePreparedState or MetaAfterLevelState or GameCompleteState;
            var isSampled = frame % FramesForOnePicture == 0;
            run.Step(draws: isInMenus || isSampled);
            if (isSampled) most = Math.Max(most, Environment.WorkingSet);

            // The next arena is built during the rewards, and gets as much time for it as a player would give it.
            if (run.State is MetaAfterLevelState) run.Game.Set.Scenery.Get(run.Game.NextPlace).Wait((int)FrameLength);
        }

        return most / 1e6;
    }

    /// <summary>Returns the milliseconds by which frames were longer than usual, or were only spent waiting for the arena.</summary>
    private static double Load(HostedGame run)
    {
        var late = 0.0;
        var place = run.Game.Set.Scenery.Get(run.Game.NextPlace);
        for (var lobbyFrames = 0; lobbyFrames < FirstLobbyFrames; lobbyFrames += run.State is GamePreparedState ? 1 : 0)
        {
            var isWaiting = run.State is BuildGameState && !place.IsCompleted;
            late += Math.Max(0, run.Step().Time - (isWaiting ? 0 : FrameLength));
        }

        return late;
    }
}
