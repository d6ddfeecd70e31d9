/*
 * Sells offers and restores store purchases against the saved game. An offer id leads to a price
 * and a content pack in the configuration, while the mark that it was accepted belongs to the
 * offer set, which GetOffers builds anew over the saved state. Buy and RestoreContent both grant
 * content and then accept the offer inside one Change. Buy also takes the price; RestoreContent
 * relies on CanRestoreContent to stop a second grant.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class OfferService(
    IGameStateStorage gameStateStorage,
    IContentModel contentModel,
    IPriceModel priceModel,
    IOfferConfiguration offerConfiguration,
    IContentPackConfiguration contentPackConfiguration,
    IInAppPurchaseConfiguration inAppPurchaseConfiguration,
    IRandomService randomService,
    IDateTimeProvider dateTimeProvider) : IOfferService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly IContentModel _contentModel = AssertUtils.NotNull(contentModel);
    private readonly IPriceModel _priceModel = AssertUtils.NotNull(priceModel);
    private readonly IOfferConfiguration _offerConfiguration = AssertUtils.NotNull(offerConfiguration);
    private readonly IContentPackConfiguration _contentPackConfiguration = AssertUtils.NotNull(contentPackConfiguration);
    private readonly IInAppPurchaseConfiguration _inAppPurchaseConfiguration = AssertUtils.NotNull(inAppPurchaseConfiguration);
    private readonly IRandomService _randomService = AssertUtils.NotNull(randomService);
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.NotNull(dateTimeProvider);

    public bool CanBuy(OfferId offerId)
    {
        AssertUtils.NotEmpty(offerId);
        // An offer that is missing from the set gives false here, before any price is looked at.
        return GetOffers(_gameStateStorage.Get()).Find(offerId) is { } offer
            && _priceModel.CanPayPrice(_gameStateStorage.GetInventory(), offer.Price);
    }

    public void Buy(OfferId offerId)
    {
        AssertUtils.NotEmpty(offerId);
        _gameStateStorage.Change(game =>
        {
            var offers = GetOffers(game.State);
            var price = offers.Get(offerId).Price;
            // The check comes before the draw, the payment and the grant, so a refusal here leaves
            // none of them done.
            _priceModel.RequirePayable(game.Inventory, price);
            // Drawn once and kept, because another call could draw other items from a random pack.
            var content = GetContent(offerId);
            _priceModel.PayPrice(game.Inventory, price);
            _contentModel.ApplyContent(game, content.Select(item => item.Content));
            offers.Accept(offerId);
        });
    }

    public IReadOnlyList<ContentItem> GetContent(OfferId offerId)
    {
        AssertUtils.NotEmpty(offerId);
        var packId = _offerConfiguration.GetContentPack(offerId);
        return new ContentPack(packId, _contentPackConfiguration, _randomService).DropContent();
    }

    public bool CanRestoreContent(InAppProductId inAppProductId)
    {
        AssertUtils.NotEmpty(inAppProductId);
        var offerId = _offerConfiguration.FindByInAppProductId(inAppProductId);
        if (offerId is null) return false;
        // Three things must hold: the offer's price belongs to a known store purchase, that
        // purchase is not consumable, and the offer is not accepted yet. After one restore the
        // offer is accepted, so the same product gives false the next time.
        var purchase = _inAppPurchaseConfiguration.FindPurchase(_offerConfiguration.GetPrice(offerId));
        return purchase is not null
            && purchase.Type != InAppPurchaseType.Consumable
            && !GetOffers(_gameStateStorage.Get()).IsAccepted(offerId);
    }

    public void RestoreContent(InAppProductId inAppProductId)
    {
        // Checked before Change starts, so a refused product alters nothing. This call also
        // rejects an empty id.
        if (!CanRestoreContent(inAppProductId))
            throw new InvalidOperationException(
                $"Can't apply offer content for in-app product with id {inAppProductId}");

        _gameStateStorage.Change(game =>
        {
            // CanRestoreContent has just found an offer for this product, so the result is not
            // null.
            var offerId = _offerConfiguration.FindByInAppProductId(inAppProductId)!;

            // Without that part it would count as delivered. The store replays it at the next start.
            if (_contentPackConfiguration.GetHiddenDrop(_offerConfiguration.GetContentPack(offerId)).Count > 0)
                throw new InvalidOperationException($"The offer {offerId} waits for what is hidden now");
            // No price is taken, as the store already reports the product as owned.
            _contentModel.ApplyContent(game, GetContent(offerId).Select(item => item.Content));

            // An offer that this game never made must be known to it before it can count as accepted.
            var offers = GetOffers(game.State);
            offers.Add(new(new OfferState { Id = offerId }, _offerConfiguration, _dateTimeProvider));
            offers.Accept(offerId);
        });
    }

    /// <summary>
    /// The set is thrown away after use; what lasts is the state it is built on.
    /// </summary>
    private OfferSet GetOffers(GameState state) => new(state.OfferSet, _offerConfiguration, _dateTimeProvider);
}
