using Arena.Common.Metagame.Configuration.Assets;
using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Utils;

namespace Arena.Common.Metagame.Configuration;

public sealed class ShopConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IShopConfiguration
{
    public IReadOnlyList<OfferId> GetAllProducts() => [.. Config.ShopProductSet.Select(product => product.OfferId)];
}
