using Arena.Engine.Interface;
using Arena.Engine.Scenes;
using Arena.Game.Foundation.Settings;

namespace Arena.Game.UI.Views.Covers;

public sealed class LoadingImageView : ConfiguredForBuildImageView
{
    protected override Sprite? GetSprite() => ConfigProviderService?.Get<BuildSpritesConfig>().LoadingScreen;
}
