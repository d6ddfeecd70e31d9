using System.Globalization;
using Arena.Content.Cast;

namespace Arena;

/// <summary>What a developer may say on the command line. Players say nothing.</summary>
public sealed record CommandLine
{
    public const string Help = """
        Without switches the saved game goes on.

          --level N       tries this level; the saved game stays as it is
          --hero NAME     tries this hero, in the same way
          --all-skills    gives the hero his whole skill tree, in the same way
          --touch         shows stick and buttons on the screen, for the mouse alone
          --debug         shows how long frames take; F1 opens the cheats, F3 to F7 show what the picture hides
          --smooth        smooths edges even without a graphics card, which is slow
          --frames N      runs so many frames as fast as they can be drawn, then ends
          --picture FILE  writes the last of those frames as a picture
          --help          prints this
        """;

    public bool WantsHelp { get; init; }

    /// <summary>Runs so many frames and ends; 0 means until the window is closed.</summary>
    public int Frames { get; init; }

    /// <summary>Where the last of the frames goes.</summary>
    public string? Picture { get; init; }

    /// <summary>Shows the line for developers from the start.</summary>
    public bool Debug { get; init; }

    /// <summary>Tries this level of the campaign, without touching the player's saved game. 0 plays on from there.</summary>
    public int Level { get; init; }

    /// <summary>Tries this hero, in the same way.</summary>
    public string? Hero { get; init; }

    /// <summary>Gives the hero all his skills, in the same way.</summary>
    public bool AllSkills { get; init; }

    /// <summary>Plays with stick and buttons on the screen. The mouse presses them.</summary>
    public bool Touch { get; init; }

    public bool Smooth { get; init; }

    public bool IsTrial => Level > 0 || Hero is not null || AllSkills;

    /// <exception cref="CommandLineException">With one sentence that says what is wrong.</exception>
    public static CommandLine Parse(IEnumerable<string> arguments)
    {
        var words = new Queue<string>(arguments);
        var options = new CommandLine();
        while (words.TryDequeue(out var name))
        {
            options = name switch
            {
                "--level" => options with { Level = Number() },
                "--hero" => options with { Hero = HeroNamed(Value("a name")) },
                "--all-skills" => options with { AllSkills = true },
                "--smooth" => options with { Smooth = true },
                "--touch" => options with { Touch = true },
                "--debug" => options with { Debug = true },
                "--frames" => options with { Frames = Number() },
                "--picture" => options with { Picture = Value("a file") },
                "--help" or "-h" => options with { WantsHelp = true },
                _ => throw new CommandLineException($"There is no switch {name}; --help lists them."),
            };

            string Value(string what) => words.TryDequeue(out var value) ? value : throw new CommandLineException($"{name} needs {what}.");

            int Number() => int.TryParse(Value("a number"), CultureInfo.InvariantCulture, out var number) && number > 0
                ? number
                : throw new CommandLineException($"{name} needs a whole number of at least 1.");
        }

        return options is { Picture: not null, Frames: 0 } ? throw new CommandLineException("--picture needs --frames.") : options;
    }

    private static string HeroNamed(string name)
    {
        var heroes = Roster.Heroes.Select(hero => hero.Name).ToList();
        return heroes.Find(hero => hero.Equals(name, StringComparison.OrdinalIgnoreCase))
            ?? throw new CommandLineException($"There is no hero {name}, only {string.Join(", ", heroes)}.");
    }
}

public sealed class CommandLineException(string message) : Exception(message);
