namespace Arena.Common.Metagame.Configuration;

public sealed class InAppPurchaseConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IInAppPurchaseConfiguration
{
    public InAppProductId GetProductId(InAppPurchaseId inAppPurchaseId) => GetPurchase(inAppPurchaseId).ProductId;

    public InAppPurchase GetPurchase(InAppPurchaseId inAppPurchaseId)
    {
        AssertUtils.NotEmpty(inAppPurchaseId);
        return Config.InAppPurchaseSet
            .GetSingle(purchase => purchase.Id == inAppPurchaseId, "with in-app purchase id", inAppPurchaseId);
    }

    public IReadOnlyList<InAppPurchase> GetAllPurchases() => [.. Config.InAppPurchaseSet];
}
