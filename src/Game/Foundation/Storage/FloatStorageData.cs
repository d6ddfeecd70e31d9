/*
 * Keeps a float in the encrypted preferences, with 0 as the value while nothing readable is
 * stored.
 */
namespace Arena.Game.Foundation.Storage;

public sealed class FloatStorageData(IEncryptedPreferences store, string datakey, bool autoSave = true) :
    StorageData<float>(datakey, 0, autoSave)
{
    protected override float Read(float fallback) => store.GetFloat(Datakey, fallback);
    protected override void Write(float value) => store.SetFloat(Datakey, value);
}
