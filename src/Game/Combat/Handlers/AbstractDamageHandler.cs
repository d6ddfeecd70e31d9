namespace Arena.Game.Combat.Handlers;

/// <summary>Keeps nothing from hit to hit.</summary>
public abstract class AbstractDamageHandler(IUnit unit) : ChainLink<IDamageHandler>, IDamageHandler
{
    /// <summary>Who takes the hit.</summary>
    protected IUnit Unit => unit;

    public abstract void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments args);

    public T? Get<T>() where T : class, IDamageHandler => GetType() == typeof(T) ? (T)(object)this : Next?.Get<T>();
}
