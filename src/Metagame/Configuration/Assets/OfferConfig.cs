namespace Arena.Common.Metagame.Configuration.Assets;

public sealed class OfferSetConfig : ListAsset<OfferConfig>;

public sealed class OfferConfig
{
    public required OfferId Id { get; set; }

    /// <summary>Always on sale. Any other offer can only be bought once the game has given it to the player.</summary>
    public bool IsConstant { get; set; }

    public required ContentPackId ContentPackId { get; set; }
    public required IPrice Price { get; set; }
}

/// <summary>In the order of the shop.</summary>
public sealed class ShopProductSetConfig : ListAsset<ShopProductConfig>;

public sealed class ShopProductConfig
{
    public required OfferId OfferId { get; set; }
    public SpriteAssetId IconId { get; set; } = new(null);
    public SpriteAssetId ContentPreviewId { get; set; } = new(null);
}

/// <summary>The catalogue of the application store.</summary>
public sealed class InAppPurchaseSetConfig : ListAsset<InAppPurchase>;

public sealed class StarterPackOfferConfig
{
    public int AvailableDurationHours { get; set; } = 24;

    /// <summary>From this level on.</summary>
    public int AvailableOnLevel { get; set; } = 1;

    public OfferId Offer { get; set; } = new(null);
}
