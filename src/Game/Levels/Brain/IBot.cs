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
