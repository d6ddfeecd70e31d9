using Arena.Engine.Collections;
using Arena.Engine.Logging;

namespace Arena.Engine.Signals;

/// <summary>
/// Messages between those who don't know each other: declared, matched by exact type, delivered before <see cref="Fire"/> returns.
/// Handlers may subscribe, unsubscribe and fire during a delivery; who joins hears the next message, who leaves hears nothing more.
/// </summary>
public sealed class SignalBus(ILogger logger)
{
    private readonly Dictionary<Type, SharedList<Subscription>> _signals = [];

    public void Declare<T>() => _signals.TryAdd(typeof(T), new());

    public void Subscribe<T>(Action<T> handler) => SubscriptionsOf<T>().Add(new(handler));

    /// <summary>For handlers that only want to know that it happened.</summary>
    public void Subscribe<T>(Action handler) => SubscriptionsOf<T>().Add(new(handler));

    /// <summary>Removing a stranger does nothing.</summary>
    public void Unsubscribe<T>(Action<T> handler) => Remove(SubscriptionsOf<T>(), handler);

    public void Unsubscribe<T>(Action handler) => Remove(SubscriptionsOf<T>(), handler);

    public void Fire<T>(T signal)
    {
        foreach (var subscription in SubscriptionsOf<T>().Items)
        {
            if (!subscription.IsActive) continue;
            try
            {
                if (subscription.Handler is Action<T> handler) handler(signal);
                else ((Action)subscription.Handler)();
            }
            catch (Exception error)
            {
                logger.Error($"{Owner.Of(subscription.Handler)}, hearing {typeof(T).Name}", error);
            }
        }
    }

    private static void Remove(SharedList<Subscription> subscriptions, Delegate handler)
    {
        if (Array.FindLast(subscriptions.Items, subscription => subscription.Handler.Equals(handler)) is not { } leaving) return;
        leaving.IsActive = false;
        subscriptions.Remove(leaving);
    }

    private SharedList<Subscription> SubscriptionsOf<T>() => _signals.TryGetValue(typeof(T), out var subscriptions)
        ? subscriptions
        : throw new InvalidOperationException($"The signal {typeof(T).Name} is not declared. Declare it where the bus is set up.");

    private sealed class Subscription(Delegate handler)
    {
        public Delegate Handler { get; } = handler;
        public bool IsActive { get; set; } = true;
    }
}
