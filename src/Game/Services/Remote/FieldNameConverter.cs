using System.Reflection;
using Arena.Game.App;

namespace Arena.Game.Services.Remote;

/// <summary>The remote key of each kind of settings in a holder. Of several members of one type the first gives the key.</summary>
public sealed class FieldNameConverter
{
    public const string PrefixName = "v3_";

    private readonly OrderedDictionary<Type, string> _typeNameLibrary = [];

    public FieldNameConverter(object configsHolder)
    {
        foreach (var member in configsHolder.GetType().GetMembers(BindingFlags.Instance | BindingFlags.Public))
            if (((member as FieldInfo)?.FieldType ?? (member as PropertyInfo)?.PropertyType) is { } type)
                _typeNameLibrary.TryAdd(type, PrefixName + ConfigData.EntryName(member.Name));
    }

    public string Name(Type type) => _typeNameLibrary.GetValueOrDefault(type, "none");

    public Type Type(string nameKey) => _typeNameLibrary.FirstOrDefault(entry => entry.Value == nameKey).Key ?? typeof(object);
}
