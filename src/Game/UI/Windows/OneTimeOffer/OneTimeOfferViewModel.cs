/*
 * Holds the skill preview and the cash of the offer, both written by the mediator's Fill.
 */
using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.OneTimeOffer;

public sealed class OneTimeOfferViewModel : OfferViewModelBase
{
    /// <summary>The cash that comes with the skill.</summary>
    [DataBinding(nameof(OneTimeOfferView.CashAmount))]
    public IReactiveProperty<int> CashAmount { get; } = new ReactiveProperty<int>(0);

    public SkillPreviewViewModel Skill { get; } = new();
}
