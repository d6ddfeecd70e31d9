namespace Arena.Engine.Audio;

/// <summary>Sounds that are turned up and down together.</summary>
public sealed class MixerGroup(string name, MixerGroup? parent = null)
{
    public string Name => name;
    public float Volume { get; set; } = 1;

    /// <summary>Gives way while a sound of this group is playing.</summary>
    public MixerGroup? Ducks { get; init; }

    internal float Gain => Volume * (parent?.Gain ?? 1);
    internal bool IsDucked { get; set; }

    public override string ToString() => Name;
}
