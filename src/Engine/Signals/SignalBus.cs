using Arena.Engine.Logging;

namespace Arena.Engine.Signals;

/// <summary>
/// Messages between those who don't know each other: declared, matched by exact type, delivered before <see cref="Fire"/> returns.
/// Handlers may subscribe, unsubscribe and fire during a delivery; who joins hears the next message, who leaves hears nothing more.
/// </summary>
public sealed class SignalBus(ILogger logger)
{
    private readonly Dictionary<Type, List<Subscription>> _signals = [];

    public void Declare<T>() => _signals.TryAdd(typeof(T), []);

    public void Subscribe<T>(Action<T> handler) => Change<T>(list => [.. list, new(handler)]);

    /// <summary>Removing a stranger does nothing.</summary>
    public void Unsubscribe<T>(Action<T> handler) => Change<T>(list =>
    {
        var leaving = list.FindLast(subscription => subscription.IsActive && subscription.Handler.Equals(handler));
        if (leaving is null) return list;
        leaving.IsActive = false;
        return [.. list.Where(subscription => subscription != leaving)];
    });

    public void Fire<T>(T signal)
    {
        foreach (var subscription in SubscriptionsOf<T>())
        {
            if (!subscription.IsActive) continue;
            try
            {
                ((Action<T>)subscription.Handler)(signal);
            }
            catch (Exception error)
            {
                logger.Error($"{subscription.Handler.Target?.GetType().Name ?? "Handler"} of {typeof(T).Name}", error);
            }
        }
    }

    private void Change<T>(Func<List<Subscription>, List<Subscription>> change) => _signals[typeof(T)] = change(SubscriptionsOf<T>());

    // The list of a signal is never changed, only replaced, so a running delivery goes over a snapshot.
    private List<Subscription> SubscriptionsOf<T>() => _signals.TryGetValue(typeof(T), out var subscriptions)
        ? subscriptions
        : throw new InvalidOperationException($"The signal {typeof(T).Name} is not declared. Declare it where the bus is set up.");

    private sealed class Subscription(Delegate handler)
    {
        public Delegate Handler { get; } = handler;
        public bool IsActive { get; set; } = true;
    }
}
