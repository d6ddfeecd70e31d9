namespace Arena.Engine.Audio;

/// <summary>Sounds that are turned up and down together.</summary>
public sealed class MixerGroup(string name, MixerGroup? parent = null)
{
    public string Name => name;
    public float Volume { get; set; } = 1;

    internal float Gain => Volume * (parent?.Gain ?? 1);

    public override string ToString() => Name;
}
