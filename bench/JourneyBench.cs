using System.Diagnostics;
using Arena.Content.Heroes;
using Arena.Game.App.States;

namespace Arena.Bench;

/// <summary>
/// The program itself, at 1280 x 720. Each stage runs in a fresh process with the program's runtime settings, so that its memory is
/// its own and nothing is warm that would not be for a player. JOURNEY_STAGES=campaign,start,Lynx picks some of them.
/// </summary>
public static class JourneyBench
{
    public const string StageSwitch = "--journey-stage";

    private const string Campaign = "campaign";
    private const string SecondStart = "start";
    private const string Menus = "menus";
    private const string Boss = "boss";

    public static void Run()
    {
        var stages = Environment.GetEnvironmentVariable("JOURNEY_STAGES")?.Split(',')
            ?? [Campaign, SecondStart, Menus, .. HeroList.All.Select(hero => hero.Figure.Name), Boss];
        var folder = Directory.CreateTempSubdirectory("arena-journey-");
        foreach (var stage in stages) ChildBench.Run(typeof(DesktopGame), StageSwitch, stage, folder.FullName);
        folder.Delete(recursive: true);
    }

    /// <param name="folder">Holds the saved game: the second start goes on from the campaign.</param>
    public static void RunStage(string stage, string folder)
    {
        if (stage == Campaign) JourneyCampaign.Run(folder);
        else if (stage == SecondStart) MeasureStart(folder);
        else if (stage == Menus) JourneyMenus.Run();
        else if (stage == Boss) JourneyBattle.AgainstBoss();
        else JourneyBattle.AgainstCrowd(stage);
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
