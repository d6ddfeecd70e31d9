namespace Arena.Game.Foundation.Settings;

public sealed class SaveLoadConfigService(IEnumerable<ConfigEntry> configs) : ISaveLoadConfigService
{
    private readonly List<ConfigEntry> _configs = [.. configs];

    // Settings are asked for at every hit.
    private readonly Dictionary<Type, object?> _firstOfType = [];

    public IReadOnlyList<ConfigEntry> Configs => _configs;

    public T? Load<T>() where T : class
    {
        if (!_firstOfType.TryGetValue(typeof(T), out var config))
            _firstOfType[typeof(T)] = config = _configs.Find(entry => entry.Config?.GetType() == typeof(T)).Config;
        return (T?)config;
    }

    public T? Load<T>(string name) where T : class => (T?)_configs.Find(entry => IsNamed<T>(entry, name)).Config;

    public void Save<T>(T config, string name) where T : class
    {
        var index = _configs.FindIndex(entry => IsNamed<T>(entry, name));
        if (index >= 0) _configs.RemoveAt(index);
        _configs.Add(new(name, config));
        _firstOfType.Clear();
    }

    private static bool IsNamed<T>(ConfigEntry entry, string name) => entry.Config?.GetType() == typeof(T) && entry.Name == name;
}
