namespace Arena.Game.Combat.Senders;

public sealed class DamageSendersFactory(Container container, IConfigProviderService configProvider)
{
    private static readonly Dictionary<string, Type> Kinds = new[]
    {
        typeof(AnimatorDamageSender), typeof(CalculationsDamageSender), typeof(CritDamageSender), typeof(FocusMultiplierDamageSender),
        typeof(VampirismDamageSender), typeof(AttackPowerDamageSender), typeof(StoreLastTargetDamageSender), typeof(HitDamageSender),
        typeof(DebugDamageSender),
    }.ToDictionary(kind => kind.Name);

    private readonly UnitDamageSendersConfig _config = configProvider.Get<UnitDamageSendersConfig>();

    public UnitDamageSender CreateChain(IUnit unit) => CreateChain(unit, _config.GetTypesChain(unit.Team));

    /// <summary>Names that no sender has are passed over.</summary>
    public UnitDamageSender CreateChain(IUnit unit, IReadOnlyList<DamageSenderSelector> names)
    {
        var chain = new UnitDamageSender();
        foreach (var selector in names)
            if (Kinds.TryGetValue(selector.SenderName, out var kind))
                chain.AddSender((IDamageSender)container.Create(kind, unit));
        return chain;
    }
}
