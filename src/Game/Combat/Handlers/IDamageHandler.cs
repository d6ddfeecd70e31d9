namespace Arena.Game.Combat.Handlers;

/// <summary>One step of a hit on the target's side.</summary>
public interface IDamageHandler : IChainLink<IDamageHandler>
{
    /// <param name="receivedDamage">The target's own copy. Steps change it.</param>
    /// <param name="args">Handed from step to step. Null is logged and ends the chain.</param>
    void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments? args);

    /// <summary>The first step of exactly this kind, from here on.</summary>
    T? Get<T>() where T : class, IDamageHandler;
}

public sealed class DamageHandlerArguments
{
    /// <summary>Whether the hit stops what the target is doing.</summary>
    public bool InterruptAttack { get; set; }
}
