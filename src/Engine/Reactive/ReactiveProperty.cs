using R3;

namespace Arena.Engine.Reactive;

public class ReactiveProperty<T> : IReactiveProperty<T>, IDisposable
{
    private readonly R3.ReactiveProperty<T> _source;

    public ReactiveProperty(T value, IEqualityComparer<T>? comparer = null) =>
        _source = new R3.ReactiveProperty<T>(value, comparer ?? EqualityComparer<T>.Default);

    public T Value
    {
        get => _source.Value;
        set => _source.Value = value;
    }

    public void ForceNotify() => _source.OnNext(_source.Value);

    public IDisposable Subscribe(IObserver<T> observer) =>
        _source.Subscribe(observer, static (value, to) => to.OnNext(value), static (_, to) => to.OnCompleted());

    public void Dispose()
    {
        _source.Dispose();
        GC.SuppressFinalize(this);
    }

    public override string ToString() => Value?.ToString() ?? "";
}
