using Arena.Game.Foundation.Localization;

namespace Arena.Game.Foundation.Presentation;

/// <summary>Writes values into a label: by a phrase in the player's language, by a pattern, or as they are.</summary>
public sealed class UpdatableText
{
    private LanguageController _languageController = null!;

    public Label? Text { get; set; }
    public string Pattern { get; set; } = "";
    public LocalizedFrase? Frase { get; set; }

    public void Construct(LanguageController languageController) => _languageController = languageController;

    public void Update(params object?[] args)
    {
        if (Text is null) return;
        if (Frase is not null) Frase.InitFrase(_languageController, Text, args);
        else Text.Text = Pattern.Length > 0 ? string.Format(Pattern, args) : args[0]?.ToString() ?? "";
    }
}
