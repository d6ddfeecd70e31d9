/*
 * Shows an amount of cash that may lag behind the real one but is kept from exceeding it. The
 * subscription lowers it, AddCash raises it as coins land, and Reset jumps to the real amount.
 */
namespace Arena.Game.Lobby;

public sealed class InventoryDecorator(IInventoryService inventoryService) : IInventoryDecorator, INeedInitialize, IDisposable
{
    private readonly ReactiveProperty<int> _cash = new(0);
    private IDisposable? _subscription;

    public IReadOnlyReactiveProperty<int> Cash => _cash;
    public IReadOnlyReactiveProperty<int> HeroTokens { get; } = new ReactiveProperty<int>(0);

    public void Initialize()
    {
        // Only a drop passes: with 100 shown, a real 80 shows 80, while a real 150 leaves 100.
        _subscription = inventoryService.GetCash().Subscribe(real => _cash.Value = Math.Min(_cash.Value, real));
        // The shown amount starts at 0, and the subscription alone could not raise it.
        Reset();
    }

    /// <summary>Never beyond the real amount: coins may still be landing after a reset or a purchase.</summary>
    public void AddCash(int amount) => _cash.Value = Math.Min(_cash.Value + amount, inventoryService.GetCash().Amount);

    public void Reset() => _cash.Value = inventoryService.GetCash().Amount;

    public void Dispose() => _subscription?.Dispose();
}
