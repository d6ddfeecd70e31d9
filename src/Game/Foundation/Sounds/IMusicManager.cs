namespace Arena.Game.Foundation.Sounds;

public interface IMusicManager : IAudioManager
{
    /// <summary>From the beginning. An unknown theme leaves the music as it is.</summary>
    void Play(string theme);

    void Stop();

    /// <summary>In real time, so that a pause does not stop the fading.</summary>
    void SetVolume(float targetVolume, float switchDuration);
}
