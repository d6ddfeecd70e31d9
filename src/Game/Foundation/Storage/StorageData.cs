namespace Arena.Game.Foundation.Storage;

/// <summary>
/// A value that outlives the game. It is read when first needed and written at every change;
/// two objects with one key don't see each other's changes.
/// </summary>
/// <param name="datakey">Name of the stored entry.</param>
/// <param name="defaultValue">Holds while nothing is stored.</param>
/// <param name="autoSave">Without it only <see cref="Save"/> writes.</param>
public abstract class StorageData<T>(string datakey, T defaultValue, bool autoSave)
{
    private readonly List<Func<T>> _getters = [];
    private Action<T>? _setters;
    private Action? _setValueCallbacks;
    private T _value = defaultValue;
    private bool _isRead;

    /// <summary>Everybody is told of an assignment, also of one that changes nothing.</summary>
    public T Value
    {
        get
        {
            Init();
            return _getters.Count > 0 ? _getters[^1]() : _value;
        }
        set
        {
            Init();
            _value = value;
            _setters?.Invoke(value);
            _setValueCallbacks?.Invoke();
            if (autoSave) Save();
        }
    }

    protected string Datakey => datakey;

    public void Save()
    {
        // Or a value that nobody has asked for yet would be overwritten by the default one.
        Init();
        Write(_value);
    }

    /// <summary>The result of the last one replaces the kept value.</summary>
    public void RegisterGetter(Func<T> getter) => _getters.Add(getter);

    public void UnregisterGetter(Func<T> getter) => _getters.Remove(getter);

    /// <summary>All setters, this one among them, are given the present value.</summary>
    public void RegisterSetter(Action<T> setter)
    {
        _setters += setter;
        _setters(Value);
    }

    public void UnregisterSetter(Action<T> setter) => _setters -= setter;

    /// <summary>All callbacks, this one among them, are called at once.</summary>
    public void RegisterSetValueCallback(Action callback)
    {
        _setValueCallbacks += callback;
        _setValueCallbacks();
    }

    public void UnregisterSetValueCallback(Action callback) => _setValueCallbacks -= callback;

    protected abstract T Read(T fallback);

    protected abstract void Write(T value);

    private void Init()
    {
        if (_isRead) return;
        _value = Read(_value);
        _isRead = true;
    }
}
