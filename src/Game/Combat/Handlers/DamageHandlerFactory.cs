namespace Arena.Game.Combat.Handlers;

public sealed class DamageHandlerFactory(Container container, IConfigProviderService configProvider)
{
    private readonly UnitDamageHandlersConfig _config = configProvider.Get<UnitDamageHandlersConfig>();

    public UnitDamageHandler CreateChain(IUnit unit)
    {
        var unitContainer = container.CreateChild();
        unitContainer.Instance(unit).As<IUnit>();
        var chain = new UnitDamageHandler(null);
        foreach (var builder in _config.Handlers) chain.AddHandler(builder.Build(unitContainer));
        return chain;
    }
}
