namespace Arena.Game.Foundation.Settings;

/// <summary>Pages on the web that the game links to.</summary>
public sealed class ServiceData : AuthoredAsset
{
    public string PrivacyUrl { get; set; } = "";
    public string TermsUrl { get; set; } = "";
}
