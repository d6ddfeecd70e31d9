/*
 * Makes the brain on first use and keeps it. Reset leaves its groups and bots in place, and does
 * nothing before a brain exists.
 */
namespace Arena.Game.Levels.Brain;

public sealed class BotsBrainProvider(IBrainConfig config, IBotGroupsFactory groupsFactory, World world) : IBotsBrainProvider
{
    private IBotsBrain? _current;

    public IBotsBrain Current => _current ??= new BotsBrain(config, groupsFactory, new CoroutineContainer(world));

    public void Reset()
    {
        _current?.SetPlay(false);
        _current?.ClearTargets();
    }
}

public interface IBotGroupsFactory
{
    IBotGroup InstantiateGroup(IBotGroupConfig config);
}
