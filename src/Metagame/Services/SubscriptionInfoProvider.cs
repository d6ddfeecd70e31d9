using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

/// <summary>Everybody is subscribed without buying anything, so the subscription counts from now on.</summary>
public sealed class SubscriptionInfoProvider(IDateTimeProvider dateTimeProvider) : ISubscriptionInfoProvider
{
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.NotNull(dateTimeProvider);

    public DateTime GetPurchaseDate(InAppProductId productId) => _dateTimeProvider.UtcNow;
}
