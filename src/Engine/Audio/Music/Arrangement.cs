using Arena.Engine.Audio.Synthesis;

namespace Arena.Engine.Audio.Music;

/// <summary>One note as the mix needs it: when, which sound, how loud on each side and in the room.</summary>
internal readonly record struct Cue(int Start, PackedSamples Sound, float Left, float Right, float Room, Musician Musician);

/// <summary>
/// A song ready to play: a list of cues that point to recorded notes.
/// That is a tenth of the work and a fraction of the memory of a rendered loop.
/// </summary>
public sealed class Arrangement
{
    private const int Strokes = 3;

    public Arrangement(Song song, Recordings recordings)
    {
        Song = song;
        Planned[] plan = [.. song.Band.SelectMany(Plan)];

        // Half of the cores: the game is starting at the same time.
        ParallelOptions some = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        Parallel.ForEach(plan.Select(note => note.Take).Distinct(), some, take => recordings.Get(take));

        Cues = [.. plan.Select(note => Seat(note, recordings.Get(note.Take))).OrderBy(cue => cue.Start)];
        FirstRepeated = FirstCue(song.FirstBar);
    }

    public Song Song { get; }
    internal Cue[] Cues { get; }

    /// <summary>The first cue after the lead-in.</summary>
    internal int FirstRepeated { get; }

    internal int FirstCue(int bar)
    {
        var cue = 0;
        while (cue < Cues.Length && Cues[cue].Start < Song.Start(bar)) cue++;
        return cue;
    }

    private IEnumerable<Planned> Plan(Musician musician)
    {
        SeededRandom dice = new(Song.Name + musician.Name);
        var stroke = 0;
        foreach (var note in musician.Notes)
        {
            var variant = note.IsStroke ? stroke++ % Strokes : 0;
            var seconds = musician.RingsOn ? 0 : Math.Round(Song.Seconds(note.Length) * .94, 4);
            Recordings.Take take = new(musician.Name, musician.Instrument, note.Pitch, seconds, note.Force, variant);
            var gain = musician.Gain * dice.Near(1, .06);
            var start = Place(note.Beat) + (int)(dice.Between(0, musician.Loose) * Samples.Rate);
            var pan = musician.Pan + musician.Wide * (note.Pitch - 67) / 12;
            yield return new(start, take, gain, pan, musician);
            if (musician.Echo > 0)
                yield return new(start + Place(.75), take, gain * musician.Echo, -pan - .5, musician);
        }
    }

    private int Place(double beat)
    {
        var step = beat * 4;
        var late = (int)Math.Round(step) % 2 == 1 ? (Song.Swing - .5) * 2 : 0;
        return (int)Math.Round(Song.Seconds((step + late) / 4) * Samples.Rate);
    }

    private Cue Seat(Planned note, Recording sound)
    {
        var end = Song.Start(Song.Bars);
        var start = note.Start < end ? note.Start : note.Start - end + Song.Start(Song.FirstBar);
        var gain = note.Gain * sound.Gain * Song.Gain;
        var angle = (Math.Clamp(note.Pan, -1, 1) + 1) * Math.PI / 4;
        var (left, right) = (gain * Math.Cos(angle), gain * Math.Sin(angle));
        return new(start, sound.Samples, (float)left, (float)right, (float)(gain * note.Musician.Room), note.Musician);
    }

    private readonly record struct Planned(int Start, Recordings.Take Take, double Gain, double Pan, Musician Musician);
}
