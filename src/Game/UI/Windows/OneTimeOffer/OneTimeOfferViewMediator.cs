/*
 * Picks the offer by the number of completed levels and fills the popup with its skill preview and
 * cash; the rest is left to OfferViewMediator.
 */
using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.OneTimeOffer;

/// <summary>Sells the skill that is offered after the level just won.</summary>
public sealed class OneTimeOfferViewMediator(
    OneTimeOffers offers, OfferedSkills skills, ICampaignProgressProvider campaignProgress, SkillPreviews previews, StoreOffers store,
    IAnalytics analytics, ILogger logger)
    : OfferViewMediator<OneTimeOfferViewModel>("One Time Offer", store, analytics, logger)
{
    protected override OfferId? FindOffer() => offers.FindAfter(campaignProgress.Get().LevelsCompleted);

    protected override void Fill(OfferId offerId)
    {
        // Relies on FindNew returning a skill for the offer that FindOffer chose.
        previews.Fill(ViewModel.Skill, skills.FindNew(offerId)!, SkillIconViewModel.SkillUpgradeState.MaxLevel);
        // An offer without cash shows 0.
        ViewModel.CashAmount.Value = Store.CashOf(offerId)?.Amount ?? 0;
    }
}
