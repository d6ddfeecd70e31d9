namespace Arena.Game.Foundation.Sounds;

public interface IMusicManager
{
    /// <summary>From the beginning. An unknown theme leaves the music as it is.</summary>
    void Play(string theme);

    void Stop();

    /// <summary>In real time, so that a pause does not stop the fading.</summary>
    void SetVolume(float targetVolume, float switchDuration);
}

/// <summary>The music of lobby and battle: one theme at two volumes.</summary>
public sealed class MainThemesSettings
{
    public string MainTheme { get; set; } = "";
    public float SwitchVolumeDuration { get; set; } = 1;
    public float LobbyVolume { get; set; } = 0.5f;
    public float BattleVolume { get; set; } = 0.8f;
}
