/*
 * Supplies the build's loading screen picture, or null without a configuration service.
 */
namespace Arena.Game.UI.Windows.Loading;

public sealed class LoadingImageView : ConfiguredForBuildImageView
{
    protected override Sprite? GetSprite() => ConfigProviderService?.Get<BuildSpritesConfig>().LoadingScreen;
}
