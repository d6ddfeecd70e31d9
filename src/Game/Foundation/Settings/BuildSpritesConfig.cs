namespace Arena.Game.Foundation.Settings;

/// <summary>What is shown while the game loads.</summary>
public sealed class BuildSpritesConfig
{
    /// <summary>16:9, and cropped in windows of another shape.</summary>
    public Sprite? LoadingScreen { get; set; }

    public Sprite? LogoImage { get; set; }
    public Sprite? AdditionalLogoImage { get; set; }
    public Vector2 LogoOffset { get; set; }
    public Vector2 AdditionalLogoOffset { get; set; }
    public Vector2 AdditionalLogoSize { get; set; }
}
