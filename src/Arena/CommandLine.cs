using System.Globalization;

namespace Arena;

/// <summary>What a developer may say on the command line. Players say nothing.</summary>
public sealed record CommandLine
{
    public const string Help = "Arena [--frames N [--picture FILE]] [--debug] [--level N] [--hero NAME] [--touch]";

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

    /// <summary>Plays with stick and buttons on the screen. The mouse presses them.</summary>
    public bool Touch { get; init; }

    public bool IsTrial => Level > 0 || Hero is not null;

    public static bool TryParse(ReadOnlySpan<string> arguments, out CommandLine switches)
    {
        switches = new();
        while (arguments.Length > 0)
        {
            switch (arguments)
            {
                case ["--frames", var count, ..] when int.TryParse(count, CultureInfo.InvariantCulture, out var frames) && frames > 0:
                    switches = switches with { Frames = frames };
                    arguments = arguments[2..];
                    break;
                case ["--picture", var file, ..]:
                    switches = switches with { Picture = file };
                    arguments = arguments[2..];
                    break;
                case ["--level", var number, ..] when int.TryParse(number, CultureInfo.InvariantCulture, out var level) && level > 0:
                    switches = switches with { Level = level };
                    arguments = arguments[2..];
                    break;
                case ["--hero", var hero, ..]:
                    switches = switches with { Hero = hero };
                    arguments = arguments[2..];
                    break;
                case ["--touch", ..]:
                    switches = switches with { Touch = true };
                    arguments = arguments[1..];
                    break;
                case ["--debug", ..]:
                    switches = switches with { Debug = true };
                    arguments = arguments[1..];
                    break;
                default:
                    return false;
            }
        }

        return switches.Picture is null || switches.Frames > 0;
    }
}
