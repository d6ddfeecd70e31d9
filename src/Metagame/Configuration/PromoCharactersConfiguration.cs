using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public sealed class PromoCharactersConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IPromoCharactersConfiguration
{
    // Without its hero a promotion is none, whatever else is in the offer.
    private IEnumerable<PromoCharacterConfig> Promotions =>
        Config.PromoCharacterSet.Where(entry => Config.GetSoldContents(entry.OfferId).OfType<CharacterContent>().Any());

    public bool HasOffer(int campaignLevel) =>
        Promotions.SingleOrDefault(entry => entry.CampaignLevel == campaignLevel) is not null;

    public OfferId GetOfferId(int campaignLevel) => Find(campaignLevel).OfferId;
    public bool IsOfferCharacterHidden(int campaignLevel) => Find(campaignLevel).IsCharacterHidden;

    private PromoCharacterConfig Find(int campaignLevel) =>
        Promotions.GetSingle(entry => entry.CampaignLevel == campaignLevel, "for campaign level", campaignLevel);
}
