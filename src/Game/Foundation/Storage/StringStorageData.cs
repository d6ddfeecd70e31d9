/*
 * Keeps a text in the encrypted preferences; unless autoSave is off, each assignment to Value is
 * written at once.
 */
namespace Arena.Game.Foundation.Storage;

public sealed class StringStorageData(IEncryptedPreferences store, string datakey, bool autoSave = true, string defaultValue = "") :
    StorageData<string>(datakey, defaultValue, autoSave)
{
    protected override string Read(string fallback) => store.GetText(Datakey, fallback);
    protected override void Write(string value) => store.SetText(Datakey, value);
}
