using Arena.Engine.Interface.Text;

namespace Arena.Game.Foundation.Localization;

/// <summary>A text in one language, and a font of its own if it needs one.</summary>
public readonly record struct StringValue(string Val, LanguageCode Language, FontAsset? Font = null);
