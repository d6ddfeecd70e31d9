using Arena.Common.Metagame.Serialization;
using Newtonsoft.Json;

namespace Arena.Common.Metagame.Tests.Serialization;

internal static class Json
{
    private static readonly DefaultSerializerSettings Settings = new();

    public static string Write(object value) => JsonConvert.SerializeObject(value, Settings);
    public static T Read<T>(string text) => JsonConvert.DeserializeObject<T>(text, Settings)!;
}
