namespace Arena.Common.Metagame.Entities;

/// <summary>The whole saved game, opened for one operation.</summary>
public sealed class Game(GameState state) : IHasState<GameState>
{
    public GameState State { get; } = AssertUtils.NotNull(state);
    public Inventory Inventory { get; } = new(state.Inventory);
    public NotConsumedContent NotConsumedContent { get; } = new(state.NotConsumedContent);
}
