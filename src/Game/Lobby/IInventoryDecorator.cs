namespace Arena.Game.Lobby;

/// <summary>The cash that the interface shows. Spending shows at once; a gain waits until its flying coins have landed.</summary>
public interface IInventoryDecorator
{
    IReadOnlyReactiveProperty<int> Cash { get; }

    /// <summary>Stays 0: no window shows hero tokens.</summary>
    IReadOnlyReactiveProperty<int> HeroTokens { get; }

    void AddCash(int amount);

    /// <summary>Shows the real amount of cash.</summary>
    void Reset();
}
