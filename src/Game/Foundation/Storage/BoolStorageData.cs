/*
 * Keeps a yes or no as 1 or 0 in the plain preferences; StorageData decides when to read and
 * write.
 */
using Arena.Engine.Storage;

namespace Arena.Game.Foundation.Storage;

public sealed class BoolStorageData(IPreferenceStore store, string datakey, bool autoSave = true, bool defaultValue = false) :
    StorageData<bool>(datakey, defaultValue, autoSave)
{
    protected override bool Read(bool fallback) => store.GetSwitch(Datakey, fallback);
    protected override void Write(bool value) => store.SetSwitch(Datakey, value);
}
