namespace Arena.Engine.Audio.Music;

/// <summary>
/// The steps that a musician plays in one section, sixteen a bar: "." rests, "-" holds the note before.
/// A pattern shorter than its section repeats until the section is full; an ending replaces its last bars.
/// </summary>
internal sealed class Pattern
{
    private readonly string[] _steps;
    private readonly string[] _ending;
    private readonly int _count;

    private Pattern(string[] steps, string[] ending, int bars)
    {
        if (steps.Length == 0 || steps.Length % 16 != 0 || ending.Length % 16 != 0)
            throw new FormatException($"A bar has sixteen steps, here are {steps.Length} and {ending.Length}.");

        _steps = steps;
        _ending = ending;
        _count = bars * 16;
    }

    /// <summary>Rhythms: every step is one sign.</summary>
    public static Pattern OfSigns(string steps, string? ending, int bars) => new(Signs(steps), Signs(ending), bars);

    /// <summary>Melodies: every step is one word.</summary>
    public static Pattern OfWords(string steps, string? ending, int bars) => new(Words(steps), Words(ending), bars);

    /// <summary>The notes: step, how many steps long, and what is written there.</summary>
    public IEnumerable<(int Step, int Length, string Word)> Read()
    {
        for (var step = 0; step < _count; step++)
        {
            string word = At(step);
            if (word is "." or "-") continue;

            int length = 1;
            while (step + length < _count && At(step + length) == "-")
                length++;

            yield return (step, length, word);
        }
    }

    private string At(int step)
    {
        int fromEnding = step - (_count - _ending.Length);
        return fromEnding >= 0 ? _ending[fromEnding] : _steps[step % _steps.Length];
    }

    private static string[] Signs(string? text) =>
        [.. (text ?? "").Where(sign => !char.IsWhiteSpace(sign) && sign != '|').Select(sign => sign.ToString())];

    private static string[] Words(string? text) =>
        (text ?? "").Split([' ', '\n', '\r', '|'], StringSplitOptions.RemoveEmptyEntries);
}
