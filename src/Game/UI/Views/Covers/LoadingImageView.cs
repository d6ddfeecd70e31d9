/*
 * Takes its picture from BuildSpritesConfig, or gives null without a config service.
 */
namespace Arena.Game.UI.Views.Covers;

public sealed class LoadingImageView : ConfiguredForBuildImageView
{
    protected override Sprite? GetSprite() => ConfigProviderService?.Get<BuildSpritesConfig>().LoadingScreen;
}
