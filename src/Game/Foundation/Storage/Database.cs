namespace Arena.Game.Foundation.Storage;

/// <summary>A list of objects of which one is selected. The selection is stored by the object's key.</summary>
public abstract class Database<T> : AuthoredAsset where T : DBObject
{
    private event Action? ObjectSet;

    public List<T> ObjectsList { get; set; } = [];

    /// <summary>The preference key of the selection.</summary>
    protected abstract string CurrentObjectTag { get; }

    /// <summary>The first object if none is selected, or if the selected one is no longer listed.</summary>
    public T CurrentObject(IEncryptedPreferences preferences)
    {
        var key = CurrentObjectKey(preferences);
        return ObjectsList.Find(item => item.SecretUniqueKey == key) ?? ObjectsList[0];
    }

    public int CurrentObjectIndex(IEncryptedPreferences preferences) => ObjectsList.IndexOf(CurrentObject(preferences));

    public void SetCurrentObject(IEncryptedPreferences preferences, T item)
    {
        if (CurrentObjectKey(preferences) == item.SecretUniqueKey) return;
        SetCurrentObjectKey(preferences, item.SecretUniqueKey);
        SetObject();
    }

    /// <summary>Notifies the subscribers.</summary>
    public void SetObject() => ObjectSet?.Invoke();

    public void SubscribeToUpdateObject(Action callback) => ObjectSet += callback;
    public void UnsubscribeToUpdateObject(Action callback) => ObjectSet -= callback;

    public void SetCurrentObjectKey(IEncryptedPreferences preferences, string key) => preferences.SetText(CurrentObjectTag, key);

    public string CurrentObjectKey(IEncryptedPreferences preferences) =>
        preferences.GetText(CurrentObjectTag, ObjectsList.FirstOrDefault()?.SecretUniqueKey ?? "");
}
