/*
 * Checks buying, restoring and promoting offers against a full TestGame, whose services share one
 * saved state and one hand-turned clock. The expected numbers come from TestConfig: a new game has
 * 100 cash, the Bargain costs 60 and its pack pays 500. Time moves only when a test sets UtcNow,
 * and campaign-bound offers need CompleteLevel first, because the starter pack and the Titan
 * promotion both start at level 2.
 */
using static Arena.Common.Metagame.Tests.Expect;
using static Arena.Common.Metagame.Tests.TestConfig;

namespace Arena.Common.Metagame.Tests.Services;

public class OfferServiceTests
{
    private static readonly OfferId Bargain = new("Bargain"), Starter = new("Starter");
    /// <summary>
    /// xUnit builds the class anew for each test, so a changed config or balance can't leak into
    /// the next one.
    /// </summary>
    private readonly TestGame _game = TestGame.New();

    [Fact]
    public void A_purchase_is_paid_granted_and_logged()
    {
        _game.Offers.Buy(Bargain);
        // 100 - 60 + 500 = 540.
        Assert.Equal(540, _game.Cash);
        _game.UtcNow += TimeSpan.FromHours(1);
        _game.Offers.Buy(Bargain);

        var entry = _game.State.OfferSet.AcceptLog[Bargain];
        Assert.Equal((2, _game.UtcNow), (entry.Count, entry.LastTimestamp));
        // A constant offer such as Bargain is logged when bought but gets no entry in the state's
        // offer list.
        Assert.Empty(_game.State.OfferSet.Offers);
        Assert.True(_game.Offers.CanBuy(new("Coins")));
    }

    [Fact]
    public void A_purchase_that_cannot_be_delivered_costs_nothing()
    {
        // With DropAll off the pack has to be drawn, but it has no DropCountSet to draw by. The
        // purchase must fail before the 60 cash is taken.
        _game.Config.Config.ContentPackSet.Single(pack => pack.Id == new ContentPackId("Coins")).DropAll = false;
        Assert.Throws<InvalidOperationException>(() => _game.Offers.Buy(Bargain));
        Assert.Equal(100, _game.Cash);

        // 50 cash is left, less than the price of 60. The pack is still broken, so the message
        // also shows that the price is refused first.
        _game.Inventory.AddCash(new(-50));
        AssertFails("Can't pay provided price now", () => _game.Offers.Buy(Bargain));
        AssertFails("Can't find offer with id Starter", () => _game.Offers.Buy(Starter));
    }

    [Theory]
    [InlineData("android.titan")]
    [InlineData("android.starter")]
    public void What_the_store_says_is_owned_is_granted_once(string product)
    {
        var id = new InAppProductId(product);
        Assert.True(_game.Offers.CanRestoreContent(id));
        _game.Offers.RestoreContent(id);

        // The restart proves that the ownership was saved and not just held in memory.
        var game = _game.Restart();
        Assert.False(game.Offers.CanRestoreContent(id));
        AssertFails($"Can't apply offer content for in-app product with id {product}", () => game.Offers.RestoreContent(id));
        game.Campaign.CompleteLevel();
        game.StarterPack.TryActivate();
        // Restoring the starter product uses up the starter offer; restoring Titan leaves it open
        // at level 2.
        Assert.Equal(product != "android.starter", game.StarterPack.IsAvailable());
    }

    [Fact]
    public void Consumed_and_unknown_products_are_never_restored()
    {
        Assert.False(_game.Offers.CanRestoreContent(new("android.coins")));
        // This product is configured as a subscription, and no offer is priced with it.
        Assert.False(_game.Offers.CanRestoreContent(new("android.premium")));
    }

    [Fact]
    public void The_starter_pack_is_offered_once_and_for_a_day()
    {
        _game.StarterPack.TryActivate();
        // Level 1 is below AvailableOnLevel, so TryActivate added nothing that could be marked as
        // shown.
        AssertFails("Can't find offer with id Starter", _game.StarterPack.SetOfferShown);

        _game.Campaign.CompleteLevel();
        _game.StarterPack.TryActivate();
        _game.StarterPack.SetOfferShown();
        Assert.True(_game.StarterPack.IsAvailable() && _game.StarterPack.Get().IsForciblyShown);
        Assert.Equal(TimeSpan.FromHours(24), _game.StarterPack.Get().RemainingTime);

        // Exactly 24 hours later the offer is already over, and a second TryActivate doesn't
        // restart it.
        _game.UtcNow += TimeSpan.FromHours(24);
        _game.StarterPack.TryActivate();
        Assert.False(_game.StarterPack.IsAvailable());

        // Availability follows the clock: at 23 hours the same offer is open again, so the
        // purchase below is what closes it.
        _game.UtcNow -= TimeSpan.FromHours(1);
        Assert.True(_game.StarterPack.IsAvailable());
        _game.Offers.Buy(Starter);
        Assert.False(_game.StarterPack.IsAvailable());
        Assert.True(_game.State.IsNoAdsPurchased);
    }

    [Fact]
    public void The_shop_lists_offers_with_their_pictures()
    {
        var product = Assert.Single(_game.Shop.GetProducts());
        Assert.Equal(("Coins", "coins.icon"), (product.OfferId, product.IconId));
        Assert.IsType<InAppPurchasePrice>(product.Price);
    }

    [Fact]
    public void A_promoted_hero_is_neither_lent_nor_sold_to_his_owner()
    {
        _game.Campaign.CompleteLevel();
        Assert.True(_game.Promo.CanTryOffer());
        _game.Promo.TryOffer();
        // A lent Titan doesn't count as owned, so he can still be sold.
        Assert.True(_game.Promo.CanOffer(2));

        _game.Offers.RestoreContent(new("android.titan"));
        Assert.False(_game.Promo.CanOffer(2) || _game.Promo.CanTryOffer());
    }

    [Fact]
    public void Levels_without_a_promotion_say_so()
    {
        // Level 2 leads to the offer Titan, and its content pack holds the character.
        Assert.Equal(Titan, _game.Promo.GetOfferCharacter(2));
        Assert.False(_game.Promo.CanTryOffer());
        AssertFails("Can't get promo character offer for campaign level 1", _game.Promo.TryOffer);
    }
}
