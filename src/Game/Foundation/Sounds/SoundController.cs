using Arena.Engine.Audio;

namespace Arena.Game.Foundation.Sounds;

/// <summary>Plays one sound of the database, as often at a time as it is asked for.</summary>
public sealed class SoundController : AbstractSoundController
{
    private readonly List<AudioSource> _audioSources = [];
    private RandomSource _random = null!;
    private SoundSettings _settings = null!;
    private Placement _placement;
    private bool _isPlaced;
    private bool _isMuted;

    public override string SoundKey => _settings.Key;

    public override void InitializeSettings(SoundSettings settings)
    {
        _settings = settings;
        _placement = !settings.Is3D ? new() : new()
        {
            Blend = 1,
            MinDistance = settings.MinDistance,
            MaxDistance = settings.MaxDistance,
            DopplerLevel = settings.DopplerLevel,
            Spread = settings.Spread,
        };
    }

    public override void SetPosition(Vector3 position)
    {
        base.SetPosition(position);
        _isPlaced = true;
    }

    public override void Play()
    {
        // A play without a place is heard the same everywhere, not from wherever the last one was.
        var placement = _isPlaced ? _placement : new();
        _isPlaced = false;
        if (_settings.Clips.Count == 0 || GetFreeSource() is not { } source) return;
        source.Pitch = _settings.PitchRange.GetRandom(_random);
        source.Volume = _settings.Volume;
        source.Clip = _random.Pick(_settings.Clips);
        source.Group = _settings.AudioMixerGroup;
        source.Placement = placement;
        source.Play();
    }

    public override void Stop()
    {
        foreach (var source in _audioSources) source.Stop();
    }

    public override void Mute() => SetMuted(true);
    public override void UnMute() => SetMuted(false);

    protected override void OnCreated()
    {
        // Its own, so that a new sound, or the player's switch, changes nothing else that is drawn by chance.
        _random = new(World.CosmeticRandom.Range(0, int.MaxValue));
        Object.GetAll(_audioSources);
    }

    private AudioSource? GetFreeSource()
    {
        foreach (var source in _audioSources)
            if (!source.IsPlaying)
                return source;
        if (_settings.BlockDuplicates && _audioSources.Count > 0) return null;
        var added = Object.Add<AudioSource>();
        added.IsMuted = _isMuted;
        _audioSources.Add(added);
        return added;
    }

    private void SetMuted(bool isMuted)
    {
        _isMuted = isMuted;
        foreach (var source in _audioSources) source.IsMuted = isMuted;
    }
}
