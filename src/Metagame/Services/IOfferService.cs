using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public interface IOfferService
{
    bool CanBuy(OfferId offerId);

    /// <summary>For a store price, called once the store has taken the payment.</summary>
    void Buy(OfferId offerId);

    /// <summary>A new draw on each call, unless the offer's pack gives everything.</summary>
    IReadOnlyList<ContentItem> GetContent(OfferId offerId);

    bool CanRestoreContent(InAppProductId inAppProductId);

    /// <summary>Grants, once, what the store says the player owns.</summary>
    void RestoreContent(InAppProductId inAppProductId);
}

public interface IShopService
{
    IReadOnlyList<ShopProduct> GetProducts();
}

public interface IStarterPackOfferService
{
    bool IsAvailable();
    Offer Get();

    /// <summary>Makes the offer once the campaign is far enough. It is never made twice.</summary>
    void TryActivate();

    void SetOfferShown();
}

/// <summary>Heroes that certain campaign levels promote: lent before the level, sold after it.</summary>
public interface IPromoCharactersService
{
    /// <summary>False also while the hero is hidden.</summary>
    bool HasOffer(int campaignLevel);

    OfferId GetOffer(int campaignLevel);
    CharacterId GetOfferCharacter(int campaignLevel);
    bool IsOfferCharacterHidden(int campaignLevel);

    /// <summary>False also when the player owns the promoted hero for good.</summary>
    bool CanOffer(int campaignLevel);

    /// <summary>The same for the level to play next.</summary>
    bool CanTryOffer();

    /// <summary>Lends the hero of the current level, with the skills of its offer. It is not selected yet.</summary>
    void TryOffer();
}

public interface IPriceService
{
    bool CanPay(IPrice price);
}
