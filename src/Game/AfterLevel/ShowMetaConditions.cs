namespace Arena.Game.AfterLevel;

public interface IShowMetaConditions
{
    bool CanShow(int level, MetaGameType metaType);
}

public sealed class ShowMetaConditions : IShowMetaConditions
{
    private static readonly IShowMetaCondition Always = new ConstantMetaCondition(true), Never = new ConstantMetaCondition(false);

    /// <summary>The skills game is shown even with nothing left to buy: its roulette pays all the same.</summary>
    public bool CanShow(int level, MetaGameType metaType) =>
        (metaType is MetaGameType.Cases or MetaGameType.Chests or MetaGameType.Skills ? Always : Never).TryShow(level);
}
