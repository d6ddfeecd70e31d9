namespace Arena.Engine.Audio;

/// <summary>
/// All that sounds, mixed down to two channels. The game starts and changes sounds; a device pulls the samples
/// from a thread of its own, so that music never waits for a frame. Mixing allocates nothing.
/// </summary>
/// <param name="seed">For what differs from one play to the next.</param>
public sealed class Mixer(int seed = 1)
{
    private const int Voices = 128;
    private const float PatienceSeconds = .5f;

    /// <summary>Of one sound, within <see cref="CrowdSeconds"/>: more would be no richer, only louder.</summary>
    private const int MostStarts = 3;

    private const float CrowdSeconds = .05f;
    private const float CrowdSpread = .01f;
    private const float CrowdGain = .5f;
    private const float PauseFadeSeconds = .03f;
    private const float PauseFadeStep = Samples.Block / (PauseFadeSeconds * Samples.Rate);

    private readonly Voice[] _voices = [.. Enumerable.Range(0, Voices).Select(_ => new Voice())];
    private readonly float[] _left = new float[Samples.Block];
    private readonly float[] _right = new float[Samples.Block];
    private readonly float[] _scratchLeft = new float[Samples.Block];
    private readonly float[] _scratchRight = new float[Samples.Block];
    private readonly Limiter _limiter = new();
    private readonly Lock _time = new();
    private readonly RandomSource _random = new(seed);
    private int _read = Samples.Block;
    private float _unheardSeconds = PatienceSeconds;
    private volatile bool _isHeard;
    private volatile bool _isPaused;
    private bool _isSilent;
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

    /// <summary>How far the limiter turns everything down at the moment: 1 is not at all.</summary>
    public float LimiterGain => _limiter.Gain;

    public int PlayingCount => _voices.Count(voice => voice.IsPlaying);

    /// <summary>Starts a sound. With every voice busy nobody would hear one more, so it is left out.</summary>
    public Playback Play(AudioClip clip, SpatialGain hearing, MixerGroup? group = null, double delay = 0)
    {
        if (!clip.IsReady && !clip.IsLoop) return default;
        var voice = Array.Find(_voices, static voice => !voice.IsPlaying);
        var crowd = clip.IsLoop ? 0 : CountStarts(clip.Sound);
        if (voice is null || crowd >= MostStarts) return default;

        // The later ones are softer and come one after the other, as a rattle: peaks on top of each other would press down all else.
        delay += crowd * CrowdSpread;
        voice.Start(clip, group, hearing, delay, MathF.Pow(CrowdGain, crowd), new(_random, (clip as SoundClip)?.Variation ?? 0));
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

    /// <summary>In this moment: one blow may hit many.</summary>
    private int CountStarts(string sound)
    {
        var starts = 0;
        foreach (var voice in _voices)
            if (voice.IsPlaying && voice.Age < CrowdSeconds * Samples.Rate && voice.Clip.Sound == sound) starts++;
        return starts;
    }

    private void MixBlock()
    {
        _left.AsSpan().Clear();
        _right.AsSpan().Clear();
        (_read, _isHeard) = (0, true);
        var (before, after) = (_level, Math.Clamp(_level + (_isPaused ? -PauseFadeStep : PauseFadeStep), 0, 1));
        _level = after;
        if (before + after > 0) MixVoices(before, after);
        else if (_isSilent) return;

        // The limiter holds back one block: the first silent one brings out the last that is heard.
        _isSilent = before + after == 0;
        _limiter.Pass(_left, _right);
    }

    private void MixVoices(float before, float after)
    {
        lock (_time)
        {
            FindDucked();
            foreach (var voice in _voices)
                if (voice.IsPlaying) voice.Mix(_left, _right, _scratchLeft, _scratchRight);
        }

        if (before != after) Fade(before, after);
    }

    private void FindDucked()
    {
        foreach (var voice in _voices)
            if (voice is { IsPlaying: true, Group: { } group }) group.IsDucked = false;
        foreach (var voice in _voices)
            if (voice is { IsPlaying: true, IsMuted: false, Group.Ducks: { } ducked }) ducked.IsDucked = true;
    }

    /// <summary>So that a pause does not click.</summary>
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
