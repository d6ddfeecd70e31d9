namespace Arena.Game.Foundation.Sounds;

/// <summary>Names a sound of the sounds database. An empty one is silent.</summary>
public readonly record struct SoundKey(string? Key)
{
    public static implicit operator SoundKey(string? key) => new(key);

    public bool IsEmpty => string.IsNullOrEmpty(Key);
}
