using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Arena.Common.Metagame.Serialization;

/// <summary>
/// Writes the short names of contents, resources and prices, and reads no others: a saved or downloaded text
/// must never choose which type gets loaded.
/// </summary>
public sealed class TypeNameSerializationBinder : ISerializationBinder
{
    private static readonly string[] KnownNames =
    [
        nameof(ResourceContent), nameof(SkillContent), nameof(CharacterContent),
        nameof(TemporaryCharacterContent), nameof(TemporarySkillContent), nameof(NoAdsContent),
        nameof(Cash), nameof(HeroToken), nameof(AdToken),
        nameof(ChestSet), nameof(CharacterParts), nameof(CharacterShards),
        nameof(ResourcePrice), nameof(InAppPurchasePrice),
    ];

    private readonly Dictionary<string, Type> _types;

    /// <param name="typeFormat">Turns a short name into the full one.</param>
    public TypeNameSerializationBinder(string typeFormat)
    {
        if (string.IsNullOrEmpty(typeFormat)) throw new ArgumentNullException(nameof(typeFormat));
        _types = KnownNames.ToDictionary(
            name => name,
            name => Type.GetType(string.Format(typeFormat, name), throwOnError: true)!);
    }

    public void BindToName(Type serializedType, out string? assemblyName, out string? typeName)
    {
        assemblyName = null;
        typeName = serializedType.Name;
        if (!_types.ContainsKey(typeName))
            throw new JsonSerializationException($"{typeName} could not be read back: add it to the known type names");
    }

    public Type BindToType(string? assemblyName, string typeName) =>
        _types.TryGetValue(typeName, out var type)
            ? type
            : throw new JsonSerializationException($"Unknown type name: {typeName}");
}
