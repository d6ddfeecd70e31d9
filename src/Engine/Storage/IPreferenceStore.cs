namespace Arena.Engine.Storage;

/// <summary>Texts and whole numbers by key, kept between runs. What was set reads back at once and reaches the disk by itself.</summary>
public interface IPreferenceStore
{
    /// <summary>The disk has refused the latest changes. They would be lost if the game ended now.</summary>
    bool IsFailing { get; }

    bool Has(string key);
    int GetInt(string key, int fallback = 0);
    string GetText(string key, string fallback = "");
    void SetInt(string key, int value);
    void SetText(string key, string value);
    void Delete(string key);
    void DeleteAll();

    /// <summary>Deletes everything and ignores every later change, so that the next run starts with nothing.</summary>
    void Erase();
}
