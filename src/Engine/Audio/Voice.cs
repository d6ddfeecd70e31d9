using Arena.Engine.Audio.Music;

namespace Arena.Engine.Audio;

/// <summary>
/// One sound that is playing. The game's thread claims a free voice and sets it up; from then on it belongs to whoever mixes,
/// until it has ended and is free again. So the two never write the same thing and need no lock.
/// </summary>
internal sealed class Voice
{
    private AudioClip _clip = null!;
    private MixerGroup? _group;
    private SongPlayer? _song;
    private int _delay;
    private double _position;
    private float _fade;
    private float _left;
    private float _right;
    private bool _isFirstBlock;
    private volatile bool _isPlaying;
    private volatile bool _isStopping;

    /// <summary>Counts the sounds that this voice has played: a stopped one must not command its successor.</summary>
    public int Turn { get; private set; }

    public bool IsPlaying => _isPlaying;
    public bool IsStopping => _isStopping;

    /// <summary>May be written at any moment. The mix follows with the next block.</summary>
    public SpatialGain Hearing { get; set; }

    public void Start(AudioClip clip, MixerGroup? group, SpatialGain hearing, double delay)
    {
        Turn++;
        Hearing = hearing;
        _clip = clip;
        _group = group;
        _song = null;
        _delay = (int)(delay * Samples.Rate);
        _position = 0;
        _fade = 1;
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
        var volume = _fade * (_group?.Gain ?? 1);
        var (toLeft, toRight) = (hearing.Left * volume, hearing.Right * volume);
        if (_isFirstBlock) (_left, _right) = (toLeft, toRight); // a blow starts at once
        _isFirstBlock = false;

        if (_clip is MusicClip music)
        {
            _song ??= new(music.Arrangement!);
            _song.Read(scratchLeft, scratchRight, music.Intensity);
        }
        else if (_left + _right + toLeft + toRight > 0)
        {
            var sound = (SoundClip)_clip;
            sound.Read(_position, hearing.Pitch, scratchLeft);
            if (sound.IsWide) sound.Read(_position + sound.Data.Length / 2, hearing.Pitch, scratchRight);
            else scratchRight = scratchLeft;
        }

        Samples.AddBlock(scratchLeft, left, _left, toLeft);
        Samples.AddBlock(scratchRight, right, _right, toRight);
        (_left, _right) = (toLeft, toRight);
        GoOn(Samples.Block, hearing.Pitch);
    }

    /// <summary>Lets time pass unheard.</summary>
    public void Skip(int samples)
    {
        if (!IsWaiting(samples)) GoOn(samples, Hearing.Pitch);
    }

    /// <summary>For its moment, or for its clip to be made.</summary>
    private bool IsWaiting(int samples)
    {
        if (_delay < samples && _clip.IsReady) return false;
        _delay = Math.Max(0, _delay - samples);
        if (_isStopping) _isPlaying = false;
        return true;
    }

    private void GoOn(int samples, double speed)
    {
        _position += samples * speed;
        if (_clip is SoundClip { IsLoop: true } loop) _position %= loop.Data.Length;
        var isOver = _clip is SoundClip { IsLoop: false } sound && _position >= sound.Data.Length;

        if (isOver || _fade == 0) _isPlaying = false;
        else if (_isStopping) _fade = Math.Max(0, _fade - (float)(samples / (_clip.FadeSeconds * Samples.Rate)));
    }
}
