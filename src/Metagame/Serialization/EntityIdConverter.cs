using Newtonsoft.Json;

namespace Arena.Common.Metagame.Serialization;

/// <summary>An id is its bare text.</summary>
public class EntityIdConverter<TId>(Func<string?, TId> create) : JsonConverter<TId> where TId : EntityId<TId>
{
    public override void WriteJson(JsonWriter writer, TId? value, JsonSerializer serializer) =>
        writer.WriteValue((string?)value);

    public override TId ReadJson(
        JsonReader reader, Type objectType, TId? existingValue, bool hasExistingValue, JsonSerializer serializer) =>
        reader.TokenType is JsonToken.String or JsonToken.Null
            ? create((string?)reader.Value)
            : throw new JsonSerializationException($"{typeof(TId).Name} must be a text, not {reader.TokenType}");
}

/// <summary>Not among the default converters: no saved or configured member is a product id.</summary>
public sealed class InAppProductIdConverter() : EntityIdConverter<InAppProductId>(text => new(text));
