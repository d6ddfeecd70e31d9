using Arena.Engine.Reactive;

namespace Arena.Common.Metagame.Core;

/// <summary>
/// Amounts are not kept above zero here: whoever takes something asks first whether there is enough.
/// </summary>
public abstract class Resource(int amount) : IResource
{
    private ReactiveProperty<int> _amount = new(amount);

    /// <summary>Written only when a saved resource is read back.</summary>
    public int Amount
    {
        get => _amount.Value;
        private set => _amount = new(value);
    }

    public static IResource Add(IResource a, IResource b)
    {
        RequireMatch(a, b, "added");
        return Create(a, a.Amount + b.Amount);
    }

    public static IResource Subtract(IResource a, IResource b)
    {
        RequireMatch(a, b, "subtracted");
        return Create(a, a.Amount - b.Amount);
    }

    public static int Compare(IResource a, IResource b)
    {
        RequireMatch(a, b, "compared");
        return a.Amount.CompareTo(b.Amount);
    }

    /// <summary>A new resource of the prototype's kind and id.</summary>
    public static IResource Create(IResource resourcePrototype, int amount)
    {
        var resource = (Resource)AssertUtils.NotNull(resourcePrototype).Clone();
        resource.SetAmount(amount);
        return resource;
    }

    public abstract bool IsMatch(IResource? other);
    public abstract Resource Clone();
    IResource ICloneable<IResource>.Clone() => Clone();

    public IDisposable Subscribe(IObserver<int> observer) => _amount.Subscribe(observer);
    public override int GetHashCode() => Amount;

    protected void SetAmount(int value) => _amount.Value = value;

    private static void RequireMatch(IResource a, IResource b, string verb)
    {
        AssertUtils.NotNull(a);
        AssertUtils.NotNull(b);
        if (!a.IsMatch(b)) throw new ArgumentException($"Only matchable resources can be {verb}.");
    }
}

/// <summary>Changing a resource in place, by another of the same kind.</summary>
public abstract class Resource<TSelf>(int amount) : Resource(amount) where TSelf : Resource<TSelf>
{
    public void Add(TSelf other) => SetAmount(Add(this, other).Amount);
    public void Subtract(TSelf other) => SetAmount(Subtract(this, other).Amount);
    public int Compare(TSelf other) => Compare(this, other);
}
