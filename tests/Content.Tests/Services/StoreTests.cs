/*
 * Plays purchases through the real purchaser and the local store, and checks cash, the grant
 * callback, logged events and what a later game gets back. Most tests press an offer with Buy,
 * which also answers the store's dialog; Deliver skips the dialog and hands a product straight to
 * the purchaser, as a store does when it replays one. A second stage on the same folder stands for
 * a new game with the same store, and whether it also takes over the preferences decides if that
 * game remembers what it was granted.
 */
using Arena.Common.Metagame.Services;
using Arena.Content.Texts;
using Arena.Game.Lobby;
using Arena.Game.Services;
using Arena.Game.Services.Local;
using Arena.Game.Services.Store;
using Arena.Game.UI.Offers;

namespace Arena.Content.Tests.Services;

public class StoreTests
{
    private static readonly OfferId Premium = new("Offer.Premium"), Pocketful = new("Offer.Pocketful"), Titan = new("Offer.Titan");

    /// <summary>
    /// Counts runs of the callback given to Buy, so a replay that goes round the callback leaves it
    /// alone. The test framework creates the class anew for each test, so it starts at zero.
    /// </summary>
    private int _grants;

    [Fact]
    public void What_lasts_comes_back_once_to_each_new_game()
    {
        var stage = new ServiceStage();
        var start = stage.Cash;
        Buy(stage, Premium, confirm: true);
        Buy(stage, Pocketful, confirm: true);
        Buy(stage, Titan, confirm: false);
        // Premium brings 9000 and Pocketful 1000, while the cancelled Titan adds neither cash nor
        // a grant.
        Assert.Equal((start + 10_000, 2), (stage.Cash, _grants));
        Assert.Equal("4990000", stage.Events("subscription").Single()["Price"]);
        Assert.Equal(4, stage.Events("purchase").Count);
        Assert.Equal("arena.offer.titan", stage.Events("PurchaseFailed").Single()["IAPKey"]);

        // With the preferences kept, the store's replay must not pay again: the cash stays at
        // 10,000 more than at the start.
        var again = new ServiceStage(stage.Preferences, stage.Folder);
        Assert.Equal((start + 10_000, 2), (again.Cash, again.Get<IInAppPurchaseStatsProvider>().GetCount()));

        // New preferences with the old store file: Premium's 9000 come back, Pocketful's 1000 are
        // used up and do not. The next stage takes over these preferences and must not add another
        // 9000.
        var fresh = new ServiceStage(folder: stage.Folder);
        Assert.Equal(start + 9000, fresh.Cash);
        Assert.Equal(start + 9000, new ServiceStage(fresh.Preferences, stage.Folder).Cash);
        Assert.Empty(fresh.Log.Errors.Concat(stage.Log.Errors));
    }

    /// <summary>The lobby stays open, and nothing else makes its counter look again.</summary>
    [Fact]
    public void Cash_of_a_bought_and_of_a_replayed_offer_shows_at_once()
    {
        var stage = new ServiceStage();
        var start = stage.Cash;

        Buy(stage, Premium, confirm: true);
        Assert.Equal(start + 9000, stage.Get<IInventoryDecorator>().Cash.Value);

        // Arrives without a press or a dialog, so the counter has to follow the delivery itself:
        // 9000 and then 1000 more.
        Deliver(stage, "arena.offer.chandelier");
        Assert.Equal(start + 10_000, stage.Get<IInventoryDecorator>().Cash.Value);
    }

    [Fact]
    public void A_bought_hero_who_is_hidden_when_the_store_replays_him_comes_once_he_is_back()
    {
        var first = new ServiceStage();
        Buy(first, Titan, confirm: true);

        // Starts with empty preferences, so the store replays the hero while the settings hide
        // him. The stage after it keeps these preferences but not the hiding, and there he must
        // appear with his skill.
        var hidden = new ServiceStage(folder: first.Folder, prepare: stage =>
            stage.Game.Set.Settings.GameConfig.CharacterSet.Single(hero => hero.Id == TitanHero.Id).IsHidden = true);
        Assert.False(Owns(hidden));
        Assert.True(Owns(new(hidden.Preferences, first.Folder)));

        static bool Owns(ServiceStage stage) =>
            stage.Get<ICharacterProvider>().GetObtained().Any(hero => hero.Id == TitanHero.Id && hero.HasSkill(GroundRules.Id));
    }

