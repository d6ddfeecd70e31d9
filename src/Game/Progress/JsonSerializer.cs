/*
 * Writes and reads JSON with one Newtonsoft serializer that is made from the given settings. An
 * exception in either direction is logged and rethrown as a SerializationException with the cause
 * inside. GameStateStorage and GameOpener catch exactly that type to recognize an unreadable save,
 * so changing it would break the way to a new game.
 */
using System.Globalization;
using System.Runtime.Serialization;
using Arena.Common.Metagame.Serialization;
using Newtonsoft.Json;

namespace Arena.Game.Progress;

/// <summary>Failures are logged with no more than the first letters of the data: it holds everything about a player.</summary>
public sealed class JsonSerializer(DefaultSerializerSettings settings, ILogger logger) : IDataSerializer
{
    private const int LettersToLog = 12;

    /// <summary>
    /// The namespace is spelled out because this class bears the same name as the library's.
    /// </summary>
    private readonly Newtonsoft.Json.JsonSerializer _serializer = Newtonsoft.Json.JsonSerializer.Create(settings);

    public string Serialize(object obj)
    {
        try
        {
            using var writer = new StringWriter(CultureInfo.InvariantCulture);
            _serializer.Serialize(writer, obj);
            return writer.ToString();
        }
        catch (Exception error)
        {
            throw Failure("serializing object", "Object", obj.GetType(), obj.ToString() ?? "", error);
        }
    }

    public object Deserialize(string serializedData, Type type)
    {
        try
        {
            using var reader = new JsonTextReader(new StringReader(serializedData));
            // An empty text or the JSON word null gives no object. Throwing inside the try sends
            // that case down the same path as malformed JSON.
            return _serializer.Deserialize(reader, type) ?? throw new JsonSerializationException("There is nothing in it");
        }
        catch (Exception error)
        {
            throw Failure("deserializing data", "Data", type, serializedData, error);
        }
    }

    private SerializationException Failure(string task, string label, Type type, string data, Exception error)
    {
        var message = $"An error has occurred while {task}. Error message: {error.Message}, Type: {type}, {label}: {Shorten(data)}";
        logger.Error(message);
        return new(message, error);
    }

    /// <summary>
    /// A text of 12 characters is kept whole; one of 13 becomes its first 12, an ellipsis and "(13
    /// characters)".
    /// </summary>
    private static string Shorten(string data) =>
        data.Length <= LettersToLog ? data : $"{data.AsSpan(0, LettersToLog)}… ({data.Length} characters)";
}
