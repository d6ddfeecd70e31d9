namespace Arena.Common.Metagame.Entities;

/// <summary>What the store knows of a subscription.</summary>
public interface ISubscriptionInfoProvider
{
    /// <summary>In universal time.</summary>
    DateTime GetPurchaseDate(InAppProductId productId);
}
