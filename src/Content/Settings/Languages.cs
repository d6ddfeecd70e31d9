using Arena.Content.Interface;
using Arena.Game.Foundation.Localization;

namespace Arena.Content.Settings;

/// <summary>The languages of the game and the phrases in them.</summary>
public static class Languages
{
    private static readonly PhraseTable[] WindowTexts =
        [InterfaceTexts.Table, LobbyTexts.Table, RewardTexts.Table, MenuTexts.Table, OfferTexts.Table, ServiceTexts.Table];

    public static LocalizedFrasesDatabase Phrases() => new()
    {
        Frases =
        [
            .. Join(CastTexts.Table.English, CastTexts.Table.Russian),
            .. Join(LevelsInEnglish.Phrases, LevelsInRussian.Phrases),
            .. WindowTexts.SelectMany(table => Join(table.English, table.Russian)),
        ],
    };

    /// <summary>No language asks for a font: each text keeps the one that it was designed with.</summary>
    public static LocalizationSettings Create(params IReadOnlyList<LocalizedFrasesDatabase> databases) =>
        new() { Databases = databases, LangFonts = new() { AssetName = "Fonts" } };

    public static LanguagePresetDatabase Presets() => new()
    {
        ObjectsList = [new() { Lang = LanguageCode.English }, new() { Lang = LanguageCode.Russian }],
        Languages = new()
        {
            FraseKey = "Languages", DefaultStr = "English", DefaultFont = Fonts.Text,
            Lines = [new("Русский", LanguageCode.Russian, Fonts.Text)],
        },
    };

    /// <summary>English decides which phrases there are.</summary>
    private static IEnumerable<LocalizedFrase> Join(PhraseList english, PhraseList russian) => english.Select(phrase => new LocalizedFrase
    {
        FraseKey = phrase.Key,
        DefaultStr = phrase.Value,
        Lines = russian.TryGetValue(phrase.Key, out var told) ? [new(told, LanguageCode.Russian)] : [],
    });
}
