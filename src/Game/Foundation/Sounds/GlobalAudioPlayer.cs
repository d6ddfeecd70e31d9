namespace Arena.Game.Foundation.Sounds;

/// <summary>Plays sounds as they are authored: by key, often none.</summary>
public static class GlobalAudioPlayer
{
    public static void PlaySFX(this ISoundsManager sounds, SoundKey sound)
    {
        if (!sound.IsEmpty) sounds.Play(sound.Key!);
    }

    public static void PlaySFXAtPosition(this ISoundsManager sounds, SoundKey sound, Vector3 position)
    {
        if (!sound.IsEmpty) sounds.Play(sound.Key!, position);
    }
}
