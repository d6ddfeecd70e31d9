/*
 * Holds preferences in an immutable table sorted by ordinal key, the order PreferenceFormat needs
 * for its checksum. Setters and deletions pass a new table to Replace, which stores it and calls
 * Changed, where FileStore schedules its write. Fill skips that path, so loading is not reported
 * as a change.
 */
using System.Collections.Immutable;

namespace Arena.Engine.Storage;

/// <summary>Forgets everything at the end: for tests and simulations.</summary>
public class MemoryStore : IPreferenceStore
{
    private bool _isErased;

    public virtual bool IsFailing => false;

    public bool Has(string key) => Values.ContainsKey(key);

    /// <summary>
    /// A key that holds a text gives the fallback, even if the text is "5".
    /// </summary>
    public int GetInt(string key, int fallback = 0) =>
        Values.TryGetValue(key, out var value) && value.Text is null ? value.Number : fallback;

    public string GetText(string key, string fallback = "") => Values.TryGetValue(key, out var value) ? value.Text ?? fallback : fallback;

    public void SetInt(string key, int value) => Set(key, new(value, null));

    /// <summary>
    /// Null becomes an empty text, because a null Text marks a number.
    /// </summary>
    public void SetText(string key, string value) => Set(key, new(0, value ?? ""));

    public void Delete(string key) => Replace(Values.Remove(key));

    public void DeleteAll() => Replace(Values.Clear());

    public void Erase()
    {
        // Must come before the flag, which makes Replace ignore this deletion too.
        DeleteAll();
        _isErased = true;
    }

    /// <summary>Each change makes a new table, so another thread can read this one without a lock.</summary>
    protected ImmutableSortedDictionary<string, StoredValue> Values { get; private set; } =
        ImmutableSortedDictionary.Create<string, StoredValue>(StringComparer.Ordinal);

    protected void Fill(IEnumerable<KeyValuePair<string, StoredValue>> values) => Values = Values.SetItems(values);

    protected virtual void Changed()
    {
    }

    private void Set(string key, StoredValue value)
    {
        ArgumentException.ThrowIfNullOrEmpty(key);
        Replace(Values.SetItem(key, value));
    }

    private void Replace(ImmutableSortedDictionary<string, StoredValue> values)
    {
        // Compares references: setting an equal value or removing an absent key returns the same
        // table, so Changed isn't called.
        if (values == Values || _isErased) return;
        Values = values;
        Changed();
    }
}

/// <summary>A number, or a text when there is one.</summary>
public readonly record struct StoredValue(int Number, string? Text);
