namespace Arena.Common.Metagame.Configuration;

public static class InAppPurchaseExtensions
{
    /// <summary>The store purchase through which a price is paid; nothing for a price in resources.</summary>
    public static InAppPurchase? FindPurchase(this IInAppPurchaseConfiguration configuration, IPrice price) =>
        price is InAppPurchasePrice { PurchaseId: var purchaseId } ? configuration.GetPurchase(purchaseId) : null;
}
