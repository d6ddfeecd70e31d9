using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Entities;
using Arena.Common.Metagame.Utils;

namespace Arena.Common.Metagame.Services;

/// <summary>Everybody is subscribed without buying anything, so the subscription counts from now on.</summary>
public sealed class SubscriptionInfoProvider(IDateTimeProvider dateTimeProvider) : ISubscriptionInfoProvider
{
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.NotNull(dateTimeProvider);

    public DateTime GetPurchaseDate(InAppProductId productId) => _dateTimeProvider.UtcNow;
}
