using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.OneTimeOffer;

/// <summary>Sells the skill that is offered after the level just won, unless the selected hero has it.</summary>
public sealed class OneTimeOfferViewMediator(
    ICampaignConfiguration campaignConfiguration, ICampaignProgressProvider campaignProgress, ISkillService skillService,
    ICharacterService characterService, SkillPreviews previews, StoreOffers store, IAnalytics analytics, ILogger logger)
    : OfferViewMediator<OneTimeOfferViewModel>("One Time Offer", store, analytics, logger)
{
    protected override OfferId? FindOffer()
    {
        var offerId = campaignConfiguration.GetOneTimeOffers(campaignProgress.Get().LevelsCompleted).FirstOrDefault();
        if (offerId is null || SkillOf(offerId) is not { } skill) return null;
        return skillService.IsObtained(characterService.GetSelected()!.Id, skill) ? null : offerId;
    }

    protected override void Fill(OfferId offerId)
    {
        previews.Fill(ViewModel.Skill, SkillOf(offerId)!, SkillIconViewModel.SkillUpgradeState.MaxLevel);
        ViewModel.CashAmount.Value = Store.CashOf(offerId)?.Amount ?? 0;
    }

    private SkillId? SkillOf(OfferId offerId) => Store.ContentOf<SkillContent>(offerId).FirstOrDefault()?.SkillId;
}
