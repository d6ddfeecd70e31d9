using Arena.Game.Foundation.Settings;

namespace Arena.Game.Foundation.Localization;

/// <summary>One text in all its languages.</summary>
public sealed class LocalizedFrase : AuthoredAsset
{
    public string FraseKey { get; set; } = "empty";

    /// <summary>The English text; it stands in for every language that is missing.</summary>
    public string DefaultStr { get; set; } = "";
}
