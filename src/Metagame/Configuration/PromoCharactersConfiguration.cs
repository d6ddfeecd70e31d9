using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public sealed class PromoCharactersConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IPromoCharactersConfiguration
{
    public bool HasOffer(int campaignLevel) =>
        Config.PromoCharacterSet.SingleOrDefault(entry => entry.CampaignLevel == campaignLevel) is not null;

    public OfferId GetOfferId(int campaignLevel) => Find(campaignLevel).OfferId;
    public bool IsOfferCharacterHidden(int campaignLevel) => Find(campaignLevel).IsCharacterHidden;

    private PromoCharacterConfig Find(int campaignLevel) =>
        Config.PromoCharacterSet
            .GetSingle(entry => entry.CampaignLevel == campaignLevel, "for campaign level", campaignLevel);
}
