namespace Arena.Game.Combat.Senders;

/// <summary>One step of a hit on the attacker's side.</summary>
public interface IDamageSender : IChainLink<IDamageSender>
{
    void SendDamage(in DamageSenderArguments arguments);
}

/// <param name="SentDamage">The chain's own copy of the hit. Steps change it.</param>
/// <param name="Handlers">The targets.</param>
public readonly record struct DamageSenderArguments(DamageObject SentDamage, IReadOnlyList<IUnit> Handlers);
