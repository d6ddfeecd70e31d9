namespace Arena.Content.Texts;

/// <summary>What the shop, the offers and the login popups say.</summary>
public static class OfferTexts
{
    public static readonly PhraseTable Table = new();
}
