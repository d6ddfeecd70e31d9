using Arena.Game.App;

namespace Arena.Game.Services.Remote;

/// <summary>The remote key of each kind of settings. Of several entries of one type the first gives the key.</summary>
public sealed class FieldNameConverter
{
    public const string PrefixName = "v3_";

    private readonly OrderedDictionary<Type, string> _typeNameLibrary = [];

    public FieldNameConverter(ConfigData configsHolder)
    {
        foreach (var (name, config) in configsHolder.Entries)
            if (config is not null)
                _typeNameLibrary.TryAdd(config.GetType(), PrefixName + name);
    }

    public string Name(Type type) => _typeNameLibrary.GetValueOrDefault(type, "none");

    public Type Type(string nameKey) => _typeNameLibrary.FirstOrDefault(entry => entry.Value == nameKey).Key ?? typeof(object);
}
