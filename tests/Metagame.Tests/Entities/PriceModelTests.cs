using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Tests.Entities;

public class PriceModelTests
{
    private readonly InventoryState _state = new() { Cash = new(10), Chests = [new(new("Wood"), 1)] };
    private readonly PriceModel _prices = new(new ResourceModel());

    public static readonly TheoryData<IPrice, bool> Prices = new()
    {
        { ResourcePrice.Zero, true },
        { new InAppPurchasePrice(new("pack")), true },
        { new ResourcePrice([new Cash(10), new ChestSet(new("Wood"), 1)]), true },
        { new ResourcePrice([new Cash(6), new Cash(6)]), false },
        { new ResourcePrice([new Cash(5), new CharacterShards(new("Lynx"), 1)]), false },
    };

    [Theory, MemberData(nameof(Prices))]
    public void A_price_is_paid_whole_or_not_at_all(IPrice price, bool isPayable)
    {
        var inventory = new Inventory(_state);
        Assert.Equal(isPayable, _prices.CanPayPrice(inventory, price));
        if (isPayable)
        {
            _prices.PayPrice(inventory, price);
            Assert.True(_state.Cash.Amount >= 0);
            return;
        }
        Assert.Equal("Can't pay provided price now",
            Assert.Throws<InvalidOperationException>(() => _prices.PayPrice(inventory, price)).Message);
        Assert.Equal(10, _state.Cash.Amount);
    }

    [Fact]
    public void Each_id_has_one_entry_that_stays_at_zero()
    {
        var inventory = new Inventory(_state);
        _prices.PayPrice(inventory, new ResourcePrice([new ChestSet(new("Wood"), 1)]));
        inventory.AddChests(new(new("Gold"), 2));
        Assert.Equal([("Wood", 0), ("Gold", 2)], _state.Chests.Select(chests => ((string?)chests.ChestId, chests.Amount)));
    }
}
