namespace Arena.Game.Combat.Senders;

public sealed class DamageSendersFactory(Container container, IConfigProviderService configProvider)
{
    private static readonly Dictionary<string, Type> Kinds = new[]
    {
        typeof(AnimatorDamageSender), typeof(CalculationsDamageSender), typeof(CritDamageSender), typeof(FocusMultiplierDamageSender),
        typeof(VampirismDamageSender), typeof(AttackPowerDamageSender), typeof(StoreLastTargetDamageSender), typeof(HitDamageSender),
        typeof(DebugDamageSender), typeof(LogDamageSender),
    }.ToDictionary(kind => kind.Name);

    private readonly UnitDamageSendersConfig _config = configProvider.Get<UnitDamageSendersConfig>();

    public UnitDamageSender CreateChain(IUnit unit) => CreateChain(unit, _config.GetTypesChain(unit.Team));

    /// <summary>Unknown names are skipped.</summary>
    public UnitDamageSender CreateChain(IUnit unit, IReadOnlyList<DamageSenderSelector> names)
    {
        var chain = new UnitDamageSender(unit);
        foreach (var selector in names)
            if (CreateSender(unit, selector.SenderName) is { } sender)
                chain.AddSender(sender);
        return chain;
    }

    /// <summary>Null for an unknown name.</summary>
    public IDamageSender? CreateSender(IUnit unit, string name) =>
        Kinds.TryGetValue(name, out var kind) ? (IDamageSender)container.Create(kind, unit) : null;
}
