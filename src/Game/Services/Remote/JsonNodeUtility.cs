using System.Globalization;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Arena.Game.Services.Remote;

/// <summary>A node that is missing or of another kind reads as the empty value, but a non-array in place of an array throws.</summary>
public static class JsonNodeUtility
{
    /// <summary>Texts that look like dates stay texts. Throws when anything follows the value.</summary>
    public static JToken Parse(string json)
    {
        using var reader = new JsonTextReader(new StringReader(json)) { DateParseHandling = DateParseHandling.None };
        var node = JToken.ReadFrom(reader);
        reader.Read();
        return node;
    }

    public static string ToCompactText(JToken node) => node.ToString(Formatting.None);

    public static string NameOf(MemberInfo member) => char.ToLowerInvariant(member.Name[0]) + member.Name[1..];

    public static JToken ToJson(float value) => (double)value;
    public static JToken ToJson(int value) => value;
    public static JToken ToJson(Enum value) => Convert.ToInt32(value);
    public static JToken ToJson(Vector2 value) => new JArray(ToJson(value.X), ToJson(value.Y));
    public static JToken ToJson(Vector3 value) => new JArray(ToJson(value.X), ToJson(value.Y), ToJson(value.Z));
    public static JToken ToJson(IEnumerable<int> values) => new JArray(values);

    public static string ToText(JToken? node) => node is JValue value ? value.ToString(CultureInfo.InvariantCulture) : "";
    public static float ToFloat(JToken? node) => (float)ToNumber(node);
    public static float ToFloat(JToken node, string name) => ToFloat(node[name]);
    public static int ToInt(JToken? node) => (int)ToNumber(node);
    public static int ToInt(JToken node, string name) => ToInt(node[name]);
    public static T ToEnum<T>(JToken node, string name) where T : Enum => (T)Enum.ToObject(typeof(T), ToInt(node, name));

    /// <summary>Every text but "false" and the empty one is true, so the number 0 is true as well.</summary>
    public static bool ToBool(JToken? node) => bool.TryParse(ToText(node), out var value) ? value : ToText(node).Length > 0;

    public static Vector2 ToVector2(JToken? array) => new(FloatAt(array, 0), FloatAt(array, 1));
    public static Vector3 ToVector3(JToken? array) => new(FloatAt(array, 0), FloatAt(array, 1), FloatAt(array, 2));
    public static List<int> ToList(JToken? array) => [.. ToArray(array).Select(element => ToInt(element))];
    public static List<JObject> ToObjectList(JToken? array) => [.. ToArray(array).Cast<JObject>()];

    private static JArray ToArray(JToken? node) => (JArray?)node ?? [];

    private static float FloatAt(JToken? array, int index) => ToFloat(ToArray(array).ElementAtOrDefault(index));

    private static double ToNumber(JToken? node) =>
        double.TryParse(ToText(node), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
