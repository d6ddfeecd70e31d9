/*
 * Takes everything from SkillOfferViewBase, including the CashAmount its view model binds to.
 */
using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.OneTimeOffer;

public sealed class OneTimeOfferView : SkillOfferViewBase<OneTimeOfferViewModel>;
