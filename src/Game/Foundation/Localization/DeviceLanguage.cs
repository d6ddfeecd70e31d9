/*
 * Turns a system culture into one of the game's language codes. Of looks the two-letter ISO code
 * up in a table, except for Chinese, where that code is the same for both scripts and the full
 * culture name has to decide. A language missing from the table becomes Unknown, so the lookup
 * itself does not fail.
 */
using System.Globalization;

namespace Arena.Game.Foundation.Localization;

/// <summary>The language that the player's system speaks.</summary>
public sealed record DeviceLanguage(LanguageCode Code)
{
    /// <summary>
    /// Several codes may share one language: nb, nn and no all give Norwegian, and sr, hr and bs
    /// all give SerboCroatian. Chinese has no entry because Of branches off before the lookup.
    /// </summary>
    private static readonly Dictionary<string, LanguageCode> Codes = new()
    {
        ["af"] = LanguageCode.Afrikaans, ["ar"] = LanguageCode.Arabic, ["eu"] = LanguageCode.Basque, ["be"] = LanguageCode.Belarusian,
        ["bg"] = LanguageCode.Bulgarian, ["ca"] = LanguageCode.Catalan, ["cs"] = LanguageCode.Czech, ["da"] = LanguageCode.Danish,
        ["nl"] = LanguageCode.Dutch, ["en"] = LanguageCode.English, ["et"] = LanguageCode.Estonian, ["fo"] = LanguageCode.Faroese,
        ["fi"] = LanguageCode.Finnish, ["fr"] = LanguageCode.French, ["de"] = LanguageCode.German, ["el"] = LanguageCode.Greek,
        ["he"] = LanguageCode.Hebrew, ["hu"] = LanguageCode.Hungarian, ["is"] = LanguageCode.Icelandic, ["id"] = LanguageCode.Indonesian,
        ["it"] = LanguageCode.Italian, ["ja"] = LanguageCode.Japanese, ["ko"] = LanguageCode.Korean, ["lv"] = LanguageCode.Latvian,
        ["lt"] = LanguageCode.Lithuanian, ["nb"] = LanguageCode.Norwegian, ["nn"] = LanguageCode.Norwegian, ["no"] = LanguageCode.Norwegian,
        ["pl"] = LanguageCode.Polish, ["pt"] = LanguageCode.Portuguese, ["ro"] = LanguageCode.Romanian, ["ru"] = LanguageCode.Russian,
        ["sr"] = LanguageCode.SerboCroatian, ["hr"] = LanguageCode.SerboCroatian, ["bs"] = LanguageCode.SerboCroatian,
        ["sk"] = LanguageCode.Slovak, ["sl"] = LanguageCode.Slovenian, ["es"] = LanguageCode.Spanish, ["sv"] = LanguageCode.Swedish,
        ["th"] = LanguageCode.Thai, ["tr"] = LanguageCode.Turkish, ["uk"] = LanguageCode.Ukrainian, ["vi"] = LanguageCode.Vietnamese,
    };

    public static DeviceLanguage Of(CultureInfo culture)
    {
        var language = culture.TwoLetterISOLanguageName;
        if (language != "zh") return new(Codes.GetValueOrDefault(language, LanguageCode.Unknown));
        return new(IsTraditional(culture) ? LanguageCode.ChineseTraditional : LanguageCode.ChineseSimplified);
    }

    /// <summary>
    /// Names with a script tag, such as zh-Hant-TW, match by "Hant"; zh-TW, zh-HK and zh-MO carry
    /// no script and are listed. Anything else, such as zh-CN, counts as simplified.
    /// </summary>
    private static bool IsTraditional(CultureInfo chinese) =>
        chinese.Name.Contains("Hant") || chinese.Name is "zh-TW" or "zh-HK" or "zh-MO";
}
