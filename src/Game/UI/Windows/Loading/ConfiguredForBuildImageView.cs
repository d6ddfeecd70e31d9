/*
 * Puts the sprite chosen by the subclass's GetSprite into Image whenever the component is enabled.
 * Construct must run before that for ConfigProviderService to be at hand.
 */
namespace Arena.Game.UI.Windows.Loading;

/// <summary>Shows a picture that belongs to the build.</summary>
public abstract class ConfiguredForBuildImageView : Component
{
    public Image? Image { get; set; }

    protected IConfigProviderService? ConfigProviderService { get; private set; }

    public void Construct(IConfigProviderService configProviderService) => ConfigProviderService = configProviderService;

    protected abstract Sprite? GetSprite();

    protected override void OnEnabled()
    {
        if (Image is not null) Image.Sprite = GetSprite();
    }
}
