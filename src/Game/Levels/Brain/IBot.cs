namespace Arena.Game.Levels.Brain;

/// <summary>An enemy as the brain sees it.</summary>
public interface IBot
{
    IReadOnlyReactiveProperty<bool> HasToken { get; }
    BotGroupId GroupId { get; }
    IAttackToken? Token { get; }
    bool ReadyToAttack { get; }

    /// <summary>Between the bodies.</summary>
    float DistanceToTarget { get; }

    /// <summary>The token, unless the enemy still needs it.</summary>
    IAttackToken? TryTakeBackToken();

    bool TryReturnToken();
    void ForceReturnToken();
    bool TryReceiveToken(IAttackToken token);
}

public enum AttackTokenStatus
{
    Ready,
    Used,
    Interrupted,
}

/// <summary>The right to attack.</summary>
public interface IAttackToken
{
    BotGroupId GroupId { get; }
    bool IsAvailable { get; }
    AttackTokenStatus Status { get; }
    void StartCooldown(float duration);
    void Use();
    void Interrupt();
}

public interface IBotGroup
{
    BotGroupId GroupId { get; }
    int SentToBotTokens { get; }
    int FreeTokens { get; }
    int Priority { get; }
    bool IsEmpty { get; }
    void SetConfig(IBotGroupConfig config);
    void DistributeTokens(int allowed);
    void TakeBackTokens();
    void ForceTakeBackTokens();
    void TakeBackToken(IAttackToken? token);
    void RegisterBot(IBot bot);
    void RemoveBot(IBot bot);
}
