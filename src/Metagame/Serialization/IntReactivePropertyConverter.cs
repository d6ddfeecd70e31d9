/*
 * Stores a reactive number as the bare number it holds and wraps it again on reading.
 */
using Arena.Engine.Reactive;
using Newtonsoft.Json;

namespace Arena.Common.Metagame.Serialization;

public sealed class IntReactivePropertyConverter : JsonConverter<ReactiveProperty<int>>
{
    public override void WriteJson(JsonWriter writer, ReactiveProperty<int>? value, JsonSerializer serializer) =>
        writer.WriteValue(value?.Value);

    /// <summary>
    /// Json.NET hands over whole numbers as long, hence the cast; a null, text or fraction fails
    /// the pattern and throws.
    /// </summary>
    public override ReactiveProperty<int> ReadJson(
        JsonReader reader,
        Type objectType,
        ReactiveProperty<int>? existingValue,
        bool hasExistingValue,
        JsonSerializer serializer) =>
        reader.Value is long value
            ? new(unchecked((int)value))
            : throw new JsonSerializationException($"A whole number is expected, not {reader.TokenType}");
}
