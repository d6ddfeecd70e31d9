namespace Arena.Common.Metagame.Configuration;

public interface IOfferConfiguration
{
    /// <summary>Always on sale, so that the saved game need not hold it.</summary>
    bool IsConstant(OfferId offerId);

    IPrice GetPrice(OfferId offerId);
    ContentPackId GetContentPack(OfferId offerId);

    /// <summary>The offer sold through this store product, if any.</summary>
    OfferId? FindByInAppProductId(InAppProductId inAppProductId);
}

public interface IInAppPurchaseConfiguration
{
    InAppProductId GetProductId(InAppPurchaseId inAppPurchaseId);
    InAppPurchase GetPurchase(InAppPurchaseId inAppPurchaseId);
    IReadOnlyList<InAppPurchase> GetAllPurchases();
}

public interface IShopConfiguration
{
    /// <summary>In the order of the shop.</summary>
    IReadOnlyList<OfferId> GetAllProducts();
}

public interface IShopProductConfiguration
{
    SpriteAssetId GetIconId(OfferId offerId);
    SpriteAssetId GetContentPreviewId(OfferId offerId);
}

public interface IStarterPackOfferConfiguration
{
    /// <summary>Null while there is no starter pack.</summary>
    OfferId? OfferId { get; }

    int AvailableDurationHours { get; }
    int AvailableOnLevel { get; }
}

public interface IPromoCharactersConfiguration
{
    bool HasOffer(int campaignLevel);
    OfferId GetOfferId(int campaignLevel);

    /// <summary>The hero is kept secret until the offer is made.</summary>
    bool IsOfferCharacterHidden(int campaignLevel);
}
