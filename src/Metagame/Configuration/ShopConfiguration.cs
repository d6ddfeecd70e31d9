namespace Arena.Common.Metagame.Configuration;

public sealed class ShopConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IShopConfiguration
{
    public IReadOnlyList<OfferId> GetAllProducts() =>
        [.. Config.ShopProductSet.Select(product => product.OfferId).Where(Config.IsOnSale)];
}
