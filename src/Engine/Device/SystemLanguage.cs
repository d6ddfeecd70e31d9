/*
 * Maps the system's culture to a fixed list of languages. A few language codes are matched
 * directly; otherwise the culture's English name must equal a member's name, or the result is
 * Unknown.
 */
using System.Globalization;

namespace Arena.Engine.Device;

/// <summary>Languages by the numbers under which choices are stored and texts are filed. Never renumber them.</summary>
public enum SystemLanguage
{
    /// <summary>
    /// The numbers come from the order alone, starting at 0, so a new member in between would shift
    /// all that follow.
    /// </summary>
    Afrikaans,
    Arabic,
    Basque,
    Belarusian,
    Bulgarian,
    Catalan,
    Chinese,
    Czech,
    Danish,
    Dutch,
    English,
    Estonian,
    Faroese,
    Finnish,
    French,
    German,
    Greek,
    Hebrew,
    Hungarian,
    Icelandic,
    Indonesian,
    Italian,
    Japanese,
    Korean,
    Latvian,
    Lithuanian,
    Norwegian,
    Polish,
    Portuguese,
    Romanian,
    Russian,
    SerboCroatian,
    Slovak,
    Slovenian,
    Spanish,
    Swedish,
    Thai,
    Turkish,
    Ukrainian,
    Vietnamese,
    ChineseSimplified,
    ChineseTraditional,
    Unknown,
}

public static class SystemLanguages
{
    /// <summary>The language that the player's system speaks.</summary>
    public static SystemLanguage OfDevice => Of(CultureInfo.CurrentUICulture);

    /// <summary>
    /// For example, de-AT has the parent de, whose English name "German" parses to German.
    /// </summary>
    public static SystemLanguage Of(CultureInfo culture) => culture.TwoLetterISOLanguageName switch
    {
        "bs" or "hr" or "sr" => SystemLanguage.SerboCroatian,
        "nb" or "nn" or "no" => SystemLanguage.Norwegian,
        "zh" => IsTraditional(culture) ? SystemLanguage.ChineseTraditional : SystemLanguage.ChineseSimplified,
        _ => Enum.TryParse<SystemLanguage>(EnglishNameOf(culture), out var language) ? language : SystemLanguage.Unknown,
    };

    /// <summary>
    /// Looks for the script or, in names without one such as zh-TW, the region.
    /// </summary>
    private static bool IsTraditional(CultureInfo culture) =>
        culture.Name.Contains("Hant") || culture.Name.EndsWith("TW") || culture.Name.EndsWith("HK") || culture.Name.EndsWith("MO");

    /// <summary>
    /// A regional culture's own name, such as "German (Austria)", would match no member, so its
    /// parent's is taken.
    /// </summary>
    private static string EnglishNameOf(CultureInfo culture) => (culture.IsNeutralCulture ? culture : culture.Parent).EnglishName;
}
