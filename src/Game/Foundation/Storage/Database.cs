namespace Arena.Game.Foundation.Storage;

/// <summary>Things of which the player has chosen one. The choice is kept by the thing's own key.</summary>
public abstract class Database<T> : AuthoredAsset where T : DBObject
{
    private event Action? ObjectSet;

    public List<T> ObjectsList { get; set; } = [];

    /// <summary>Where the choice is kept.</summary>
    protected abstract string CurrentObjectTag { get; }

    /// <summary>The first one while nothing was chosen, and when the chosen one is no more.</summary>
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

    /// <summary>Tells the subscribers.</summary>
    public void SetObject() => ObjectSet?.Invoke();

    public void SubscribeToUpdateObject(Action callback) => ObjectSet += callback;
    public void UnsubscribeToUpdateObject(Action callback) => ObjectSet -= callback;

    public void SetCurrentObjectKey(IEncryptedPreferences preferences, string key) => preferences.SetText(CurrentObjectTag, key);

    public string CurrentObjectKey(IEncryptedPreferences preferences) =>
        preferences.GetText(CurrentObjectTag, ObjectsList.FirstOrDefault()?.SecretUniqueKey ?? "");
}
