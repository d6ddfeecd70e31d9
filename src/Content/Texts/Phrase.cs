namespace Arena.Content.Texts;

/// <summary>One text in each language of the game. Jokes are told anew rather than translated.</summary>
public sealed record Phrase(string English, string Russian);
