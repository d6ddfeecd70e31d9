/*
 * Gives new groups the world's clock, which times their token cooldowns.
 */
namespace Arena.Game.Levels.Brain;

public sealed class BotGroupsFactory(World world) : IBotGroupsFactory
{
    public IBotGroup InstantiateGroup(IBotGroupConfig config) => new BotGroup(config, world.Clock);
}
