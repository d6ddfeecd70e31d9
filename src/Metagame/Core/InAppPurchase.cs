using Newtonsoft.Json;

namespace Arena.Common.Metagame.Core;

/// <summary>One purchase of the application store.</summary>
public sealed class InAppPurchase
{
    // Part of the JSON form under these very names, unlike any other private field.
    [JsonProperty("iOsId")] private string? _iOsId;
    [JsonProperty("androidId")] private string? _androidId;

    public InAppPurchase()
    {
    }

    public InAppPurchase(
        InAppPurchaseId id, InAppPurchaseType type, double priceUSD, double discount, string iOsId, string androidId)
    {
        Id = id;
        Type = type;
        PriceUSD = priceUSD;
        Discount = discount;
        _iOsId = iOsId;
        _androidId = androidId;
    }

    public InAppPurchaseId Id { get; private set; } = new(null);
    public InAppPurchaseType Type { get; private set; }

    /// <summary>Shown when the store names no price of its own.</summary>
    public double PriceUSD { get; private set; }

    /// <summary>A fraction: 0.5 is half off.</summary>
    public double Discount { get; private set; }

    public InAppProductId ProductId => new(_androidId);
}
