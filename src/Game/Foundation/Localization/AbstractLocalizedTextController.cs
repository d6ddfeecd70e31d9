using Arena.Engine.Interface.Text;

namespace Arena.Game.Foundation.Localization;

/// <summary>Shows a phrase on its object, always in the player's language. What it is shown with is up to the class below.</summary>
public abstract class AbstractLocalizedTextController : Component
{
    private LanguageController _languages = null!;

    /// <summary>For the "{0}" in the phrase.</summary>
    public string Parameter { get; set; } = "";

    /// <summary>Where the phrase is looked up; without a choice, in the first of the game's.</summary>
    public LocalizedFrasesDatabase? Database { get; set; }
    public string Key { get; set; } = "";

    protected LocalizedFrase? Frase { get; private set; }

    public void Construct(LanguageController languages)
    {
        _languages = languages;
        Database ??= languages.Databases.FirstOrDefault();
    }

    /// <summary>An unknown key leaves the text as it is.</summary>
    public void SetKey(string key)
    {
        Key = key;
        if (Database is not null) Frase = Database.GetFrase(key);
        SetLanguage();
    }

    public void SetParameter(string parameter)
    {
        Parameter = parameter;
        SetLanguage();
    }

    protected abstract void SetText(string text);

    protected abstract void SetFont(FontAsset font);

    protected override void OnCreated()
    {
        if (Database is null) return;
        Frase = Database.GetFrase(Key);
        Database.AddSetLanguageEvent(SetLanguage);
    }

    protected override void OnEnabled() => SetLanguage();

    protected override void OnDestroyed() => Database?.RemoveSetLanguageEvent(SetLanguage);

    private void SetLanguage()
    {
        if (Frase is null) return;
        SetText(Frase.GetValue(_languages, Parameter));
        if (_languages.Font is { } font) SetFont(font);
    }
}
