using System.Security.Cryptography;
using System.Text.Json;

namespace Arena.Engine.Storage;

/// <summary>A JSON object of texts and whole numbers. Its first entry is a checksum over all others.</summary>
internal static class PreferenceFormat
{
    // No preference can have this key.
    private const string ChecksumKey = "";

    /// <param name="values">In the ordinal order of their keys.</param>
    public static byte[] Write(IEnumerable<KeyValuePair<string, StoredValue>> values) =>
        ToJson(values.Prepend(new(ChecksumKey, ChecksumOf(values))));

    /// <summary>Returns null for a damaged file. Files of earlier versions have no checksum and are taken as they are.</summary>
    public static SortedDictionary<string, StoredValue>? Read(byte[] file, out bool hasChecksum)
    {
        hasChecksum = false;
        var values = new SortedDictionary<string, StoredValue>(StringComparer.Ordinal);
        try
        {
            using var document = JsonDocument.Parse(file);
            foreach (var entry in document.RootElement.EnumerateObject()) values.Add(entry.Name, ValueOf(entry.Value));
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or FormatException or ArgumentException)
        {
            return null;
        }

        hasChecksum = values.Remove(ChecksumKey, out var checksum);
        return !hasChecksum || checksum == ChecksumOf(values) ? values : null;
    }

    private static StoredValue ValueOf(JsonElement value) =>
        value.ValueKind == JsonValueKind.String ? new(0, value.GetString()) : new(value.GetInt32(), null);

    private static StoredValue ChecksumOf(IEnumerable<KeyValuePair<string, StoredValue>> values) =>
        new(0, "sha256:" + Convert.ToHexStringLower(SHA256.HashData(ToJson(values))));

    private static byte[] ToJson(IEnumerable<KeyValuePair<string, StoredValue>> values)
    {
        using var bytes = new MemoryStream();
        using (var json = new Utf8JsonWriter(bytes, new() { Indented = true, NewLine = "\n" }))
        {
            json.WriteStartObject();
            foreach (var (key, value) in values)
            {
                if (value.Text is null) json.WriteNumber(key, value.Number);
                else json.WriteString(key, value.Text);
            }

            json.WriteEndObject();
        }

        return bytes.ToArray();
    }
}
