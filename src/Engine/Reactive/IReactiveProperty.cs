namespace Arena.Engine.Reactive;

/// <summary>A value that can be watched: a new subscriber hears the current value at once, later only changed ones.</summary>
public interface IReadOnlyReactiveProperty<T> : IObservable<T>
{
    T Value { get; }
}

public interface IReactiveProperty<T> : IReadOnlyReactiveProperty<T>
{
    new T Value { get; set; }

    /// <summary>Tells every subscriber the current value again, changed or not.</summary>
    void ForceNotify();
}
