namespace Arena.Common.Metagame.Entities;

public static class PriceModelExtensions
{
    /// <summary>For commands with a step that may fail between this check and the payment.</summary>
    public static void RequirePayable(this IPriceModel priceModel, Inventory inventory, IPrice price)
    {
        if (!priceModel.CanPayPrice(inventory, price))
            throw new InvalidOperationException("Can't pay provided price now");
    }
}
