namespace Arena.Game.Combat.Handlers;

/// <summary>The steps that a hit goes through on any unit, in their order.</summary>
public sealed class UnitDamageHandlersConfig : AuthoredAsset
{
    public List<AbstractDamageHandlerBuilder> Handlers { get; set; } = [];
}

/// <summary>Names a kind of handler by its class.</summary>
public sealed record DamageHandlerSelector(string HandlerName);

/// <summary>One step, with its settings if it has any.</summary>
public abstract class AbstractDamageHandlerBuilder
{
    public virtual string Name => GetType().Name.Replace("HandlerBuilder", "");

    /// <param name="container">Has the unit bound, and the services that a step may ask for.</param>
    public abstract IDamageHandler Build(Container container);
}
