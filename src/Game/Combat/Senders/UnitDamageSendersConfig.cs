namespace Arena.Game.Combat.Senders;

/// <summary>The steps that hits of either side go through, in their order.</summary>
public sealed class UnitDamageSendersConfig : AuthoredAsset
{
    public List<DamageSenderSelector> PlayerHandlers { get; set; } = [];

    /// <summary>Without any, enemies take the player's.</summary>
    public List<DamageSenderSelector> EnemyHandlers { get; set; } = [];

    public IReadOnlyList<DamageSenderSelector> GetTypesChain(UnitType team) =>
        team != UnitType.Player && EnemyHandlers.Count > 0 ? EnemyHandlers : PlayerHandlers;
}

/// <summary>Names a kind of sender by its class.</summary>
public sealed record DamageSenderSelector(string SenderName)
{
    public static DamageSenderSelector Of<TSender>() where TSender : IDamageSender => new(typeof(TSender).Name);
}
