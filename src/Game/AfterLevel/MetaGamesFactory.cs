/*
 * Builds the reward game for a type and hands it the level. A type without a game is logged as an
 * error and gets one that completes at once, so the caller never waits.
 */
namespace Arena.Game.AfterLevel;

public interface IMetaGamesFactory
{
    IMetaGame Create(int level, MetaGameType metaGameType);
}

public sealed class MetaGamesFactory(Container container, ILogger logger) : IMetaGamesFactory
{
    public IMetaGame Create(int level, MetaGameType metaGameType)
    {
        if (metaGameType == MetaGameType.Skills) return container.Create<BuySkillsMetaGame>(level);
        if (metaGameType == MetaGameType.Cases) return container.Create<CasesMetaGame>(level);
        logger.Error($"The meta game type {metaGameType} is not supported");
        return new EmptyMetaGame();
    }
}
