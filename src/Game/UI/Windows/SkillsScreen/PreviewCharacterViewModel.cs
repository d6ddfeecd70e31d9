namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class PreviewCharacterViewModel : ScreenViewModelBase
{
    [DataBinding("IsAvailable")]
    public IReactiveProperty<bool> IsAvailable { get; } = new ReactiveProperty<bool>(false);

    [DataBinding("SkinTexture")]
    public IReactiveProperty<PictureTarget?> SkinRender { get; } = new ReactiveProperty<PictureTarget?>(null);

    /// <summary>The display name, not a phrase key.</summary>
    [DataBinding("Name")]
    public IReactiveProperty<string> Name { get; } = new ReactiveProperty<string>("");
}
