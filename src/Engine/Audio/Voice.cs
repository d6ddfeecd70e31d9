using Arena.Engine.Audio.Music;

namespace Arena.Engine.Audio;

/// <summary>
/// One sound that is playing. The game's thread claims a free voice and sets it up; from then on it belongs to whoever mixes,
/// until it has ended and is free again. So the two never write the same thing and need no lock.
/// </summary>
internal sealed class Voice
{
    /// <summary>12 dB softer. It takes 0.2 s to get there, and a second to come back.</summary>
    private const float Ducked = .25f;

    private const float DuckStep = (1 - Ducked) * Samples.Block / (.2f * Samples.Rate);
    private const float ReturnStep = (1 - Ducked) * Samples.Block / (1f * Samples.Rate);

    private SongPlayer? _song;
    private Equalizer _equalizer;
    private int _delay;
    private double _position;
    private float _level;
    private float _duck;
    private float _left;
    private float _right;
    private bool _isFirstBlock;
    private volatile bool _isPlaying;
    private volatile bool _isStopping;

    /// <summary>Counts the sounds that this voice has played: a stopped one must not command its successor.</summary>
    public int Turn { get; private set; }

    public AudioClip Clip { get; private set; } = null!;
    public MixerGroup? Group { get; private set; }

    /// <summary>Samples since it was started.</summary>
    public int Age { get; private set; }

    public bool IsPlaying => _isPlaying;
    public bool IsStopping => _isStopping;
    public bool IsMuted => Hearing is { Left: 0, Right: 0 };

    /// <summary>May be written at any moment. The mix follows with the next block.</summary>
    public SpatialGain Hearing { get; set; }

    public void Start(AudioClip clip, MixerGroup? group, SpatialGain hearing, double delay, float level, Equalizer equalizer)
    {
        Turn++;
        Hearing = hearing;
        (Clip, Group, Age) = (clip, group, 0);
        _equalizer = equalizer;
        _song = null;
        _delay = (int)(delay * Samples.Rate);
        _position = 0;
        _level = level;
        _isFirstBlock = true;
        _isStopping = false;
        _isPlaying = true;
    }

    public void Stop() => _isStopping = true;

    /// <summary>Adds the next block to the sum. The scratch is for whoever mixes, and is overwritten.</summary>
    public void Mix(Span<float> left, Span<float> right, Span<float> scratchLeft, Span<float> scratchRight)
    {
        if (IsWaiting(Samples.Block)) return;

        var hearing = Hearing;
        var volume = _level * (Group?.Gain ?? 1) * Duck();
        var (toLeft, toRight) = (hearing.Left * volume, hearing.Right * volume);
        if (_isFirstBlock) (_left, _right) = (toLeft, toRight); // a blow starts at once
        _isFirstBlock = false;

        if (Clip is MusicClip music)
        {
            _song ??= new(music.Arrangement!, music.Bar);
            _song.Read(scratchLeft, scratchRight, music.Intensity);
            if (!_isStopping) music.Bar = _song.Bar;
        }
        else if (_left + _right + toLeft + toRight > 0)
        {
            var sound = (SoundClip)Clip;
            sound.Read(_position, hearing.Pitch, scratchLeft);
            if (sound.IsWide) sound.Read(_position + sound.Length / 2, hearing.Pitch, scratchRight);
            else scratchRight = scratchLeft;
            if (sound.Variation > 0) _equalizer.Apply(scratchLeft);
        }

        Samples.AddBlock(scratchLeft, left, _left, toLeft);
        Samples.AddBlock(scratchRight, right, _right, toRight);
        (_left, _right) = (toLeft, toRight);
        GoOn(Samples.Block, hearing.Pitch);
    }

    /// <summary>At once when it starts, then without a jump.</summary>
    private float Duck()
    {
        var wanted = Group is { IsDucked: true } ? Ducked : 1;
        return _duck = _isFirstBlock ? wanted : Math.Clamp(wanted, _duck - DuckStep, _duck + ReturnStep);
    }

    /// <summary>Lets time pass unheard.</summary>
    public void Skip(int samples)
    {
        if (!IsWaiting(samples)) GoOn(samples, Hearing.Pitch);
    }

    /// <summary>For its moment, or for its clip to be made.</summary>
    private bool IsWaiting(int samples)
    {
        Age += samples;
        if (_delay < samples && Clip.IsReady) return false;
        _delay = Math.Max(0, _delay - samples);
        if (_isStopping) _isPlaying = false;
        return true;
    }

    private void GoOn(int samples, double speed)
    {
        _position += samples * speed;
        if (Clip is SoundClip { IsLoop: true } loop) _position %= loop.Length;
        var isOver = Clip is SoundClip { IsLoop: false } sound && _position >= sound.Length;

        if (isOver || _level == 0) _isPlaying = false;
        else if (_isStopping) _level = Math.Max(0, _level - (float)(samples / (Clip.FadeSeconds * Samples.Rate)));
    }
}
