using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.PromoCharacterOffer;

public sealed class PromoCharacterOfferViewModel : OfferViewModelBase
{
    /// <summary>A phrase key.</summary>
    [DataBinding(nameof(PromoCharacterOfferView.Header))]
    public IReactiveProperty<string> Header { get; } = new ReactiveProperty<string>("");

    /// <summary>The phrase key of the hero's name.</summary>
    [DataBinding(nameof(PromoCharacterOfferView.HeroName))]
    public IReactiveProperty<string> HeroName { get; } = new ReactiveProperty<string>("");

    /// <summary>What the skills would cost in cash.</summary>
    [DataBinding(nameof(PromoCharacterOfferView.SkillsPrice))]
    public IReactiveProperty<int> SkillsPrice { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(PromoCharacterOfferView.HeroSprite))]
    public IReactiveProperty<Sprite?> HeroSprite { get; } = new ReactiveProperty<Sprite?>(null);

    public IReactiveCollection<SkillPreviewViewModel> Skills { get; } = new ReactiveCollection<SkillPreviewViewModel>();
    public IActionCommand ShowContent { get; } = new ActionCommand();
}
