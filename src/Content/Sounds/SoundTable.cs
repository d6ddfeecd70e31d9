using Arena.Engine.Audio;
using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Sounds;

/// <summary>The sound library as the game asks for it: every effect by its own name, and what the code names in its own way.</summary>
public static class SoundTable
{
    /// <summary>The ears are on the camera, and the hero stands so far before it: what happens to him is as loud as it was made.</summary>
    private const float FullVolumeDistance = 6;

    private const float HearingDistance = 45;

    private const float PitchVariation = 0.08f;

    /// <summary>A bar and a horn sound with them, in the music's key.</summary>
    private static readonly string[] TunedBlows = [Sfx.HitCritical, Sfx.PartyPop];

    public static SoundsDatabase Create(SoundLibrary library) => new()
    {
        Sounds =
        [
            .. library.Keys.Select(key => Sound(key, key, library)),
            Sound("playerDeath", Sfx.HeroDefeat, library),
        ],
    };

    public static MainThemesSettings Themes() => new()
    {
        MainTheme = "lobby",
        BattleTheme = "battle",
        BossTheme = "boss",
        LobbyVolume = 0.8f,
        BattleVolume = 0.8f,
        SwitchVolumeDuration = 1,
    };

    /// <summary>Two sources, so that a second theme could play along.</summary>
    public static Template Music(SoundLibrary library) => new("music", music =>
    {
        music.Add(new AudioSource { Group = library.Music });
        music.Add(new AudioSource { Group = library.Music });
        music.Add(new MusicManager { MusicItems = [.. library.Songs.Select(song => new MusicItem(song.Name, song))] });
    });

    public static Template Sounds() => new("sounds", sounds => sounds.Add<SoundsManager>());

    private static SoundSettings Sound(string key, string name, SoundLibrary library)
    {
        var clips = library[name];
        var isTuned = Sfx.IsSignal(name) || clips[0].IsLoop || TunedBlows.Contains(name);
        return new()
        {
            Key = key,
            Clips = clips,
            BlockDuplicates = clips[0].IsLoop,
            PitchRange = isTuned ? Vector2.One : new(1 - PitchVariation, 1 + PitchVariation),
            AudioMixerGroup = Fanfares.Keys.Contains(name) ? library.Fanfares : null,
            Is3D = !Sfx.IsSignal(name),
            MinDistance = FullVolumeDistance,
            MaxDistance = HearingDistance,
            Spread = 60,
        };
    }
}
