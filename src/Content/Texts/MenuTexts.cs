namespace Arena.Content.Texts;

/// <summary>What the skills screen, the settings and the try popups say.</summary>
public static class MenuTexts
{
    public static readonly PhraseTable Table = new();
}
