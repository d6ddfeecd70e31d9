namespace Arena.Game.UI.Windows.TryPromoCharacter;

public sealed class TryPromoCharacterViewModel : PopupViewModelBase
{
    [DataBinding(nameof(TryPromoCharacterView.CurrentCharacterImage))]
    public IReactiveProperty<Sprite?> CurrentCharacterImage { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(TryPromoCharacterView.PromoCharacterImage))]
    public IReactiveProperty<Sprite?> PromoCharacterImage { get; } = new ReactiveProperty<Sprite?>(null);

    public ProcessingButtonViewModel WatchAdButton { get; } = new();
    public IActionCommand WatchAd { get; } = new ActionCommand();
}
