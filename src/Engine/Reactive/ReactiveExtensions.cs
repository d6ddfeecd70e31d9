using Arena.Engine.Logging;

namespace Arena.Engine.Reactive;

public static class ReactiveExtensions
{
    /// <summary>Listens with a plain method. Ends when the result is disposed.</summary>
    public static IDisposable Subscribe<T>(this IObservable<T> source, Action<T> listener) =>
        source.Subscribe(new Listener<T>(listener));

    /// <summary>Hands the subscription to its owner's collection, which disposes all of them together.</summary>
    public static T AddTo<T>(this T subscription, ICollection<IDisposable> owner) where T : IDisposable
    {
        owner.Add(subscription);
        return subscription;
    }

    /// <summary>Ends together with a scene object.</summary>
    public static T AddTo<T>(this T subscription, SceneObject owner) where T : IDisposable
    {
        owner.Own(subscription);
        return subscription;
    }

    /// <summary>Ends together with the component's object.</summary>
    public static T AddTo<T>(this T subscription, Component owner) where T : IDisposable => subscription.AddTo(owner.Object);

    /// <summary>Disposes the subscriptions in their order and empties the list.</summary>
    public static void DisposeAll(this List<IDisposable> subscriptions)
    {
        for (var i = 0; i < subscriptions.Count; i++) subscriptions[i].Dispose();
        subscriptions.Clear();
    }

    private sealed class Listener<T>(Action<T> listener) : IObserver<T>
    {
        public void OnNext(T value) => listener(value);
        public void OnError(Exception error) { }
        public void OnCompleted() { }
        public override string ToString() => Owner.Of(listener);
    }
}
