using Arena.Game.Combat.Damage;
using Arena.Game.Units;

namespace Arena.Game.Combat.Senders;

/// <summary>The steps that a unit's hits go through before they reach their targets.</summary>
public sealed class UnitDamageSender
{
    private IDamageSender? _sender;

    public void AddSender(IDamageSender next)
    {
        if (_sender is null) _sender = next;
        else _sender.Last.SetNextSender(next);
    }

    public void SendDamage(DamageObject damage, IReadOnlyList<IUnit> targets) =>
        _sender?.SendDamage(new DamageSenderArguments(new(damage), targets));
}
