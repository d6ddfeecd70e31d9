/*
 * Turns the public fields of an object into JSON and back by reflection. ParseData sends a text
 * through the Node setter and GetSettings writes out what the Node getter gives; a subclass
 * decides what Node covers. The static methods do the walk over the fields and look up each
 * field's exact type in two tables, one for each direction.
 */
using System.Reflection;
using Newtonsoft.Json.Linq;

namespace Arena.Game.Services.Remote;

/// <summary>
/// The JSON form of settings: one member for each public field of a known type, named like the field but starting in lower case.
/// A member that is missing empties its field.
/// </summary>
public abstract class AbstractCloudSettings : ICloudSettings
{
    /// <summary>
    /// Has to hold the same types as the table below. A field of another type is passed over both
    /// in reading and in writing, without a warning.
    /// </summary>
    private static readonly Dictionary<Type, Func<JToken?, object>> Converter = new()
    {
        [typeof(float)] = node => JsonNodeUtility.ToFloat(node),
        [typeof(int)] = node => JsonNodeUtility.ToInt(node),
        [typeof(string)] = JsonNodeUtility.ToText,
        [typeof(bool)] = node => JsonNodeUtility.ToBool(node),
        [typeof(Vector2)] = node => JsonNodeUtility.ToVector2(node),
        [typeof(Vector3)] = node => JsonNodeUtility.ToVector3(node),
        [typeof(List<int>)] = JsonNodeUtility.ToList,
    };

    /// <summary>
    /// Null has no form of its own: a null text is written as an empty one and a null list as an
    /// empty array, and they come back that way.
    /// </summary>
    private static readonly Dictionary<Type, Func<object?, JToken>> Compresser = new()
    {
        [typeof(float)] = value => JsonNodeUtility.ToJson((float)value!),
        [typeof(int)] = value => JsonNodeUtility.ToJson((int)value!),
        [typeof(string)] = value => (string?)value ?? "",
        [typeof(bool)] = value => (bool)value!,
        [typeof(Vector2)] = value => JsonNodeUtility.ToJson((Vector2)value!),
        [typeof(Vector3)] = value => JsonNodeUtility.ToJson((Vector3)value!),
        [typeof(List<int>)] = value => JsonNodeUtility.ToJson((List<int>?)value ?? []),
    };

    public abstract JToken Node { get; set; }

    public virtual void ParseData(string data, ILogger logger)
    {
        try
        {
            // The text is parsed before the setter runs, so one that is not JSON leaves the fields
            // as they were.
            Node = JsonNodeUtility.Parse(data);
        }
        catch (Exception error)
        {
            logger.Warning($"Error while parse remote data in {GetType().FullName} {error.Message}");
        }
    }

    public virtual string GetSettings(ILogger logger) => JsonNodeUtility.ToCompactText(Node);

    public static JObject GetSettingsNode(object settings)
    {
        var node = new JObject();
        foreach (var field in GetFields(settings))
            if (Compresser.TryGetValue(field.FieldType, out var compress))
                node[JsonNodeUtility.NameOf(field)] = compress(field.GetValue(settings));
        return node;
    }

    public static void SetSettingsNode(object settings, JToken node)
    {
        foreach (var field in GetFields(settings)) LoadDataToField(settings, node, field);
    }

    /// <summary>
    /// Constants are left out because reflection can't set them.
    /// </summary>
    private static IEnumerable<FieldInfo> GetFields(object settings) => settings.GetType().GetFields().Where(field => !field.IsLiteral);

    private static void LoadDataToField(object settings, JToken node, FieldInfo field)
    {
        // A missing member arrives here as null, which the converters turn into the empty value.
        // So a float field that starts at 3 becomes 0 when its member is absent.
        if (Converter.TryGetValue(field.FieldType, out var convert)) field.SetValue(settings, convert(node[JsonNodeUtility.NameOf(field)]));
    }
}
