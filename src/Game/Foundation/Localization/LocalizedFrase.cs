using Arena.Engine.Interface.Text;

namespace Arena.Game.Foundation.Localization;

/// <summary>One text in all its languages. Texts are formatted, so "{0}" is a place for a value and a brace is written twice.</summary>
public sealed class LocalizedFrase : AuthoredAsset
{
    public string FraseKey { get; set; } = "empty";

    /// <summary>The English text; it stands in for every language that is missing.</summary>
    public string DefaultStr { get; set; } = "";

    /// <summary>For the English text.</summary>
    public FontAsset? DefaultFont { get; set; }

    /// <summary>All languages but English. Of several lines in one language the first one counts.</summary>
    public List<StringValue> Lines { get; set; } = [];

    /// <summary>The text in the player's language.</summary>
    public string GetValue(LanguageController languages) => GetValueByLang(languages.Language);

    /// <summary>The same with values in it.</summary>
    public string GetValue(LanguageController languages, params object?[] args) => string.Format(GetValue(languages), args);

    public string GetValueByLang(LanguageCode language)
    {
        if (language == LanguageCode.English) return DefaultStr;
        var index = GetLanguageId(language);
        return index < 0 || string.IsNullOrEmpty(Lines[index].Val) ? DefaultStr : Lines[index].Val;
    }

    /// <summary>The font that was written down with the text, or else the language's own.</summary>
    public FontAsset? GetFontByLang(LanguageCode language, LanguageController languages)
    {
        if (language == LanguageCode.English && DefaultFont is not null) return DefaultFont;
        return Lines.Find(line => line.Language == language && line.Font is not null).Font ?? languages.GetFontByLang(language);
    }

    /// <summary>The font of the player's language. The phrase's own fonts are not consulted.</summary>
    public FontAsset? GetFont(LanguageController languages) => languages.Font;

    /// <summary>Shows the phrase on a label, and returns the text.</summary>
    public string InitFrase(LanguageController languages, Label? label, object?[]? args = null)
    {
        if (label is null) return "";
        if (GetFont(languages) is { } font) label.Font = font;
        return label.Text = args is null ? GetValue(languages) : GetValue(languages, args);
    }

    /// <summary>Leaves a language alone that is there already.</summary>
    public void AddLanguage(LanguageCode language, string text)
    {
        if (!HasLanguage(language)) Lines.Add(new(text, language));
    }

    public bool HasLanguage(LanguageCode language) => language == LanguageCode.English || GetLanguageId(language) >= 0;

    /// <summary>Place of the language among the lines; -1 when it has none.</summary>
    public int GetLanguageId(LanguageCode language) => Lines.FindIndex(line => line.Language == language);

    public void SetLangValue(LanguageCode language, string text)
    {
        if (language == LanguageCode.English)
        {
            DefaultStr = text;
            return;
        }

        var index = GetLanguageId(language);
        if (index < 0) AddLanguage(language, text);
        else Lines[index] = Lines[index] with { Val = text };
    }
}
