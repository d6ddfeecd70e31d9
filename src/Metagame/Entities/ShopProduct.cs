/*
 * Pairs an offer with the icon and preview configured under the same offer id. The price comes
 * from the offer, and the pictures are looked up anew on each read.
 */
namespace Arena.Common.Metagame.Entities;

/// <summary>An offer with its pictures.</summary>
public sealed class ShopProduct(Offer offer, IShopProductConfiguration shopProductConfiguration)
{
    private readonly Offer _offer = AssertUtils.NotNull(offer);
    private readonly IShopProductConfiguration _shopProductConfiguration = AssertUtils.NotNull(shopProductConfiguration);

    public OfferId OfferId => _offer.Id;
    public IPrice Price => _offer.Price;
    public SpriteAssetId IconId => _shopProductConfiguration.GetIconId(OfferId);
    public SpriteAssetId ContentPreviewId => _shopProductConfiguration.GetContentPreviewId(OfferId);
}
