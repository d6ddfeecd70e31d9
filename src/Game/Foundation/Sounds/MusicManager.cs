using Arena.Engine.Audio;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Foundation.Sounds;

public sealed record MusicItem(string Name, AudioClip? Clip);

/// <summary>
/// Plays the game's themes through the audio sources of its object. Outlives every scene; switched off, it plays on silently.
/// </summary>
public sealed class MusicManager : Component, IMusicManager
{
    private const string MusicKey = "Music";

    private readonly List<AudioSource> _sources = [];
    private CoroutineContainer _setVolumeRoutine = null!;
    private IPreferenceStore _preferences = null!;
    private AudioSource? _currentSource;

    public IReadOnlyList<MusicItem> MusicItems { get; set; } = [];

    public bool Enabled
    {
        get => _preferences.GetSwitch(MusicKey);
        set
        {
            _preferences.SetSwitch(MusicKey, value);
            IsEnabled = true;
            ApplySwitch();
        }
    }

    private AudioSource CurrentSource => _currentSource ??= _sources.Find(source => !source.IsPlaying) ?? _sources[0];

    public void Construct(IPreferenceStore preferences) => _preferences = preferences;

    public void Play(string theme)
    {
        var item = MusicItems.FirstOrDefault(item => item.Name.Equals(theme, StringComparison.OrdinalIgnoreCase));
        if (item?.Clip is null) return;
        CurrentSource.Clip = item.Clip;
        CurrentSource.Play();
    }

    public void Stop()
    {
        foreach (var source in _sources) source.Stop();
    }

    public void SetVolume(float targetVolume, float switchDuration)
    {
        var source = CurrentSource;
        var from = source.Volume;
        _setVolumeRoutine.Start(World.StartLerp(
            switchDuration, share => source.Volume = from + (targetVolume - from) * share, useRealtime: true));
    }

    public void Mute() => SetMuted(true);
    public void UnMute() => SetMuted(false);

    protected override void OnCreated()
    {
        Object.SurvivesSceneChange = true;
        Object.GetAll(_sources, includeInactive: true);
        _setVolumeRoutine = new(World);
    }

    protected override void OnEnabled() => ApplySwitch();

    protected override void OnDisabled() => Mute();

    private void ApplySwitch() => SetMuted(!Enabled);

    private void SetMuted(bool isMuted)
    {
        foreach (var source in _sources) source.IsMuted = isMuted;
    }
}
