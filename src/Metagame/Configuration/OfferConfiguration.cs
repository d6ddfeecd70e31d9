using Arena.Common.Metagame.Configuration.Assets;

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

public sealed class StarterPackOfferConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IStarterPackOfferConfiguration
{
    public OfferId? OfferId => Config.StarterPackOffer.Offer is var offerId && Config.IsOnSale(offerId) ? offerId : null;
    public int AvailableDurationHours => Config.StarterPackOffer.AvailableDurationHours;
    public int AvailableOnLevel => Config.StarterPackOffer.AvailableOnLevel;
}