    [Fact]
    public void The_second_half_of_a_double_click_cannot_confirm_a_purchase()
    {
        var stage = new ServiceStage();
        var screen = new Rehearsal.ScreenReader(stage.World);
        var confirm = stage.Get<Overlays>().StoreDialog.ConfirmButton.Object;
        stage.Get<StoreOffers>().Buy(stage.Get<StoreOffers>().Find(Pocketful)!, () => _grants++);

        // After 18 frames the dialog is already shown, but its button must not yet be among those
        // that can be pressed; after 36 it must be. Checking IsActive first proves that the button
        // is held back and not merely missing.
        stage.Step(0.3f);
        Assert.True(confirm.IsActive);
        Assert.DoesNotContain(screen.Buttons(), button => button.Object == confirm);

        stage.Step(0.3f);
        Assert.Contains(screen.Buttons(), button => button.Object == confirm);
    }

    [Fact]
    public void Who_closes_the_store_dialog_buys_nothing()
    {
        var stage = new ServiceStage();
        var dialog = stage.Get<Overlays>().StoreDialog;
        stage.Get<StoreOffers>().Buy(stage.Get<StoreOffers>().Find(Pocketful)!, () => _grants++);
        // Closing has to count as a refusal: the dialog goes away and the callback does not run.
        stage.Click(dialog.CloseButton);
        Assert.Equal((false, 0), (dialog.Object.IsActive, _grants));
    }

    [Fact]
    public void A_refused_purchase_grants_nothing_and_the_next_one_grants_once()
    {
        var stage = new ServiceStage();
        var start = stage.Cash;
        stage.Faults.RefusesPurchases = true;
        Buy(stage, Pocketful, confirm: true);
        Assert.Equal(start, stage.Cash);

        stage.Faults.RefusesPurchases = false;
        // This first press is left unanswered and Buy presses again, so two requests meet one
        // confirmation. Only 1000 and one grant may come of it, and no second dialog may stay
        // open.
        stage.Get<StoreOffers>().Buy(stage.Get<StoreOffers>().Find(Pocketful)!, () => _grants++);
        Buy(stage, Pocketful, confirm: true);

        Assert.Equal((start + 1000, 1), (stage.Cash, _grants));
        Assert.False(stage.Get<Overlays>().StoreDialog.Object.IsActive);
    }

    [Fact]
    public void After_a_failure_its_own_product_is_still_granted_once_and_another_is_restored()
    {
        var stage = new ServiceStage();
        var start = stage.Cash;
        // The cancelled attempt leaves its callback behind. Titan's delivery must not run it, but
        // Premium's own late delivery must, which is why one grant is expected at the end.
        Buy(stage, Premium, confirm: false);

        Deliver(stage, "arena.offer.titan");
        Assert.Contains(stage.Get<ICharactersProvider>().ObtainedCharacters, hero => hero.Id == new CharacterId("Titan"));

        // This receipt has no payload, so the report fails.
        Deliver(stage, "arena.offer.premium");
        Assert.Equal((start + 9000, 1), (stage.Cash, _grants));
        Assert.StartsWith("Reporting a purchase", Assert.Single(stage.Log.Errors));
    }

    [Fact]
    public void Without_a_store_prices_are_the_authored_ones_and_nothing_can_be_bought()
    {
        // The fault is set before the start, so the purchaser never reaches a store in this test.
        // The prices then come from the authored data: 4.99 is half of 9.98, hence the discount of
        // 50.
        var stage = new ServiceStage(prepare: stage => stage.Faults.IsReachable = false);
        var offer = stage.Get<StoreOffers>().Find(Titan)!;
        stage.Get<StoreOffers>().Buy(offer, () => _grants++);

        Assert.Equal(("$4.99", "$9.98", 50), (offer.Price, offer.FullPrice, offer.Discount));
        Assert.False(stage.Get<Overlays>().StoreDialog.Object.IsActive);
    }

