/*
 * Keeps a pool of tokens and lends them to the group's bots, the nearest to a target first.
 * SetConfig fills the pool, DistributeTokens lends from it, and TakeBackToken starts the cooldown
 * that fits the token's status and puts it back. Tokens that cool down lie in the pool too.
 */
using Arena.Engine.Loop;

namespace Arena.Game.Levels.Brain;

public sealed class BotGroup : IBotGroup
{
    private readonly Clock _clock;
    private readonly List<IBot> _bots = [];
    /// <summary>
    /// Scratch list, valid only within one TryGive.
    /// </summary>
    private readonly List<(IBot Bot, float Distance)> _prepared = [];

    /// <summary>Those that nobody holds.</summary>
    private readonly List<IAttackToken> _tokens = [];

    private IBotGroupConfig _config;

    public BotGroup(IBotGroupConfig config, Clock clock)
    {
        (_config, _clock) = (config, clock);
        GroupId = config.GroupId;
        SetConfig(config);
    }

    public BotGroupId GroupId { get; }
    /// <summary>
    /// Whatever is missing from the pool is lent: with 3 attackers and 2 tokens in the pool, 1 is
    /// out.
    /// </summary>
    public int SentToBotTokens => Math.Max(0, _config.MaxAttackers - _tokens.Count);
    public int Priority => _config.Priority;
    public bool IsEmpty => _bots.Count == 0;

    public int FreeTokens
    {
        get
        {
            var count = 0;
            foreach (var token in _tokens)
                if (token.IsAvailable)
                    count++;
            return count;
        }
    }

    public void SetConfig(IBotGroupConfig config)
    {
        _config = config;
        // Lent tokens are not recalled here, so the brain calls ForceTakeBackTokens first.
        _tokens.Clear();
        for (var i = 0; i < config.MaxAttackers; i++) _tokens.Add(new AttackToken(GroupId, _clock));
    }

    public void DistributeTokens(int allowed)
    {
        // Counts attempts, not successes: with 2 allowed and 3 free there are 2 rounds, even if
        // nobody accepts.
        for (var left = Math.Min(allowed, FreeTokens); left > 0; left--)
        {
            var token = _tokens.FindLast(static token => token.IsAvailable);
            if (token is not null && TryGive(token)) _tokens.Remove(token);
        }
    }

    public void TakeBackTokens()
    {
        for (var i = 0; i < _bots.Count; i++) TakeBackToken(_bots[i].TryTakeBackToken());
    }

    public void ForceTakeBackTokens()
    {
        for (var i = 0; i < _bots.Count; i++) _bots[i].ForceReturnToken();
    }

    public void TakeBackToken(IAttackToken? token)
    {
        // Those of an earlier configuration are too many.
        if (token is null || _tokens.Count >= _config.MaxAttackers) return;
        // A token that is still Ready goes back without a new cooldown.
        if (token.Status == AttackTokenStatus.Interrupted) token.StartCooldown(_config.TakeBackTokenCooldown);
        else if (token.Status == AttackTokenStatus.Used) token.StartCooldown(_config.TokenCooldown);
        _tokens.Add(token);
    }

    public void RegisterBot(IBot bot)
    {
        // A second entry would have the bot asked twice.
        if (!_bots.Contains(bot)) _bots.Add(bot);
    }

    public void RemoveBot(IBot bot) => _bots.Remove(bot);

    private bool TryGive(IAttackToken token)
    {
        // Searched anew for each token, since the bot that took the last one no longer qualifies.
        FindPrepared();
        foreach (var (bot, _) in _prepared)
            if (bot.TryReceiveToken(token))
                return true;
        return false;
    }

    /// <summary>The nearest first; at the same distance who was there first.</summary>
    private void FindPrepared()
    {
        _prepared.Clear();
        foreach (var bot in _bots)
        {
            if (bot.Token is not null || !bot.ReadyToAttack) continue;
            var distance = bot.DistanceToTarget;
            // Starts at the end and moves past greater distances only: with 2 and 5 listed,
            // another 2 lands between them.
            var place = _prepared.Count;
            while (place > 0 && _prepared[place - 1].Distance > distance) place--;
            _prepared.Insert(place, (bot, distance));
        }
    }
}
