namespace Arena.Game.Levels.Tactics;

/// <summary>Tactics with their chances. To begin with there is only one.</summary>
public sealed class EnemyWalkList : ValuesSplitter<EnemyMovementTactic>
{
    public EnemyWalkList() => Arr = [];
}

/// <summary>What a kind of enemy does between its attacks.</summary>
public sealed class EnemyMovementTacticSettings
{
    public EnemyWalkList WaitTacticList { get; set; } = new();
    public EnemyWalkList ReadyForAttackList { get; set; } = new();

    /// <summary>Uses <see cref="CustomConfigSet"/> in place of a shared set.</summary>
    public bool UseCustomSettings { get; set; }

    /// <summary>The key of the shared set.</summary>
    public MovementTacticConfigId ConfigId { get; set; }

    public MovementTacticConfigSet? CustomConfigSet { get; set; }

    public IMovementTacticConfig GetRandomWaitTactic(IConfigProviderService configProvider, RandomSource random) =>
        SetOf(configProvider).GetConfig(WaitTacticList.GetRandomValue(random));

    public IMovementTacticConfig GetRandomReadyForAttackTactic(IConfigProviderService configProvider, RandomSource random) =>
        SetOf(configProvider).GetConfig(ReadyForAttackList.GetRandomValue(random));

    private MovementTacticConfigSet SetOf(IConfigProviderService configProvider) =>
        (UseCustomSettings ? CustomConfigSet : configProvider.Get<MovementTacticConfigsPreset>().GetSettings(ConfigId))
        ?? throw new ArgumentNullException("Movement tactic config set", $"There is no movement tactic config set '{ConfigId}'.");
}
