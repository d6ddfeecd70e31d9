namespace Arena.Game.Foundation.Storage;

/// <summary>Things of which the player has chosen one. The choice is kept by the thing's own key.</summary>
public abstract class Database<T> : AuthoredAsset where T : DBObject
{
    private event Action? ObjectSet;

    public List<T> ObjectsList { get; set; } = [];

    /// <summary>Where the choice is kept.</summary>
    protected abstract string CurrentObjectTag { get; }

    /// <summary>The first one while nothing was chosen, and when the chosen one is no more.</summary>
    public T GetCurrentObject(IEncryptedPreferences preferences)
    {
        var key = GetCurrentObjectKey(preferences);
        return ObjectsList.Find(item => item.SecretUniqueKey == key) ?? ObjectsList[0];
    }

    public int GetCurrentObjectIndex(IEncryptedPreferences preferences) => ObjectsList.IndexOf(GetCurrentObject(preferences));

    public void SetCurrentObject(IEncryptedPreferences preferences, T item)
    {
        if (GetCurrentObjectKey(preferences) == item.SecretUniqueKey) return;
        preferences.SetText(CurrentObjectTag, item.SecretUniqueKey);
        ObjectSet?.Invoke();
    }

    public void SubscribeToUpdateObject(Action callback) => ObjectSet += callback;
    public void UnsubscribeToUpdateObject(Action callback) => ObjectSet -= callback;

    private string GetCurrentObjectKey(IEncryptedPreferences preferences) =>
        preferences.GetText(CurrentObjectTag, ObjectsList.FirstOrDefault()?.SecretUniqueKey ?? "");
}
