namespace Arena.Game.Combat.Handlers;

public sealed class DamageHandlerFactory(Container container, IConfigProviderService configProvider)
{
    // Handlers with settings are made by their builders only.
    private static readonly Dictionary<string, Type> Kinds = new[]
    {
        typeof(CanTakeDamageHandler), typeof(CounterAttackHandler), typeof(FireDamageEventHandler),
        typeof(HitEffectHandler), typeof(HitReactionStartHandler), typeof(ImpactEffectsHandler),
        typeof(InterruptHandler), typeof(InterruptReactionsHandler), typeof(KnockDownReactionStartHandler),
        typeof(LaunchNextWhenInterruptHandler), typeof(ReactionsQueueStartHandler), typeof(SetDirectionHandler),
        typeof(SlowMotionEffectHandler), typeof(SoundEffectHandler), typeof(StoreHitDataHandler),
        typeof(SubtractHealthHandler), typeof(ZoomEffectHandler),
    }.ToDictionary(kind => kind.Name);

    private readonly UnitDamageHandlersConfig _config = configProvider.Get<UnitDamageHandlersConfig>();

    public UnitDamageHandler CreateChain(IUnit unit)
    {
        var unitContainer = ContainerOf(unit);
        var chain = new UnitDamageHandler(null);
        foreach (var builder in _config.Handlers) chain.AddHandler(builder.Build(unitContainer));
        return chain;
    }

    /// <summary>Null for an unknown name.</summary>
    public IDamageHandler? CreateHandler(IUnit unit, DamageHandlerSelector selector) =>
        Kinds.TryGetValue(selector.HandlerName, out var kind) ? (IDamageHandler)ContainerOf(unit).Create(kind) : null;

    private Container ContainerOf(IUnit unit)
    {
        var unitContainer = container.CreateChild();
        unitContainer.Instance(unit).As<IUnit>();
        return unitContainer;
    }
}
