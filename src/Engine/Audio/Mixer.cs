namespace Arena.Engine.Audio;

/// <summary>
/// All that sounds, mixed down to two channels. The game starts and changes sounds; a device pulls the samples
/// from a thread of its own, so that music never waits for a frame. Mixing allocates nothing.
/// </summary>
public sealed class Mixer
{
    private const int Voices = 128;
    private const float PatienceSeconds = .5f;

    private readonly Voice[] _voices = [.. Enumerable.Range(0, Voices).Select(_ => new Voice())];
    private readonly float[] _left = new float[Samples.Block];
    private readonly float[] _right = new float[Samples.Block];
    private readonly float[] _scratchLeft = new float[Samples.Block];
    private readonly float[] _scratchRight = new float[Samples.Block];
    private readonly Limiter _limiter = new();
    private readonly Lock _time = new();
    private int _read = Samples.Block;
    private float _unheardSeconds = PatienceSeconds;
    private volatile bool _isHeard;
    private volatile bool _isPaused;
    private float _level = 1;

    public ListenerPose Ears { get; set; } = ListenerPose.AtOrigin;

    /// <summary>Whether a device has lately asked for samples.</summary>
    public bool IsPulled => _unheardSeconds < PatienceSeconds;

    /// <summary>Everything falls silent, and later goes on from there.</summary>
    public bool IsPaused
    {
        get => _isPaused;
        set => _isPaused = value;
    }

    public int PlayingCount => _voices.Count(voice => voice.IsPlaying);

    /// <summary>Starts a sound. With every voice busy nobody would hear one more, so it is left out.</summary>
    public Playback Play(AudioClip clip, SpatialGain hearing, MixerGroup? group = null, double delay = 0)
    {
        if (!clip.IsReady && !clip.IsLoop) return default;
        var voice = Array.Find(_voices, static voice => !voice.IsPlaying);
        if (voice is null) return default;
        voice.Start(clip, group, hearing, delay);
        return new(voice);
    }

    /// <summary>Once a frame. Without a device, or when it was unplugged, time passes here, so that every sound still ends.</summary>
    public void Step(float seconds)
    {
        _unheardSeconds = _isHeard ? 0 : _unheardSeconds + seconds;
        _isHeard = false;
        if (IsPulled || IsPaused) return;
        lock (_time)
        {
            foreach (var voice in _voices)
                if (voice.IsPlaying) voice.Skip((int)(seconds * Samples.Rate));
        }
    }

    /// <summary>The next samples, left and right in turns.</summary>
    public void Read(Span<float> pairs)
    {
        for (var i = 0; i + 1 < pairs.Length; i += 2)
        {
            if (_read == Samples.Block) MixBlock();
            pairs[i] = _left[_read];
            pairs[i + 1] = _right[_read];
            _read++;
        }
    }

    private void MixBlock()
    {
        _left.AsSpan().Clear();
        _right.AsSpan().Clear();
        (_read, _isHeard) = (0, true);
        var (before, after) = (_level, _isPaused ? 0 : 1);
        _level = after;
        if (before == 0 && after == 0) return;
        lock (_time)
        {
            foreach (var voice in _voices)
                if (voice.IsPlaying) voice.Mix(_left, _right, _scratchLeft, _scratchRight);
        }

        if (before != after) Fade(before, after);
        _limiter.Pass(_left, _right);
    }

    /// <summary>Over one block, so that a pause does not click.</summary>
    private void Fade(float before, float after)
    {
        for (var i = 0; i < Samples.Block; i++)
        {
            var level = float.Lerp(before, after, i / (float)Samples.Block);
            _left[i] *= level;
            _right[i] *= level;
        }
    }
}
