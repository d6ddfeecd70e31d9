using Arena.Content.Music;
using Arena.Engine.Audio;
using Arena.Engine.Logging;

namespace Arena.Content.Sounds;

/// <summary>Everything that can be heard. All clips exist at once and are made in the background.</summary>
public sealed class SoundLibrary
{
    private readonly Recordings _recordings = new();
    private readonly Dictionary<string, SoundClip[]> _effects = Catalogue.All.ToDictionary(effect => effect.Key, effect => effect.Clips());

    public SoundLibrary()
    {
        Fanfares = new("fanfares") { Ducks = Music };
        Lobby = new("lobby", LobbySong.Write, _recordings);
        Battle = new("battle", BattleSong.Write, _recordings) { Intensity = 1 };
        Boss = new("boss", BossSong.Write, _recordings) { Intensity = 1 };
    }

    /// <summary>What all songs are played in.</summary>
    public MixerGroup Music { get; } = new("music");

    /// <summary>They have a tempo of their own, so the music steps back.</summary>
    public MixerGroup Fanfares { get; }

    public IEnumerable<string> Keys => _effects.Keys;

    public MusicClip Lobby { get; }
    public MusicClip Battle { get; }
    public MusicClip Boss { get; }
    public IEnumerable<MusicClip> Songs => [Lobby, Battle, Boss];

    /// <summary>Memory taken by all that is made.</summary>
    public long Bytes => _recordings.Bytes + _effects.Values.Sum(clips => clips.Sum(clip => (long)clip.Bytes));

    /// <summary>The variants of an effect.</summary>
    public SoundClip[] this[string key] => _effects.TryGetValue(key, out var clips)
        ? clips
        : throw new KeyNotFoundException($"There is no effect \"{key}\". Add it to {nameof(Catalogue)}.");

    /// <summary>The interface comes first, then the music of the lobby. The task ends when everything is ready.</summary>
    public Task Make(ILogger logger)
    {
        var isInterface = _effects.Keys.ToLookup(key => key.StartsWith("ui."));
        return ClipMaker.Start([.. Clips(isInterface[true]), Lobby, .. Clips(isInterface[false]), Battle, Boss], logger);
    }

    private IEnumerable<SoundClip> Clips(IEnumerable<string> keys) => keys.SelectMany(key => _effects[key]);
}
