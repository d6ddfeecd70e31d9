/*
 * Builds one controller for each key of the sounds database and keeps it under that key, so that
 * playing a sound is a lookup. Construct has to run before OnCreated, which uses the services it
 * sets to fill the dictionary and apply the player's switch. The switch works in two ways: Play
 * finds no sound while it is off, and the controllers already built are muted.
 */
using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Foundation.Sounds;

/// <summary>Outlives every scene.</summary>
public sealed class SoundsManager : Component, ISoundsManager
{
    private const string SoundsKey = "Sounds";

    private readonly Dictionary<string, ISoundController> _sounds = [];
    private IConfigProviderService _configProviderService = null!;
    private IGameFeaturesConfiguration _gameFeaturesConfiguration = null!;
    private IPreferenceStore _preferences = null!;

    /// <summary>Built once for each sound. It may bring audio sources of its own.</summary>
    public Template ControllerTemplate { get; set; } = new("sound", sound => sound.Add<SoundController>());

    /// <summary>The player's switch. The game may have no sounds at all, whatever it says.</summary>
    public bool Enabled
    {
        // A switch that was never stored counts as on, because GetSwitch falls back to true.
        get => _preferences.GetSwitch(SoundsKey) && _gameFeaturesConfiguration.IsSoundsEnabled;
        set
        {
            _preferences.SetSwitch(SoundsKey, value);
            // The getter only holds back new plays; sounds already running are reached through
            // this.
            ApplySwitch();
        }
    }

    public void Construct(
        IConfigProviderService configProviderService, IGameFeaturesConfiguration gameFeaturesConfiguration, IPreferenceStore preferences)
    {
        _configProviderService = configProviderService;
        _gameFeaturesConfiguration = gameFeaturesConfiguration;
        _preferences = preferences;
    }

    public void Play(string key) => GetSound(key)?.Play();

    public void Play(string key, Vector3 position)
    {
        // An unknown key ends here, as does disabled sound.
        if (GetSound(key) is not { } sound) return;
        sound.SetPosition(position);
        sound.Play();
    }

    public void StopAll()
    {
        foreach (var sound in _sounds.Values) sound.Stop();
    }

    public void Mute()
    {
        foreach (var sound in _sounds.Values) sound.Mute();
    }

    public void UnMute()
    {
        foreach (var sound in _sounds.Values) sound.UnMute();
    }

    protected override void OnCreated()
    {
        Object.SurvivesSceneChange = true;
        foreach (var settings in _configProviderService.Get<SoundsDatabase>().Sounds) AddSound(settings);
        // Has to follow the loop, since it reaches only controllers already in the dictionary.
        ApplySwitch();
    }

    private void AddSound(SoundSettings settings)
    {
        // Checked before building, because Add would throw on a second entry with the same key.
        if (_sounds.ContainsKey(settings.Key)) return;
        var sound = ControllerTemplate.Build(World, Object).Require<AbstractSoundController>();
        sound.Object.Name = settings.Key;
        sound.InitializeSettings(settings);
        sound.Object.SetActive(true);
        _sounds.Add(settings.Key, sound);
    }

    private ISoundController? GetSound(string key) => Enabled ? _sounds.GetValueOrDefault(key) : null;

    private void ApplySwitch()
    {
        // Looks at the player's switch alone; the game's configuration is checked in Enabled.
        if (_preferences.GetSwitch(SoundsKey)) UnMute();
        else Mute();
    }
}
