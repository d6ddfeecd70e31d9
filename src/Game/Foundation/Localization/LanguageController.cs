using Arena.Engine.Interface.Text;
using Arena.Engine.Storage;

namespace Arena.Game.Foundation.Localization;

/// <summary>Knows the player's language: the one he chose, or else the system's.</summary>
public sealed class LanguageController(IPreferenceStore preferences, LocalizationSettings settings, DeviceLanguage device)
{
    private const string SavedLanguageKey = "SavedLanguage";
    private const int NoChoice = -1;

    /// <summary>Raised after the databases have notified their phrases.</summary>
    public event Action? SetLanguageEvent;

    public LanguageCode Language => SavedLanguage is > NoChoice and var saved ? (LanguageCode)saved : device.Code;

    public IReadOnlyList<LocalizedFrasesDatabase> Databases => settings.Databases;

    public FontAsset? Font => GetFontByLang(Language);

    /// <summary>-1 until the player has chosen. Setting it raises no event.</summary>
    public int SavedLanguage
    {
        get => preferences.GetInt(SavedLanguageKey, NoChoice);
        set => preferences.SetInt(SavedLanguageKey, value);
    }

    public void SetLanguage(LanguageCode language)
    {
        SavedLanguage = (int)language;
        foreach (var database in settings.Databases) database.Setlanguage();
        SetLanguageEvent?.Invoke();
    }

    /// <summary>What a phrase says in the player's language. A text that is no phrase's key stands for itself.</summary>
    public string Translate(string key)
    {
        foreach (var database in settings.Databases)
            if (database.GetFrase(key) is { } frase)
                return frase.GetValue(this);
        return key;
    }

    /// <summary>Null when the language does without a font of its own.</summary>
    public FontAsset? GetFontByLang(LanguageCode language)
    {
        var fonts = settings.LangFonts;
        if (language == LanguageCode.English && fonts.DefaultFont is not null) return fonts.DefaultFont;
        return fonts.Lines.Find(line => line.Language == language).Font;
    }
}

public sealed class LocalizationSettings
{
    /// <summary>Searched for phrases, and notified when the language changes.</summary>
    public required IReadOnlyList<LocalizedFrasesDatabase> Databases { get; init; }

    /// <summary>The font of each language. Its texts are not shown.</summary>
    public required LocalizedFrase LangFonts { get; init; }
}
