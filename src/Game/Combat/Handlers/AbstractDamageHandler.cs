using System.Diagnostics.CodeAnalysis;

namespace Arena.Game.Combat.Handlers;

/// <summary>Keeps no state between hits.</summary>
public abstract class AbstractDamageHandler(IUnit unit) : ChainLink<IDamageHandler>, IDamageHandler
{
    /// <summary>The unit that takes the hit.</summary>
    protected IUnit Unit => unit;

    public abstract void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments? args);

    public T? Get<T>() where T : class, IDamageHandler => GetType() == typeof(T) ? (T)(object)this : Next?.Get<T>();

    protected virtual bool IsValidArguments([NotNullWhen(true)] DamageHandlerArguments? args)
    {
        if (args is null) unit.World.Logger.Error($"Damage Handler: {Name} handler haven't arguments");
        return args is not null;
    }
}
