namespace Arena.Content.Progress;

/// <summary>One product of the application store with what it gives. Purchase, offer and pack share its id.</summary>
internal sealed record StoreOffer(string Id, double PriceUsd, params IContent[] Contents)
{
    public InAppPurchaseType Type { get; init; } = InAppPurchaseType.NonConsumable;

    /// <summary>A fraction.</summary>
    public double Discount { get; init; }

    /// <summary>Only the starter pack is not: nothing in the game hands out any other offer, and without that it can't be bought.</summary>
    public bool IsConstant { get; init; } = true;

    private string ProductId => "arena." + Id.ToLowerInvariant();

    public InAppPurchase ToPurchase() => new(new(Id), Type, PriceUsd, Discount, ProductId, ProductId);
    public OfferConfig ToOffer() => new() { Id = new(Id), ContentPackId = new(Id), Price = Grants.StorePrice(Id), IsConstant = IsConstant };
    public ContentPackConfig ToPack() => Grants.Pack(new(Id), Contents);
}
