/*
 * Ties StorageData to the preference stores, with one class for each type of value. The base class
 * reads once, on first need, and calls Write on saving; the classes here only translate between
 * the value and its stored form. Switches and dates go to the plain store, numbers and texts to
 * the encrypted one.
 */
using System.Globalization;
using Arena.Engine.Storage;

namespace Arena.Game.Foundation.Storage;

/// <summary>
/// Any stored number but 0 reads as true.
/// </summary>
public sealed class BoolStorageData(IPreferenceStore store, string datakey, bool defaultValue = false, bool autoSave = true) :
    StorageData<bool>(datakey, defaultValue, autoSave)
{
    protected override bool Read(bool fallback) => store.GetSwitch(Datakey, fallback);
    protected override void Write(bool value) => store.SetSwitch(Datakey, value);
}

/// <summary>
/// The default also stands in for an entry that can't be decrypted.
/// </summary>
public sealed class IntStorageData(IEncryptedPreferences store, string datakey, int defaultValue = 0, bool autoSave = true) :
    StorageData<int>(datakey, defaultValue, autoSave)
{
    protected override int Read(int fallback) => store.GetInt(Datakey, fallback);
    protected override void Write(int value) => store.SetInt(Datakey, value);
}

/// <summary>
/// Takes no default of its own: a missing entry reads as 0.
/// </summary>
public sealed class FloatStorageData(IEncryptedPreferences store, string datakey, bool autoSave = true) :
    StorageData<float>(datakey, 0, autoSave)
{
    protected override float Read(float fallback) => store.GetFloat(Datakey, fallback);
    protected override void Write(float value) => store.SetFloat(Datakey, value);
}

/// <summary>
/// A damaged text is set aside by the store and reads as the default.
/// </summary>
public sealed class StringStorageData(IEncryptedPreferences store, string datakey, string defaultValue = "", bool autoSave = true) :
    StorageData<string>(datakey, defaultValue, autoSave)
{
    protected override string Read(string fallback) => store.GetText(Datakey, fallback);
    protected override void Write(string value) => store.SetText(Datakey, value);
}

/// <summary>Keeps universal, local and unspecified times apart. A stored text that is no date is an error.</summary>
public sealed class DateTimeStorageData(IPreferenceStore store, string datakey, bool autoSave = true) :
    StorageData<DateTime>(datakey, DateTime.MinValue, autoSave)
{
    /// <summary>
    /// Writes the fraction to seven digits along with the kind of time, so a date comes back
    /// unchanged.
    /// </summary>
    private const string RoundTrip = "O";

    protected override DateTime Read(DateTime fallback)
    {
        var text = store.GetText(Datakey);
        // Without RoundtripKind a universal time, written with a Z at its end, would come back
        // converted to local time.
        return text.Length == 0 ? fallback : DateTime.Parse(text, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind);
    }

    protected override void Write(DateTime value) => store.SetText(Datakey, value.ToString(RoundTrip, CultureInfo.InvariantCulture));
}
