/*
 * Stores preset keys as a JSON array under one preference entry. Each change reads the whole list
 * and writes it back, so there is no state in memory to keep in step.
 */
using Arena.Game.Foundation.Storage;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Arena.Game.Levels.Research;

/// <summary>A list of preset keys in the preferences. A damaged one is replaced by an empty one.</summary>
internal sealed class StoredUnitKeys(IEncryptedPreferences preferences, string key, ILogger logger)
{
    public List<string> Read()
    {
        var text = preferences.GetText(key);
        if (text.Length == 0) return [];
        try
        {
            // Valid JSON that isn't an array, such as an object, falls through to the warning just
            // like broken text.
            if (JToken.Parse(text) is JArray list) return [.. list.Select(item => item.ToString())];
        }
        catch (JsonException)
        {
            // Reported below.
        }

        logger.Warning($"The stored list '{key}' can't be read. It counts as empty.");
        // Writes an empty array over the damaged text, so the next read succeeds without a
        // warning.
        Clear();
        return [];
    }

    public bool Has(UnitPreset unit) => Read().Contains(unit.SecretUniqueKey);

    /// <summary>
    /// Doesn't look for duplicates; callers that want a kind only once ask Has first.
    /// </summary>
    public void Add(UnitPreset unit) => Write([.. Read(), unit.SecretUniqueKey]);

    public void Remove(UnitPreset unit)
    {
        var keys = Read();
        if (keys.Remove(unit.SecretUniqueKey)) Write(keys);
    }

    public void Clear() => Write([]);

    private void Write(List<string> keys) => preferences.SetText(key, new JArray(keys).ToString(Formatting.None));
}
