namespace Arena.Engine.Storage;

/// <summary>Forgets everything at the end: for tests and simulations.</summary>
public class MemoryStore : IPreferenceStore
{
    private readonly Dictionary<string, StoredValue> _values = [];

    public bool Has(string key) => _values.ContainsKey(key);

    public int GetInt(string key, int fallback = 0) => _values.TryGetValue(key, out var value) && value.Text is null ? value.Number : fallback;

    public string GetText(string key, string fallback = "") => _values.TryGetValue(key, out var value) ? value.Text ?? fallback : fallback;

    public void SetInt(string key, int value) => Set(key, new(value, null));

    public void SetText(string key, string value) => Set(key, new(0, value));

    public void Delete(string key)
    {
        if (Change(key, null)) Changed();
    }

    public void DeleteAll()
    {
        lock (_values) _values.Clear();
        Changed();
    }

    protected KeyValuePair<string, StoredValue>[] Snapshot()
    {
        lock (_values) return [.. _values];
    }

    protected void Fill(IEnumerable<KeyValuePair<string, StoredValue>> values)
    {
        foreach (var (key, value) in values) _values[key] = value;
    }

    protected virtual void Changed()
    {
    }

    private void Set(string key, StoredValue value)
    {
        ArgumentException.ThrowIfNullOrEmpty(key);
        if (Change(key, value)) Changed();
    }

    private bool Change(string key, StoredValue? value)
    {
        lock (_values)
        {
            if (value is null) return _values.Remove(key);
            if (_values.TryGetValue(key, out var known) && known == value) return false;
            _values[key] = value.Value;
            return true;
        }
    }
}

/// <summary>A number, or a text when there is one.</summary>
public readonly record struct StoredValue(int Number, string? Text);
