/*
 * Lists what the shop sells. The shop configuration gives the offer ids and their order, the offer
 * set gives the offer for each id, and ShopProduct joins that offer with the product
 * configuration.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class ShopService(
    IGameStateStorage gameStateStorage,
    IShopConfiguration shopConfiguration,
    IShopProductConfiguration shopProductConfiguration,
    IOfferConfiguration offerConfiguration,
    IDateTimeProvider dateTimeProvider) : IShopService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly IShopConfiguration _shopConfiguration = AssertUtils.NotNull(shopConfiguration);
    private readonly IShopProductConfiguration _shopProductConfiguration = AssertUtils.NotNull(shopProductConfiguration);
    private readonly IOfferConfiguration _offerConfiguration = AssertUtils.NotNull(offerConfiguration);
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.NotNull(dateTimeProvider);

    public IReadOnlyList<ShopProduct> GetProducts()
    {
        // One set serves the whole list, so the products are all built from the same saved state.
        var offers = new OfferSet(_gameStateStorage.Get().OfferSet, _offerConfiguration, _dateTimeProvider);
        // The spread runs the query at once: the caller gets a finished list, not a query that
        // looks up offers later.
        return [.. _shopConfiguration.GetAllProducts()
            .Select(offerId => new ShopProduct(offers.Get(offerId), _shopProductConfiguration))];
    }
}
