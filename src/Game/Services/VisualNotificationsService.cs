/*
 * Keeps one reactive counter per string key for as long as the service lives. Readers and writers
 * both go through the same lookup, so either may come first.
 */
namespace Arena.Game.Services;

/// <summary>Counters for the badges on buttons. Producers and badges share only the key.</summary>
public interface IVisualNotificationsService
{
    IReadOnlyReactiveProperty<int> GetAmount(string type);
    void SetAmount(string type, int value);
}

public sealed class VisualNotificationsService : IVisualNotificationsService
{
    private readonly Dictionary<string, ReactiveProperty<int>> _amounts = [];

    public IReadOnlyReactiveProperty<int> GetAmount(string type) => Find(type);
    public void SetAmount(string type, int value) => Find(type).Value = value;

    private ReactiveProperty<int> Find(string type)
    {
        // The first request stores a counter at 0; later ones return that same instance, so
        // existing subscriptions keep receiving changes.
        if (!_amounts.TryGetValue(type, out var amount)) _amounts[type] = amount = new(0);
        return amount;
    }
}
