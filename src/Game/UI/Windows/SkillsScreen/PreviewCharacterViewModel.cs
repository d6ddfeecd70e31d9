/*
 * Carries the state of the hero preview; each property is tied by its DataBinding attribute to a
 * setter of PreviewCharacterView.
 */
namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class PreviewCharacterViewModel : ScreenViewModelBase
{
    [DataBinding(nameof(PreviewCharacterView.IsAvailable))]
    public IReactiveProperty<bool> IsAvailable { get; } = new ReactiveProperty<bool>(false);

    /// <summary>
    /// The names differ: the attribute, not the property's own name, leads to SkinTexture.
    /// </summary>
    [DataBinding(nameof(PreviewCharacterView.SkinTexture))]
    public IReactiveProperty<PictureTarget?> SkinRender { get; } = new ReactiveProperty<PictureTarget?>(null);

    /// <summary>The display name, not a phrase key.</summary>
    [DataBinding(nameof(PreviewCharacterView.Name))]
    public IReactiveProperty<string> Name { get; } = new ReactiveProperty<string>("");
}
