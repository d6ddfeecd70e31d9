namespace Arena.Game.Foundation.Localization;

/// <summary>Keeps the font of a text without a phrase, such as a number, right for the player's language.</summary>
public sealed class AutoFontUpdater : Component
{
    private LanguageController _languages = null!;

    public void Construct(LanguageController languages) => _languages = languages;

    protected override void OnCreated() => _languages.SetLanguageEvent += UpdateFont;

    protected override void OnEnabled() => UpdateFont();

    protected override void OnDestroyed() => _languages.SetLanguageEvent -= UpdateFont;

    // A language without a font of its own is shown in the present one.
    private void UpdateFont()
    {
        if (_languages.Font is { } font && Object.Get<Label>() is { } label) label.Font = font;
    }
}
