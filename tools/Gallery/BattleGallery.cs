using System.Globalization;
using Arena.Engine.Desktop;
using Arena.Rehearsal;
using Raylib_cs;

namespace Arena.Gallery;

/// <summary>
/// A level of the campaign on film, played by a program: its number, then the first second to be seen and the seconds between pictures.
/// The name of a hero in front lets him play with all his skills. <c>"fight=open house"</c> plays this fight in place of the level's.
/// </summary>
internal static class BattleGallery
{
    private const int Width = 1280;
    private const int Height = 720;
    private const int Columns = 4;
    private const int Rows = 5;

    /// <summary>Drawn before each picture, for what follows the view.</summary>
    private const int FramesBefore = 12;

    public static void Run(string[] arguments)
    {
        var fight = arguments.FirstOrDefault(word => word.StartsWith("fight="))?["fight=".Length..];
        arguments = [.. arguments.Where(word => !word.StartsWith("fight="))];
        var hero = arguments.Length > 0 ? HeroList.Find(arguments[0]) : null;
        if (hero is not null) arguments = arguments[1..];
        var numbers = arguments.Select(argument => float.Parse(argument, CultureInfo.InvariantCulture)).ToArray();
        Film(hero, fight, level: (int)Argument(0, 1), first: Argument(1, 1), apart: Argument(2, 1.5f));

        float Argument(int index, float usual) => index < numbers.Length ? numbers[index] : usual;
    }

    private static void Film(HeroDefinition? hero, string? fight, int level, float first, float apart)
    {
        var battle = new PlayedBattle(level, seed: 1, fight: fight, withAllSkills: hero) { Player = { View = RobotView.EnemyInTheMiddle } };
        var framesBefore = Math.Min(FramesBefore, (int)MathF.Round(apart * 60));
        using var host = new DesktopHost(battle.World, HostSettings.Unpaced(Width, Height));
        host.Window.Layers.Clear(); // only the frames of the strip are drawn
        Task.WaitAll(host.Wardrobe.Prepare(Roster.All), battle.Game.Set.Scenery.Get(battle.Game.NextPlace));

        var strip = new FilmStrip(Columns, Rows, Width / 2, Height / 2);
        for (var i = 0; i < Columns * Rows; i++)
        {
            while (battle.Seconds < first + i * apart - framesBefore / 60f) battle.Step();
            for (var frame = 0; frame < framesBefore; frame++)
            {
                battle.Step();
                Raylib.BeginDrawing();
                host.Renderer.Draw();
                Raylib.EndDrawing();
            }

            strip.Add(Studio.Photograph(host.Renderer),
                FormattableString.Invariant($"{battle.Seconds:0.0} s  health {battle.Hero?.State.Health.Value}"));
        }

        strip.Save($"gallery/battles/{hero?.Figure.Name}{level}{fight}.png");
        foreach (var error in battle.Log.Errors) Console.WriteLine(error);
    }
}
