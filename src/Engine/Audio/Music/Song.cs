using Arena.Engine.Audio.Synthesis;

namespace Arena.Engine.Audio.Music;

/// <summary>Makes one note. Force runs from 0 (hardly touched) to 1 (full).</summary>
public delegate Wave Instrument(SeededRandom dice, double hertz, double seconds, double force);

/// <summary>Time in beats from the start of the song. Strokes are a drummer's: no two in a row sound the same.</summary>
public readonly record struct Note(double Beat, double Length, int Pitch, double Force, bool IsStroke = false);

/// <summary>
/// Swing moves every second sixteenth: .5 is straight, .58 relaxed.
/// The bars before <see cref="FirstBar"/> lead in and are played once; the rest goes round.
/// </summary>
/// <param name="Sections">The bars that they begin with.</param>
public sealed record Song(string Name, double Tempo, double Swing, double Gain, int FirstBar,
    IReadOnlyList<int> Sections, IReadOnlyList<Chord> Harmony, IReadOnlyList<Musician> Band)
{
    /// <summary>A section of which fewer bars were heard begins anew.</summary>
    private const int BarsToRemember = 4;

    /// <summary>The others make room for the musician of this name.</summary>
    public const string Pulse = "kick";

    public int Bars => Harmony.Count;

    public double Seconds(double beats) => beats * 60 / Tempo;

    /// <summary>The bar to go on with for somebody who has last heard this one.</summary>
    public int SectionAfter(int bar)
    {
        foreach (var first in Sections)
            if (first >= FirstBar && first > bar - BarsToRemember) return first;
        return FirstBar;
    }

    /// <summary>Samples from the start of the song to the start of a bar.</summary>
    public int Start(int bar) => (int)Math.Round(Seconds(bar * 4) * Samples.Rate);
}
