/*
 * Shares a limited number of attack tokens among groups of bots. While it plays, Think visits the
 * configured groups by priority at every tick; each first gives up tokens it no longer needs, then
 * gets what the common limit leaves. Bots and returned tokens find their group by its id.
 */
using System.Diagnostics.CodeAnalysis;
using Arena.Common.Metagame.Utils;

namespace Arena.Game.Levels.Brain;

public sealed class BotsBrain : IBotsBrain
{
    private readonly IBotGroupsFactory _groupsFactory;
    private readonly ICoroutineContainer _loop;
    private readonly List<IBotGroup> _groups = [];
    /// <summary>
    /// Sorted copy of the groups, rebuilt only by SetConfiguration.
    /// </summary>
    private readonly List<IBotGroup> _groupsPriorityOrder = [];
    private readonly IBotTargetsStorage _targetsStorage = new BotTargetsStorage();
    private IBrainConfig _config;
    private Wait _pause;

    public BotsBrain(IBrainConfig config, IBotGroupsFactory groupsFactory, ICoroutineContainer loop)
    {
        (_groupsFactory, _loop) = (groupsFactory, loop);
        // Comes last, because it already needs the factory.
        SetConfiguration(config);
    }

    public int TokensLimit => _config.TokensLimit;

    public int TotalAvailableTokens
    {
        get
        {
            // Counts lent tokens only, not cooling ones: a limit of 3 with one out in each of two
            // groups leaves 1.
            var available = TokensLimit;
            foreach (var group in _groups) available -= group.SentToBotTokens;
            return available;
        }
    }

    public IReadOnlyList<IUnit> Targets => _targetsStorage.Targets;
    public IReadOnlyList<IBotGroup> Groups => _groups;

    [MemberNotNull(nameof(_config), nameof(_pause))]
    public void SetConfiguration(IBrainConfig config)
    {
        _config = config;
        _pause = Wait.Seconds(config.TickRate);
        // Groups that the new configuration does not mention stay as they were.
        foreach (var groupConfig in config.GroupConfigs)
        {
            if (Find(groupConfig.GroupId) is not { } group)
            {
                _groups.Add(_groupsFactory.InstantiateGroup(groupConfig));
                continue;
            }

            // Must precede SetConfig, which replaces the pool; a token returned later would find
            // it full and be dropped.
            group.ForceTakeBackTokens();
            group.SetConfig(groupConfig);
        }

        _groupsPriorityOrder.Clear();
        // The sort is stable, so groups of equal priority keep the order in which they were added.
        _groupsPriorityOrder.AddRange(_groups.OrderByDescending(group => group.Priority));
    }

    public void DeclareTargets(params IUnit[] targets)
    {
        foreach (var target in targets) _targetsStorage.Add(target);
    }

    public void ClearTargets() => _targetsStorage.Clear();

    public void SetPlay(bool isPlaying)
    {
        if (isPlaying)
        {
            _loop.Start(Think());
            return;
        }

        // Tokens go back to their pools, but bots and targets stay registered.
        foreach (var group in _groups) group.ForceTakeBackTokens();
        _loop.Stop();
    }

    public void RegisterBot(IBot bot)
    {
        AssertUtils.NotNull(bot, "Bot");
        // An unknown group is made with MaxAttackers 0, so its bots are registered but get no
        // token until SetConfiguration covers that group.
        if (Find(bot.GroupId) is not { } group)
            _groups.Add(group = _groupsFactory.InstantiateGroup(new BotGroupConfig { GroupId = bot.GroupId }));
        group.RegisterBot(bot);
    }

    public void RemoveBot(IBot bot)
    {
        AssertUtils.NotNull(bot, "Bot");
        Find(bot.GroupId)?.RemoveBot(bot);
    }

    public void ReturnToken(IAttackToken? token)
    {
        // A token whose group is unknown is ignored.
        if (token is not null) Find(token.GroupId)?.TakeBackToken(token);
    }

    private IEnumerator Think()
    {
        while (true)
        {
            for (var i = 0; i < _groupsPriorityOrder.Count; i++) Operate(_groupsPriorityOrder[i]);
            // The field is read at each pass, so a new TickRate counts from the next pause.
            yield return _pause;
        }
    }

    private void Operate(IBotGroup group)
    {
        group.TakeBackTokens();
        // Read again for each group, after its own returns: if the first takes the whole limit,
        // the next gets nothing.
        var allowed = TotalAvailableTokens;
        if (allowed > 0 && !group.IsEmpty && HasValidTarget()) group.DistributeTokens(allowed);
    }

    private bool HasValidTarget()
    {
        // One living target with health left is enough.
        for (var i = 0; i < Targets.Count; i++)
            if (Targets[i].IsAlive() && Targets[i].State.Health.Value > 0)
                return true;
        return false;
    }

    private IBotGroup? Find(BotGroupId id)
    {
        foreach (var group in _groups)
            if (group.GroupId == id)
                return group;
        return null;
    }
}
