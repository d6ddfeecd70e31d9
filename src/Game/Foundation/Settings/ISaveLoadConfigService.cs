namespace Arena.Game.Foundation.Settings;

/// <summary>The settings that are registered, in the order in which content lists them.</summary>
public interface ISaveLoadConfigService
{
    IReadOnlyList<ConfigEntry> Configs { get; }
    T? Load<T>() where T : class;
    T? Load<T>(string name) where T : class;

    /// <summary>Replaces the entry of the same type and name, or adds one.</summary>
    void Save<T>(T config, string name) where T : class;
}

public readonly record struct ConfigEntry(string Name, object? Config);
