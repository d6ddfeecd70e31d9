using Arena.Engine.Audio.Synthesis;

namespace Arena.Engine.Audio.Music;

/// <summary>
/// Plays an arrangement without end, a block at a time. Notes and the reverb ring on across the loop's seam,
/// so there is nothing to hear there. Playing allocates nothing.
/// </summary>
public sealed class SongPlayer(Arrangement arrangement)
{
    private const double DuckSeconds = .075;
    private const float IntensitySeconds = .12f;

    private readonly Sounding[] _sounding = new Sounding[512];
    private readonly float[] _note = new float[Samples.Block];
    private readonly float[] _room = new float[Samples.Block];
    private readonly Reverb _reverb = new(.82, 1.15, .3);
    private readonly int _bar = arrangement.Song.Start(1);
    private int _count;
    private int _next;
    private int _position;
    private double _sincePulse = 10;
    private Levels _levels;

    /// <summary>Fills both sides with the next block. Intensity, 0 to 1, is followed within half a second.</summary>
    public void Read(Span<float> left, Span<float> right, float intensity)
    {
        left.Clear();
        right.Clear();
        _room.AsSpan().Clear();
        StartNotes();

        var before = _levels;
        float moved = before.Extra + (intensity - before.Extra) * (Samples.Block / (IntensitySeconds * Samples.Rate));
        _levels = new Levels(moved, (float)Math.Exp(-_sincePulse / DuckSeconds));
        for (var i = _count - 1; i >= 0; i--)
        {
            Mix(_sounding[i], before, left, right);
            _sounding[i].At += Samples.Block;
            if (_sounding[i].At >= _sounding[i].Cue.Sound.Length)
                _sounding[i] = _sounding[--_count];
        }

        _reverb.Add(_room, left, right);
        Mastering.Bend(left);
        Mastering.Bend(right);
        _position += Samples.Block;
        _sincePulse += (double)Samples.Block / Samples.Rate;
    }

    private void StartNotes()
    {
        var cues = arrangement.Cues;
        while (cues[_next].Start < _position + Samples.Block)
        {
            var cue = cues[_next];
            if (_count < _sounding.Length)
                _sounding[_count++] = new Sounding { Cue = cue, At = _position - cue.Start };

            if (cue.Musician.Name == Song.Pulse)
                _sincePulse = 0;

            if (++_next == cues.Length)
                GoRound();
        }
    }

    private void GoRound()
    {
        var song = arrangement.Song;
        _next = arrangement.FirstRepeated;
        _position -= song.Start(song.Bars) - song.Start(song.FirstBar);
    }

    private void Mix(in Sounding sounding, in Levels before, Span<float> left, Span<float> right)
    {
        var cue = sounding.Cue;
        float from = before.Of(cue.Musician);
        float to = _levels.Of(cue.Musician);
        if (from + to < 1e-4f) return;

        var silence = Math.Max(0, -sounding.At);
        var at = Math.Max(0, sounding.At);
        var length = Math.Min(Samples.Block - silence, cue.Sound.Length - at);
        var note = _note.AsSpan();
        note.Clear();
        Samples.Widen(cue.Sound.AsSpan(at, length), note[silence..]);

        var sway = (float)(cue.Musician.Sway * Math.Sin(2 * Math.PI * _position / _bar));
        float toLeft = cue.Left * (1 - sway);
        float toRight = cue.Right * (1 + sway);
        Samples.AddBlock(note, left, from * toLeft, to * toLeft);
        Samples.AddBlock(note, right, from * toRight, to * toRight);
        Samples.AddBlock(note, _room, from * cue.Room, to * cue.Room);
    }

    private struct Sounding
    {
        public Cue Cue;
        public int At; // below 0 when the note starts later in the block
    }

    /// <summary>What changes all the time: how far the extra musicians are heard, how far the others give way to the pulse.</summary>
    private readonly record struct Levels(float Extra, float Duck)
    {
        public float Of(Musician musician) => (musician.IsExtra ? Extra : 1) * (1 - (float)musician.Duck * Duck);
    }
}
