namespace Arena.Game.Levels.Brain;

/// <summary>Lets enemies attack by turns: only who holds a token may.</summary>
public interface IBotsBrain
{
    int TokensLimit { get; }
    int TotalAvailableTokens { get; }

    /// <summary>Whom all enemies fight. The list stays as it is when the targets change; ask for the next one.</summary>
    IReadOnlyList<IUnit> Targets { get; }

    IReadOnlyList<IBotGroup> Groups { get; }
    void SetConfiguration(IBrainConfig config);
    void DeclareTargets(params IUnit[] targets);
    void ClearTargets();
    void SetPlay(bool isPlaying);
    void RegisterBot(IBot bot);
    void RemoveBot(IBot bot);
    void ReturnToken(IAttackToken? token);
}

public interface IBotsBrainProvider
{
    /// <summary>Made when it is first asked for.</summary>
    IBotsBrain Current { get; }

    /// <summary>Stops it and forgets its targets.</summary>
    void Reset();
}
