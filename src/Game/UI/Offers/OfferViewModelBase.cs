/*
 * Carries an offer between OfferViewMediator, which fills the properties when the popup is enabled
 * and handles both commands, and the view, whose setters the properties are bound to.
 */
namespace Arena.Game.UI.Offers;

/// <summary>A popup that sells one discounted offer.</summary>
public abstract class OfferViewModelBase : PopupViewModelBase
{
    /// <summary>
    /// Through nameof, a binding to a setter that no longer exists fails to compile.
    /// </summary>
    [DataBinding(nameof(OfferViewBase<>.Price))]
    public IReactiveProperty<string> Price { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(OfferViewBase<>.FullPrice))]
    public IReactiveProperty<string> FullPrice { get; } = new ReactiveProperty<string>("");

    /// <summary>In percent.</summary>
    [DataBinding(nameof(OfferViewBase<>.Discount))]
    public IReactiveProperty<int> Discount { get; } = new ReactiveProperty<int>(0);

    public IActionCommand Close { get; } = new ActionCommand();
    public IActionCommand Buy { get; } = new ActionCommand();
}
