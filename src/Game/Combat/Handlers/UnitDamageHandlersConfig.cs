namespace Arena.Game.Combat.Handlers;

/// <summary>The steps that a hit goes through on any unit, in their order.</summary>
public sealed class UnitDamageHandlersConfig : AuthoredAsset
{
    public List<AbstractDamageHandlerBuilder> Handlers { get; set; } = [];
}

/// <summary>One step, with its settings if it has any.</summary>
public abstract class AbstractDamageHandlerBuilder
{
    /// <param name="container">Knows the unit and everything else that a step may ask for.</param>
    public abstract IDamageHandler Build(Container container);
}
