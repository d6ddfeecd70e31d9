using Arena.Common.Metagame.Core;

namespace Arena.Common.Metagame.Entities;

public interface IPriceModel
{
    void PayPrice(Inventory inventory, IPrice price);

    /// <summary>A store price always can: the store has taken the money by then.</summary>
    bool CanPayPrice(Inventory inventory, IPrice price);
}

public static class PriceModelExtensions
{
    /// <summary>For commands with a step that may fail between this check and the payment.</summary>
    public static void RequirePayable(this IPriceModel priceModel, Inventory inventory, IPrice price)
    {
        if (!priceModel.CanPayPrice(inventory, price))
            throw new InvalidOperationException("Can't pay provided price now");
    }
}
