namespace Arena.Content.Texts;

/// <summary>Phrases with both their languages on one line, so that neither can be forgotten.</summary>
public sealed class PhraseTable
{
    public PhraseList English { get; } = [];
    public PhraseList Russian { get; } = [];

    /// <summary>Returns the key, for a template to name.</summary>
    public string Add(string key, string english, string russian)
    {
        English.Add(key, english);
        Russian.Add(key, russian);
        return key;
    }
}
