namespace Arena.Game.Combat.Handlers;

/// <summary>A step that needs no settings.</summary>
public sealed class DamageHandlerBuilder<THandler> : AbstractDamageHandlerBuilder where THandler : class, IDamageHandler
{
    public override string Name => typeof(THandler).Name.Replace("Handler", "");

    public override IDamageHandler Build(Container container) => container.Create<THandler>();
}
