using Arena.Game.Combat.Damage;
using Arena.Game.Units;

namespace Arena.Game.Combat.Handlers;

/// <summary>Keeps nothing from hit to hit.</summary>
public abstract class AbstractDamageHandler(IUnit unit) : ChainLink<IDamageHandler>, IDamageHandler
{
    /// <summary>Who takes the hit.</summary>
    protected IUnit Unit => unit;

    public abstract void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments args);

    public T? Get<T>() where T : class, IDamageHandler => GetType() == typeof(T) ? (T)(object)this : Next?.Get<T>();
}

/// <summary>Always goes on to the next step.</summary>
public abstract class LinearDamageHandler(IUnit unit) : AbstractDamageHandler(unit)
{
    public sealed override void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        ExecuteHandler(receivedDamage, args);
        Next?.HandleDamage(receivedDamage, args);
    }

    protected abstract void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args);
}

/// <summary>May end the chain for this hit.</summary>
public abstract class ConditionalDamageHandler(IUnit unit) : AbstractDamageHandler(unit)
{
    public sealed override void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (CanStartNextHandler(receivedDamage, args)) Next?.HandleDamage(receivedDamage, args);
    }

    protected abstract bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args);
}
