namespace Arena.Game.Foundation.Storage;

/// <summary>Preferences whose keys and values can't be read or changed by looking at the file.</summary>
public interface IEncryptedPreferences
{
    bool Has(string key);
    int GetInt(string key, int fallback = 0);
    float GetFloat(string key, float fallback = 0);
    string GetText(string key, string fallback = "");
    void SetInt(string key, int value);
    void SetFloat(string key, float value);
    void SetText(string key, string value);
    void Delete(string key);
}
