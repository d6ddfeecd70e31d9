using Arena.Game.Foundation.Storage;

namespace Arena.Game.Foundation.Localization;

/// <summary>The languages that the player can choose from.</summary>
public sealed class LanguagePresetDatabase : Database<LanguagePreset>
{
    /// <summary>Each language's name for itself, with a font that can show it.</summary>
    public required LocalizedFrase Languages { get; set; }

    protected override string CurrentObjectTag => "langPreset";
}

public sealed class LanguagePreset : DBObject
{
    public LanguageCode Lang { get; set; }

    /// <summary>In place of the language's name for itself.</summary>
    public LocalizedFrase? ViewName { get; set; }

    protected override string StableName => Lang.ToString();
}
