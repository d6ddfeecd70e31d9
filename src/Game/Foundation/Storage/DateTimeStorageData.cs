using System.Globalization;
using Arena.Engine.Storage;

namespace Arena.Game.Foundation.Storage;

/// <summary>Keeps universal, local and unspecified times apart. A stored text that is no date is an error.</summary>
public sealed class DateTimeStorageData(IPreferenceStore store, string datakey, bool autoSave = true) :
    StorageData<DateTime>(datakey, DateTime.MinValue, autoSave)
{
    private const string RoundTrip = "O";

    /// <summary>For dates that the game can do without: a damaged one would fail at every start.</summary>
    public void ForgetIfUnreadable()
    {
        if (!DateTime.TryParse(store.GetText(Datakey), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out _))
            store.Delete(Datakey);
    }

    protected override DateTime Read(DateTime fallback)
    {
        var text = store.GetText(Datakey);
        return text.Length == 0 ? fallback : DateTime.Parse(text, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind);
    }

    protected override void Write(DateTime value) => store.SetText(Datakey, value.ToString(RoundTrip, CultureInfo.InvariantCulture));
}
