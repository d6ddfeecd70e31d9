using Arena.Engine.Audio.Synthesis;

namespace Arena.Engine.Audio.Music;

/// <summary>One note as the mix needs it: when, which sound, how loud on each side and in the room.</summary>
internal readonly record struct Cue(int Start, short[] Sound, float Left, float Right, float Room, Musician Musician);

/// <summary>
/// A song ready to play: a list of cues that point to recorded notes.
/// That is a tenth of the work and a fraction of the memory of a rendered loop.
/// </summary>
public sealed class Arrangement
{
    private const int Strokes = 3;

    private readonly List<(int Start, Recordings.Take Take, double Gain, double Pan, Musician Musician)> _plan = [];

    public Arrangement(Song song, Recordings recordings)
    {
        Song = song;
        foreach (Musician musician in song.Band)
            Plan(musician);

        // Half of the cores: the game is starting at the same time.
        ParallelOptions some = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        Parallel.ForEach(_plan.Select(cue => cue.Take).Distinct(), some, take => recordings.Get(take));
        Cues = [.. _plan.Select(cue => Seat(cue.Start, recordings.Get(cue.Take), cue.Gain, cue.Pan, cue.Musician)).OrderBy(cue => cue.Start)];
        FirstRepeated = Array.FindIndex(Cues, cue => cue.Start >= song.Start(song.FirstBar));
    }

    public Song Song { get; }

    internal Cue[] Cues { get; }

    /// <summary>Where the song goes on after its last cue.</summary>
    internal int FirstRepeated { get; }

    private void Plan(Musician musician)
    {
        Dice dice = new(Song.Name + musician.Name);
        int stroke = 0;
        foreach (Note note in musician.Notes)
        {
            int variant = note.IsStroke ? stroke++ % Strokes : 0;
            var seconds = Math.Round(Song.Seconds(note.Length) * .94, 4);
            Recordings.Take take = new(musician.Name, musician.Instrument, note.Pitch, seconds, note.Force, variant);
            double gain = musician.Gain * dice.Near(1, .06);
            int start = Place(note.Beat) + (int)(dice.Between(0, musician.Loose) * Samples.Rate);
            double pan = musician.Pan + musician.Wide * (note.Pitch - 67) / 12;
            _plan.Add((start, take, gain, pan, musician));
            if (musician.Echo > 0)
                _plan.Add((start + Place(.75), take, gain * musician.Echo, -pan - .5, musician));
        }
    }

    private int Place(double beat)
    {
        double step = beat * 4;
        double late = (int)Math.Round(step) % 2 == 1 ? (Song.Swing - .5) * 2 : 0;
        return (int)Math.Round(Song.Seconds((step + late) / 4) * Samples.Rate);
    }

    private Cue Seat(int start, Recording sound, double gain, double pan, Musician musician)
    {
        int end = Song.Start(Song.Bars);
        if (start >= end)
            start += Song.Start(Song.FirstBar) - end;

        double full = gain * sound.Gain * Song.Gain;
        double angle = (Math.Clamp(pan, -1, 1) + 1) * Math.PI / 4;
        return new Cue(start, sound.Samples, (float)(full * Math.Cos(angle)), (float)(full * Math.Sin(angle)), (float)(full * musician.Room), musician);
    }
}
