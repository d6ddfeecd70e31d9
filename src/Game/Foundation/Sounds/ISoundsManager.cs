namespace Arena.Game.Foundation.Sounds;

/// <summary>Plays short sounds by key. A key that nobody knows is silent.</summary>
public interface ISoundsManager : IAudioManager
{
    void Play(string key);
    void Play(string key, Vector3 position);
    void StopAll();
}

public interface IAudioManager
{
    /// <summary>The player's own switch. It is kept between runs.</summary>
    bool Enabled { get; set; }

    /// <summary>Plays on silently and leaves the switch alone.</summary>
    void Mute();

    void UnMute();
}
