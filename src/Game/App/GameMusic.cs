/*
 * Picks theme and volume for lobby, battle and rewards from the settings, read anew at each call,
 * and remembers the last theme in _theme.
 */
namespace Arena.Game.App;

/// <summary>Which theme plays and how loud. A theme that is already playing goes on.</summary>
public sealed class GameMusic(IMusicManager music, IConfigProviderService configs)
{
    private const float LoadingFadeDuration = 0.2f;

    private string? _theme;

    private MainThemesSettings Themes => configs.Get<MainThemesSettings>();

    public void PlayLobby() => Play(Themes.MainTheme, Themes.LobbyVolume, LoadingFadeDuration);

    public void PlayBattle(bool isBoss) => Play(Themes.GetBattleTheme(isBoss), Themes.BattleVolume, Themes.SwitchVolumeDuration);

    public void PlayRewards() => Play(Themes.MainTheme, Themes.LobbyVolume, Themes.SwitchVolumeDuration);

    private void Play(string theme, float volume, float fadeDuration)
    {
        // Lobby and rewards share MainTheme, so going from one to the other only changes the
        // volume and does not restart the music.
        if (theme != _theme) music.Play(theme);
        _theme = theme;
        music.SetVolume(volume, fadeDuration);
    }
}
