/*
 * Keeps an int in the encrypted preferences; a missing or damaged entry gives the default value
 * instead.
 */
namespace Arena.Game.Foundation.Storage;

public sealed class IntStorageData(IEncryptedPreferences store, string datakey, int defaultValue = 0, bool autoSave = true) :
    StorageData<int>(datakey, defaultValue, autoSave)
{
    protected override int Read(int fallback) => store.GetInt(Datakey, fallback);
    protected override void Write(int value) => store.SetInt(Datakey, value);
}
