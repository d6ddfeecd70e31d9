using Arena.Engine.Audio;
using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Sounds;

/// <summary>The sound library as the game asks for it: every effect by its own name, and what the code names in its own way.</summary>
public static class SoundTable
{
    /// <summary>The ears are on the camera, and the hero stands so far before it: what happens to him is as loud as it was made.</summary>
    private const float FullVolumeDistance = 6;

    private const float HearingDistance = 45;

    /// <summary>Heard the same wherever the camera is.</summary>
    private static readonly string[] Everywhere = ["ui.", "hero.", "level.", "power."];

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
        BattleVolume = 1,
        SwitchVolumeDuration = 1,
    };

    /// <summary>Two sources, so that a second theme could play along.</summary>
    public static Template Music(SoundLibrary library) => new("music", music =>
    {
        music.Add<AudioSource>();
        music.Add<AudioSource>();
        music.Add(new MusicManager { MusicItems = [.. library.Songs.Select(song => new MusicItem(song.Name, song))] });
    });

    public static Template Sounds() => new("sounds", sounds => sounds.Add<SoundsManager>());

    private static SoundSettings Sound(string key, string name, SoundLibrary library)
    {
        var clips = library[name];
        var isTuned = name.StartsWith("ui.") || clips[0].IsLoop;
        return new()
        {
            Key = key,
            Clips = clips,
            BlockDuplicates = clips[0].IsLoop,
            PitchRange = isTuned ? Vector2.One : new(0.95f, 1.05f),
            Is3D = !Everywhere.Any(name.StartsWith),
            MinDistance = FullVolumeDistance,
            MaxDistance = HearingDistance,
            Spread = 60,
        };
    }
}
