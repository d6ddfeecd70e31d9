using Arena.Engine.Storage;

namespace Arena.Game.Foundation.Storage;

/// <summary>Yes and no among the preferences, kept as 1 and 0.</summary>
public static class PreferenceSwitches
{
    public static bool GetSwitch(this IPreferenceStore store, string key, bool fallback = true) => store.GetInt(key, fallback ? 1 : 0) != 0;

    public static void SetSwitch(this IPreferenceStore store, string key, bool isOn) => store.SetInt(key, isOn ? 1 : 0);
}
