using Arena.Engine.Audio.Synthesis;

namespace Arena.Engine.Audio.Music;

/// <summary>
/// Plays an arrangement without end, a block at a time. Notes and the reverb ring on across the loop's seam,
/// so there is nothing to hear there. Playing allocates nothing.
/// </summary>
/// <param name="lastHeard">The bar at which the song was left the last time.</param>
public sealed class SongPlayer(Arrangement arrangement, int lastHeard = 0)
{
    private const double DuckSeconds = .075;

    private readonly Song _song = arrangement.Song;
    private readonly int _opening = arrangement.Song.SectionAfter(lastHeard);
    private readonly Sounding[] _sounding = new Sounding[512];
    private readonly float[] _note = new float[Samples.Block];
    private readonly float[] _room = new float[Samples.Block];
    private readonly Reverb _reverb = new(.82, 1.15, .3);
    private readonly int _bar = arrangement.Song.Start(1);
    private bool _isLeadIn = true;
    private int _count;
    private int _next;
    private int _position;
    private int _barOfIntensity = -1;
    private float _intensity;
    private double _sincePulse = 10;
    private float _duck;

    /// <summary>While the lead-in plays, the one that it leads to.</summary>
    public int Bar => _isLeadIn ? _opening : _position / _bar;

    /// <summary>Fills both sides with the next block. Musicians join and leave with a bar, as intensity, 0 to 1, asks for.</summary>
    public void Read(Span<float> left, Span<float> right, float intensity)
    {
        left.Clear();
        right.Clear();
        _room.AsSpan().Clear();
        FollowIntensity(intensity);
        StartNotes();

        var before = _duck;
        _duck = (float)Math.Exp(-_sincePulse / DuckSeconds);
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

    private void FollowIntensity(float intensity)
    {
        var bar = (_position + Samples.Block) / _bar;
        if (bar != _barOfIntensity) _intensity = intensity;
        _barOfIntensity = bar;
    }

    private void StartNotes()
    {
        var cues = arrangement.Cues;
        while (true)
        {
            if (_isLeadIn && _next == arrangement.FirstRepeated)
            {
                _isLeadIn = false;
                Turn(_song.FirstBar, _opening);
            }

            if (_next == cues.Length) Turn(_song.Bars, _song.FirstBar);
            if (cues[_next].Start >= _position + Samples.Block) return;
            Start(cues[_next++]);
        }
    }

    /// <summary>Where one bar would begin, another does.</summary>
    private void Turn(int bar, int other)
    {
        _next = arrangement.FirstCue(other);
        _position += _song.Start(other) - _song.Start(bar);
    }

    /// <summary>Who leaves lets his last notes ring.</summary>
    private void Start(in Cue cue)
    {
        if (cue.Musician.JoinsAt > _intensity) return;
        if (_count < _sounding.Length)
            _sounding[_count++] = new Sounding { Cue = cue, At = _position - cue.Start };

        if (cue.Musician.Name == Song.Pulse)
            _sincePulse = 0;
    }

    private void Mix(in Sounding sounding, float duckBefore, Span<float> left, Span<float> right)
    {
        var cue = sounding.Cue;
        var from = 1 - (float)cue.Musician.Duck * duckBefore;
        var to = 1 - (float)cue.Musician.Duck * _duck;
        var silence = Math.Max(0, -sounding.At);
        var at = Math.Max(0, sounding.At);
        var length = Math.Min(Samples.Block - silence, cue.Sound.Length - at);
        var note = _note.AsSpan();
        note.Clear();
        Span<short> samples = stackalloc short[length];
        cue.Sound.Read(at, samples);
        Samples.Widen(samples, note[silence..]);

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
}