    [Fact]
    public void A_press_before_the_store_is_ready_does_not_grant_a_replayed_purchase_twice()
    {
        var first = new ServiceStage();
        Buy(first, Premium, confirm: true);
        var stage = new ServiceStage(folder: first.Folder, prepare: stage => stage.Faults.IsReachable = false);
        // Pressed while the store is away. Once it is reachable, the second Initialize replays
        // Premium from the file, and the press must not add its own 9000 to those of the replay.
        stage.Get<StoreOffers>().Buy(stage.Get<StoreOffers>().Find(Premium)!, () => _grants++);

        stage.Faults.IsReachable = true;
        stage.Get<Purchaser>().Initialize();
        stage.Step(0.1f);

        Assert.Equal(first.Cash, stage.Cash);
    }

    [Fact]
    public void A_store_that_answers_inside_the_call_still_gets_its_purchase_granted()
    {
        var stage = new ServiceStage();
        var start = stage.Cash;
        ((IStoreListener)stage.Get<Purchaser>()).OnInitialized(new InstantStore(stage));

        // Here ProcessPurchase runs before InitiatePurchase has returned, so whatever the grant
        // depends on must be in place before the store is called.
        stage.Get<StoreOffers>().Buy(stage.Get<StoreOffers>().Find(Pocketful)!, () => _grants++);

        Assert.Equal((start + 1000, 1), (stage.Cash, _grants));
    }

    /// <summary>
    /// One text that is no JSON at all, and one that parses but holds a null, an entry without
    /// fields and an unknown product.
    /// </summary>
    [Theory]
    [InlineData("{ broken")]
    [InlineData("""[null, {}, { "ProductId": "unknown" }]""")]
    public void A_broken_file_does_not_close_the_store(string file)
    {
        var stage = new ServiceStage(prepare: stage => stage.Folder.Write(LocalStore.FileName, file));
        Buy(stage, Titan, confirm: true);

        Assert.Equal(1, _grants);
        Assert.Empty(stage.Log.Errors);
    }

    [Fact]
    public void A_file_that_could_not_be_read_at_the_start_keeps_its_purchases()
    {
        var first = new ServiceStage();
        Buy(first, Premium, confirm: true);
        var file = first.Folder.Read(LocalStore.FileName)!;
        first.Folder.Write(LocalStore.FileName, "{ unreadable for now");
        var second = new ServiceStage(folder: first.Folder);
        // The good file returns only after the second game has started from the unreadable one.
        // Its purchase of Titan must be added to Premium in the file, not replace it, so the last
        // game counts 2.
        first.Folder.Write(LocalStore.FileName, file);
        Buy(second, Titan, confirm: true);

        Assert.Equal(2, new ServiceStage(folder: first.Folder).Get<IInAppPurchaseStatsProvider>().GetCount());
    }

    /// <summary>
    /// Both lists are sorted and compared whole, so a missing, a surplus and a doubled name fail
    /// alike.
    /// </summary>
    [Fact]
    public void Every_product_has_a_name_in_the_dialog() => Assert.Equal(
        ProgressConfig.Create().InAppPurchaseSet.Select(purchase => $"{purchase.ProductId}").Order(), ServiceTexts.Products.Order());

    /// <summary>
    /// Copies the store's product with an empty JSON object as receipt and calls the listener
    /// directly. The id must be known to the local store.
    /// </summary>
    private static void Deliver(ServiceStage stage, string productId) =>
        ((IStoreListener)stage.Get<Purchaser>()).ProcessPurchase(stage.Get<LocalStore>().FindProduct(productId)! with { Receipt = "{}" });

    /// <summary>
    /// Needs the dialog to open at once, since AnswerStore fails on a button that is not shown.
    /// </summary>
    private void Buy(ServiceStage stage, OfferId offer, bool confirm)
    {
        stage.Get<StoreOffers>().Buy(stage.Get<StoreOffers>().Find(offer)!, () => _grants++);
        stage.AnswerStore(confirm);
    }

    private sealed class InstantStore(ServiceStage stage) : IStoreController
    {
        public StoreProduct? FindProduct(string id) => stage.Get<LocalStore>().FindProduct(id);
        public void InitiatePurchase(StoreProduct product) => Deliver(stage, product.Id);
    }
}
