/*
 * Wraps R3's property, which stores the value and skips equal ones, and routes each notification
 * through Tell. There, outdated values are dropped and a subscriber's exception is caught by
 * Delivery.
 */
using R3;

namespace Arena.Engine.Reactive;

public class ReactiveProperty<T> : IReactiveProperty<T>, IDisposable
{
    private readonly R3.ReactiveProperty<T> _source;
    private readonly IEqualityComparer<T> _comparer;

    public ReactiveProperty(T value, IEqualityComparer<T>? comparer = null)
    {
        // Source and Tell must share one comparer, or they would disagree on what counts as
        // changed.
        _comparer = comparer ?? EqualityComparer<T>.Default;
        _source = new R3.ReactiveProperty<T>(value, _comparer);
    }

    public T Value
    {
        get => _source.Value;
        set => _source.Value = value;
    }

    /// <summary>
    /// OnNext skips the comparison that the setter makes.
    /// </summary>
    public void ForceNotify() => _source.OnNext(_source.Value);

    public IDisposable Subscribe(IObserver<T> observer) =>
        _source.Subscribe((Property: this, To: observer), static (value, state) => state.Property.Tell(state.To, value),
            static (_, state) => state.To.OnCompleted());

    public void Dispose()
    {
        _source.Dispose();
        GC.SuppressFinalize(this);
    }

    public override string ToString() => Value?.ToString() ?? "";

    // A subscriber who sets the value has told everybody the newer one by the time the older reaches those behind him.
    private void Tell(IObserver<T> subscriber, T value)
    {
        // If the first subscriber answers 1 by setting 2, the second hears 2, and the 1 that
        // follows is dropped.
        if (_comparer.Equals(value, Value)) Delivery.Tell(subscriber, value);
    }
}
