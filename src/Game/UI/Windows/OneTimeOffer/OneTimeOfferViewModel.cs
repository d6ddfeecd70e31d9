namespace Arena.Game.UI.Windows.OneTimeOffer;

public sealed class OneTimeOfferViewModel : PopupViewModelBase
{
    [DataBinding("Price")]
    public IReactiveProperty<string> Price { get; } = new ReactiveProperty<string>("");

    [DataBinding("FullPrice")]
    public IReactiveProperty<string> FullPrice { get; } = new ReactiveProperty<string>("");

    [DataBinding("Discount")]
    public IReactiveProperty<int> Discount { get; } = new ReactiveProperty<int>(0);

    public SkillPreviewViewModel Skill { get; } = new();
    public IActionCommand Close { get; } = new ActionCommand();
    public IActionCommand Buy { get; } = new ActionCommand();
}
