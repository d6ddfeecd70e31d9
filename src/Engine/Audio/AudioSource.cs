namespace Arena.Engine.Audio;

/// <summary>
/// Plays one clip at a time from its object's place. An object may carry several, so that a sound can overlap itself.
/// Falls silent when it is switched off.
/// </summary>
public sealed class AudioSource : Component, ILateUpdate
{
    private Playback _playback;
    private Movement _movement;
    private float _volume = 1;
    private float _pitch = 1;
    private bool _isMuted;

    public AudioClip? Clip { get; set; }

    /// <summary>Counts from the next play on.</summary>
    public MixerGroup? Group { get; set; }

    public Placement Placement { get; set; } = new();
    public bool IsPlaying => _playback.IsPlaying;

    public float Volume
    {
        get => _volume;
        set => Set(ref _volume, value);
    }

    /// <summary>Speed of the clip: 2 is an octave higher and half as long. Music keeps its own.</summary>
    public float Pitch
    {
        get => _pitch;
        set => Set(ref _pitch, value);
    }

    /// <summary>A muted source plays on silently.</summary>
    public bool IsMuted
    {
        get => _isMuted;
        set => Set(ref _isMuted, value);
    }

    /// <summary>From the beginning. What played before dies away underneath.</summary>
    public void Play(float delaySeconds = 0)
    {
        Stop();
        if (Clip is null || !IsRunning) return;
        _movement = new(Transform.Position);
        _playback = World.Mixer.Play(Clip, Hear(), Group, delaySeconds);
    }

    public void Stop() => _playback.Stop();

    public void LateUpdate(float deltaTime)
    {
        if (!IsPlaying || Placement.Blend <= 0) return;
        _movement.Follow(Transform.Position, World.Clock.UnscaledDeltaTime);
        _playback.Change(Hear());
    }

    protected override void OnDisabled() => Stop();

    private void Set<T>(ref T field, T value)
    {
        field = value;
        if (IsPlaying) _playback.Change(Hear());
    }

    private SpatialGain Hear()
    {
        var heard = Placement.Hear(World.Mixer.Ears, Transform.Position, _movement.Velocity);
        var volume = _isMuted ? 0 : _volume;
        return new(heard.Left * volume, heard.Right * volume, heard.Pitch * Math.Max(.01f, _pitch));
    }
}
