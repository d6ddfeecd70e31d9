namespace Arena.Game.UI.Windows.PromoCharacterOffer;

public sealed class PromoCharacterOfferViewModel : PopupViewModelBase
{
    /// <summary>A phrase key.</summary>
    [DataBinding("Header")]
    public IReactiveProperty<string> Header { get; } = new ReactiveProperty<string>("");

    [DataBinding("Price")]
    public IReactiveProperty<string> Price { get; } = new ReactiveProperty<string>("");

    [DataBinding("FullPrice")]
    public IReactiveProperty<string> FullPrice { get; } = new ReactiveProperty<string>("");

    [DataBinding("Discount")]
    public IReactiveProperty<int> Discount { get; } = new ReactiveProperty<int>(0);

    [DataBinding("SkillsPrice")]
    public IReactiveProperty<int> SkillsPrice { get; } = new ReactiveProperty<int>(0);

    [DataBinding("HeroSprite")]
    public IReactiveProperty<Sprite?> HeroSprite { get; } = new ReactiveProperty<Sprite?>(null);

    public IReactiveCollection<SkillPreviewViewModel> Skills { get; } = new ReactiveCollection<SkillPreviewViewModel>();
    public IActionCommand ShowContent { get; } = new ActionCommand();
    public IActionCommand Close { get; } = new ActionCommand();
    public IActionCommand Buy { get; } = new ActionCommand();
}
