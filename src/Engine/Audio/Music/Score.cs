namespace Arena.Engine.Audio.Music;

/// <summary>
/// Reads music written as text. A bar has sixteen steps. In rhythms every step is one sign, in melodies one word:
/// X loud, x normal, o soft, . rest, - the note before goes on; a melody's loud notes end in !, its soft ones in a comma.
/// Spaces and bar lines are for the eye.
/// </summary>
public sealed class Score(string name, double tempo, double swing)
{
    private readonly Dictionary<string, Musician> _band = [];
    private readonly Dictionary<string, int[]> _hands = [];
    private readonly List<Chord> _harmony = [];
    private readonly List<int> _sections = [];
    private readonly List<Action> _lines = []; // written down at the end, when every coming chord is known
    private int _section;
    private int _firstBar;

    private int Bars => _harmony.Count - _section;

    public Score Band(params Musician[] musicians)
    {
        foreach (var musician in musicians)
            _band.Add(musician.Name, musician);

        return this;
    }

    /// <summary>Opens the next section: one chord a bar.</summary>
    public Score Section(string chords)
    {
        _section = _harmony.Count;
        _sections.Add(_section);
        _harmony.AddRange(chords.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries).Select(Chord.Read));
        return this;
    }

    /// <summary>What is written so far leads in; the song goes round from here on.</summary>
    public Score Repeat()
    {
        _firstBar = _harmony.Count;
        return this;
    }

    /// <summary>Drums.</summary>
    public Score Beat(string musician, string pattern, string? last = null) =>
        Write(musician, Pattern.OfSigns(pattern, last, Bars), (_, _) => [60], isStroke: true);

    /// <summary>The chords of the section, in this rhythm, with as little movement of the hand as possible.</summary>
    public Score Chords(string musician, string pattern, int low = 50, int high = 71, string? last = null)
    {
        int[][] placed = new int[Bars][];
        for (var bar = 0; bar < Bars; bar++)
            _hands[musician] = placed[bar] = _harmony[_section + bar].Place(_hands.GetValueOrDefault(musician), low, high);

        return Write(musician, Pattern.OfSigns(pattern, last, Bars), (_, bar) => placed[bar]);
    }

    /// <summary>
    /// Bass and riffs, by the place in the chord: 1 root, 2, 3, 4, 5, 6, 7, 8 the octave, 9 the ninth, 0 the seventh below,
    /// and &lt; the semitone next to the coming bar's root. Lowest is the deepest key a root may have.
    /// </summary>
    public Score Line(string musician, string pattern, int lowest = 28, string? last = null)
    {
        int section = _section;
        return Write(musician, Pattern.OfWords(pattern, last, Bars), (word, bar) => [Place(word[0], section + bar, lowest)]);
    }

    /// <summary>A written-out melody: "E5 - . D5".</summary>
    public Score Tune(string musician, string melody) =>
        Write(musician, Pattern.OfWords(melody, null, Bars), (word, _) => [Pitch.Read(word)]);

    public Song End(double gain = 1)
    {
        foreach (var line in _lines)
            line();

        return new Song(name, tempo, swing, gain, _firstBar, _sections, _harmony, [.. _band.Values]);
    }

    private int Place(char place, int bar, int lowest)
    {
        var chord = _harmony[bar];
        var next = _harmony[bar + 1 < _harmony.Count ? bar + 1 : _firstBar];
        int root = chord.RootFrom(lowest);
        int ahead = next.RootFrom(lowest);
        return place switch
        {
            '1' => root,
            '2' => root + 2,
            '3' => root + chord.Third,
            '4' => root + 5,
            '5' => root + chord.Fifth,
            '6' => root + 9,
            '7' => root + chord.Seventh,
            '8' => root + 12,
            '9' => root + 14,
            '0' => root - 12 + chord.Seventh,
            '<' => ahead > lowest ? ahead - 1 : ahead + 1,
            _ => throw new FormatException($"{name}: \"{place}\" is no place in a chord. Write 0 to 9 or <."),
        };
    }

    private Score Write(string musician, Pattern pattern, Func<string, int, int[]> keys, bool isStroke = false)
    {
        int section = _section;
        var notes = _band[musician].Notes;
        _lines.Add(() =>
        {
            foreach (var (step, length, word) in pattern.Read())
            {
                double force = word[^1] switch { 'X' or '!' => 1, 'o' or ',' => .45, _ => .75 };
                foreach (var key in keys(word.TrimEnd('!', ','), step / 16))
                    notes.Add(new Note(section * 4 + step / 4.0, length / 4.0, key, force, isStroke));
            }
        });
        return this;
    }
}
