namespace Arena.Game.Foundation.Localization;

/// <summary>The phrases of one part of the game, found by their keys.</summary>
public sealed class LocalizedFrasesDatabase : AuthoredAsset
{
    private event Action? LanguageSet;

    public List<LocalizedFrase> Frases { get; set; } = [];

    /// <summary>Null when no phrase has the key.</summary>
    public LocalizedFrase? GetFrase(string key) => Frases.Find(frase => frase.FraseKey == key);

    public void AddSetLanguageEvent(Action callback) => LanguageSet += callback;
    public void RemoveSetLanguageEvent(Action callback) => LanguageSet -= callback;

    /// <summary>Has everybody who shows a phrase show it again.</summary>
    public void Setlanguage() => LanguageSet?.Invoke();

    /// <summary>Every character that the phrases need in a language, for choosing and cutting fonts.</summary>
    public IReadOnlySet<char> GetUniqueCharactersList(LanguageCode language) =>
        Frases.SelectMany(frase => frase.GetValueByLang(language)).ToHashSet();
}
