using Arena.Common.Metagame.Configuration.Assets;
using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Utils;

namespace Arena.Common.Metagame.Configuration;

public sealed class OfferConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IOfferConfiguration
{
    public bool IsConstant(OfferId offerId) => Find(offerId).IsConstant;
    public IPrice GetPrice(OfferId offerId) => Find(offerId).Price;
    public ContentPackId GetContentPack(OfferId offerId) => Find(offerId).ContentPackId;

    public OfferId? FindByInAppProductId(InAppProductId inAppProductId)
    {
        AssertUtils.NotEmpty(inAppProductId);
        var purchase = Config.InAppPurchaseSet.FirstOrDefault(purchase => purchase.ProductId == inAppProductId);
        if (purchase is null) return null;
        return Config.OfferSet
            .FirstOrDefault(offer => offer.Price is InAppPurchasePrice price && price.PurchaseId == purchase.Id)?.Id;
    }

    private OfferConfig Find(OfferId offerId)
    {
        AssertUtils.NotEmpty(offerId);
        return Config.OfferSet.GetSingle(offer => offer.Id == offerId, "with id", offerId);
    }
}

public sealed class InAppPurchaseConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IInAppPurchaseConfiguration
{
    public InAppProductId GetProductId(InAppPurchaseId inAppPurchaseId) => GetPurchase(inAppPurchaseId).ProductId;

    public InAppPurchase GetPurchase(InAppPurchaseId inAppPurchaseId)
    {
        AssertUtils.NotEmpty(inAppPurchaseId);
        return Config.InAppPurchaseSet
            .GetSingle(purchase => purchase.Id == inAppPurchaseId, "with in-app purchase id", inAppPurchaseId);
    }

    public IReadOnlyList<InAppPurchase> GetAllPurchases() => [.. Config.InAppPurchaseSet];
}

public sealed class StarterPackOfferConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IStarterPackOfferConfiguration
{
    public OfferId OfferId => Config.StarterPackOffer.Offer;
    public int AvailableDurationHours => Config.StarterPackOffer.AvailableDurationHours;
    public int AvailableOnLevel => Config.StarterPackOffer.AvailableOnLevel;
}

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
