using Arena.Content.Interface;
using Arena.Game.Foundation.Localization;

namespace Arena.Content.Texts;

/// <summary>The languages of the game and the phrases in them.</summary>
public static class Languages
{
    private static readonly PhraseTable[] Tables =
    [
        CastTexts.Table, InterfaceTexts.Table, LobbyTexts.Table, RewardTexts.Table, MenuTexts.Table, OfferTexts.Table, ServiceTexts.Table,
        ShoutTexts.Table,
    ];

    /// <summary>English decides which phrases there are, and stands in for those that a translation lacks.</summary>
    private static readonly PhraseList[] English = [LevelsInEnglish.Phrases, .. Tables.Select(table => table.English)];

    private static readonly Translation[] Translations =
    [
        new(LanguageCode.Russian, "Русский", [LevelsInRussian.Phrases, .. Tables.Select(table => table.Russian)]),
    ];

    /// <summary>English included.</summary>
    public static IReadOnlyList<LanguageCode> All { get; } = [LanguageCode.English, .. Translations.Select(each => each.Code)];

    public static LocalizedFrasesDatabase Phrases() => new()
    {
        Frases =
        [
            .. English.SelectMany(list => list).Select(phrase => new LocalizedFrase
            {
                FraseKey = phrase.Key,
                DefaultStr = phrase.Value,
                Lines = [.. Translations.SelectMany(translation => translation.LinesOf(phrase.Key))],
            }),
        ],
    };

    /// <summary>No language asks for a font: each text keeps the one that it was designed with.</summary>
    public static LocalizationSettings Create(params IReadOnlyList<LocalizedFrasesDatabase> databases) =>
        new() { Databases = databases, LangFonts = new() { AssetName = "Fonts" } };

    public static LanguagePresetDatabase Presets() => new()
    {
        ObjectsList = [.. All.Select(each => new LanguagePreset { Lang = each })],
        Languages = new()
        {
            FraseKey = "Languages", DefaultStr = "English", DefaultFont = Fonts.Text,
            Lines = [.. Translations.Select(each => new StringValue(each.OwnName, each.Code, Fonts.Text))],
        },
    };

    private sealed record Translation(LanguageCode Code, string OwnName, PhraseList[] Lists)
    {
        public IEnumerable<StringValue> LinesOf(string key) =>
            Lists.Where(list => list.ContainsKey(key)).Select(list => new StringValue(list[key], Code));
    }
}
