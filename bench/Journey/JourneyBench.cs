using System.Diagnostics;
using Arena.Content.Heroes;
using Arena.Game.App.States;

namespace Arena.Bench.Journey;

/// <summary>
/// The program itself, at 1280 x 720. Each stage runs in a fresh process with the program's runtime settings, so that its memory is
/// its own and nothing is warm that would not be for a player. Battles and menus run three times.
/// JOURNEY_STAGES=campaign,start,Lynx picks some of them.
/// </summary>
public static class JourneyBench
{
    public const string StageSwitch = "--journey-stage";

    private const string Campaign = "campaign";
    private const string SecondStart = "start";
    private const string Menus = "menus";
    private const string Boss = "boss";

    private const int Runs = 3;

    public static void Run()
    {
        var stages = Environment.GetEnvironmentVariable("JOURNEY_STAGES")?.Split(',')
            ?? [Campaign, SecondStart, Menus, .. HeroList.All.Select(hero => hero.Figure.Name), Boss];
        var folder = Directory.CreateTempSubdirectory("arena-journey-");
        foreach (var stage in stages)
        {
            if (stage is Campaign or SecondStart) ChildBench.Run(typeof(DesktopGame), StageSwitch, stage, folder.FullName);
            else Compare(stage, folder.FullName);
        }

        folder.Delete(recursive: true);
    }

    /// <param name="folder">Holds the saved game: the second start goes on from the campaign.</param>
    public static void RunStage(string stage, string folder)
    {
        if (stage == Campaign) JourneyCampaign.Run(folder);
        else if (stage == SecondStart) MeasureStart(folder);
        else Record(stage).Write(folder);
    }

    private static Recording Record(string stage) => stage switch
    {
        Menus => JourneyMenus.Run(),
        Boss => JourneyBattle.AgainstBoss(),
        _ => JourneyBattle.AgainstCrowd(stage),
    };

    /// <summary>Tells the game's own slow frames from those of a machine that had something else to do.</summary>
    private static void Compare(string stage, string folder)
    {
        var runs = new List<Recording>();
        while (runs.Count < Runs)
        {
            ChildBench.Run(typeof(DesktopGame), StageSwitch, stage, folder);
            runs.Add(Recording.Read(folder));
        }

        var name = $"journey.{stage.ToLowerInvariant()}";
        if (stage == Menus) new Repetition(name, runs).PrintSlowest(name, runs.Min(run => run.Frames.Count), goal: 33);
        else JourneyBattle.Print(name, runs);
        if (stage is not (Menus or Boss)) JourneyBattle.PrintCrowded(name, runs);
    }

    /// <summary>In real time, from the start of the process. Popups are closed at once.</summary>
    private static void MeasureStart(string folder)
    {
        using var run = new HostedGame(new(), folder);
        var skipper = new WindowSkipper(run.Game) { PressesPlay = false };
        while (run.State is not (GamePreparedState or GameLoopState) && run.Host.Window.RunFrame())
            if (run.State is LoginGameState)
                skipper.Act();
        run.Host.Window.RunFrame();
        var (start, lobby) = (Process.GetCurrentProcess().StartTime, DateTime.Now);
        Figure.Print("journey.start.first-picture", ((run.Host.Opening!.ShownAt ?? lobby) - start).TotalSeconds, "s", 1);
        Figure.Print("journey.start.lobby", (lobby - start).TotalSeconds, "s", 5);
    }
}
