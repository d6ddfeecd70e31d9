/*
 * Checks the choice of phrases and fonts by language, the components that keep labels up to date,
 * and the mapping from a system culture to a language code. The LanguageController is built from
 * an in-memory store, one phrase database, a font table and French as the device language. Tests
 * change the language through SetLanguage and then read either the phrase or the label on a scene
 * object.
 */
using System.Globalization;
using Arena.Engine.Interface;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Localization;

namespace Arena.Game.Tests.Foundation;

public class LocalizationTests
{
    private readonly World _world = new();
    private readonly LocalizedFrasesDatabase _frases = new();
    private readonly LanguageController _languages;

    public LocalizationTests()
    {
        _frases.Frases =
        [
            new()
            {
                // Russian has two lines on purpose: the first one wins, so "Уровень" is expected
                // and "Этап" never appears.
                FraseKey = "level", DefaultStr = "Level {0}",
                Lines = [new("Уровень {0}", LanguageCode.Russian), new("Этап {0}", LanguageCode.Russian), new("", LanguageCode.French)],
            },
        ];
        // Fonts are looked up like phrases, but there is no French entry, which the label test
        // relies on.
        var fonts = new LocalizedFrase { DefaultFont = new("latin"), Lines = [new("", LanguageCode.Russian, new("cyrillic"))] };
        _languages = new(new MemoryStore(), new() { Databases = [_frases], LangFonts = fonts }, new(LanguageCode.French));
    }

    [Theory]
    [InlineData(null, "Level 3")]
    [InlineData(LanguageCode.English, "Level 3")]
    [InlineData(LanguageCode.Russian, "Уровень 3")]
    [InlineData(LanguageCode.Thai, "Level 3")]
    public void A_phrase_is_shown_in_the_chosen_language_or_else_in_english(LanguageCode? chosen, string expected)
    {
        // With null nothing is chosen, so the controller has to answer with the device language,
        // French.
        if (chosen is { } language) _languages.SetLanguage(language);
        Assert.Equal(chosen ?? LanguageCode.French, _languages.Language);
        // Thai has no line, so the default text is taken, and the parameter 3 fills its {0}.
        Assert.Equal(expected, _frases.GetFrase("level")!.GetValue(_languages, 3));
    }

    [Fact]
    public void Texts_follow_the_language_until_they_are_destroyed()
    {
        var label = new SceneObject(_world, "label");
        var shown = label.Add<Label>();
        var text = label.Add<LocalizedTextMeshController>(text => (text.Key, text.Parameter) = ("level", "7"));
        // This label has a font updater but no text component, so a language change may touch its
        // font alone.
        var numberLabel = new SceneObject(label, "number").Add<Label>();
        var number = numberLabel.Object.Add<AutoFontUpdater>();
        text.Construct(_languages);
        number.Construct(_languages);
        // Switching a label off and on must not cost it its link to the language controller, or
        // the change below would pass it by.
        for (var i = 0; i < 3; i++)
        {
            label.SetActive(false);
            label.SetActive(true);
        }

        _languages.SetLanguage(LanguageCode.Russian);
        Assert.Equal(("Уровень 7", "cyrillic"), (shown.Text, shown.Font.Name));

        // A language without a font of its own leaves the present one.
        _languages.SetLanguage(LanguageCode.French);
        Assert.Equal(("Level 7", "cyrillic", "cyrillic"), (shown.Text, shown.Font.Name, numberLabel.Font.Name));

        label.Destroy();
        // Gives the destruction a frame to complete before the language changes again.
        _world.Loop.StepFrames(1);
        _languages.SetLanguage(LanguageCode.English);
        Assert.Equal(("Level 7", "cyrillic", "cyrillic"), (shown.Text, shown.Font.Name, numberLabel.Font.Name));
    }

    /// <summary>
    /// For Chinese the language alone does not decide: TW leads to the traditional script and CN to
    /// the simplified one.
    /// </summary>
    [Theory]
    [InlineData("ru-RU", LanguageCode.Russian)]
    [InlineData("en-GB", LanguageCode.English)]
    [InlineData("zh-TW", LanguageCode.ChineseTraditional)]
    [InlineData("zh-CN", LanguageCode.ChineseSimplified)]
    [InlineData("", LanguageCode.Unknown)]
    public void The_system_tells_its_language(string culture, LanguageCode expected) =>
        Assert.Equal(expected, DeviceLanguage.Of(new CultureInfo(culture)).Code);
}
