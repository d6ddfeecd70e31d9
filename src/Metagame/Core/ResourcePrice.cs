namespace Arena.Common.Metagame.Core;

public interface IPrice
{
    /// <summary>Nothing needs to be paid.</summary>
    bool IsZero { get; }
}

public sealed class ResourcePrice(IResource[] resources) : IPrice
{
    public static readonly ResourcePrice Zero = new([]);

    public IResource[] Resources { get; private set; } = AssertUtils.NotNull(resources);
    public bool IsZero => Resources.Length == 0;

    /// <summary>The part of the price that is paid in this kind, or nothing.</summary>
    public T? FindResource<T>() where T : class, IResource => Resources.OfType<T>().FirstOrDefault();
}

/// <summary>Paid in the application store, never from the inventory.</summary>
public sealed class InAppPurchasePrice : IPrice
{
    public static readonly InAppPurchasePrice Zero = new();

    public InAppPurchasePrice(InAppPurchaseId purchaseId)
    {
        AssertUtils.NotEmpty(purchaseId);
        PurchaseId = purchaseId;
    }

    private InAppPurchasePrice()
    {
    }

    public InAppPurchaseId PurchaseId { get; private set; } = new(null);
    public bool IsZero => PurchaseId == null;
}
