namespace Arena.Game.Foundation.Sounds;

/// <summary>Plays the sound of one key.</summary>
public interface ISoundController
{
    string SoundKey { get; }

    void InitializeSettings(SoundSettings settings);
    void Play();
    void Stop();
    void Mute();
    void UnMute();

    /// <summary>Places the next play, and takes along what is still playing.</summary>
    void SetPosition(Vector3 position);
}

public abstract class AbstractSoundController : Component, ISoundController
{
    public abstract string SoundKey { get; }

    public abstract void InitializeSettings(SoundSettings settings);
    public abstract void Play();
    public abstract void Stop();
    public abstract void Mute();
    public abstract void UnMute();

    public virtual void SetPosition(Vector3 position) => Transform.Position = position;
}
