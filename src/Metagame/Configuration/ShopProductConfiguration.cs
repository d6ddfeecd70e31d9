using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public sealed class ShopProductConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IShopProductConfiguration
{
    public SpriteAssetId GetIconId(OfferId offerId) => Find(offerId).IconId;
    public SpriteAssetId GetContentPreviewId(OfferId offerId) => Find(offerId).ContentPreviewId;

    private ShopProductConfig Find(OfferId offerId)
    {
        AssertUtils.NotEmpty(offerId);
        return Config.ShopProductSet.GetSingle(product => product.OfferId == offerId, "with offer id", offerId);
    }
}
