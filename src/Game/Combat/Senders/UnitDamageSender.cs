namespace Arena.Game.Combat.Senders;

/// <summary>The steps that a unit's hits go through before they reach their targets.</summary>
public sealed class UnitDamageSender(IUnit unit)
{
    private readonly IDamageSender _sender = new LogDamageSender(unit, "First receiver executed");

    /// <summary>For debugging.</summary>
    public IEnumerable<string> SenderNames
    {
        get
        {
            for (var sender = _sender; sender is not null; sender = sender.Next) yield return sender.Name;
        }
    }

    public void AddSender(IDamageSender next) => _sender.Last.SetNext(next);

    public void SendDamage(DamageObject damage, IReadOnlyList<IUnit> targets) =>
        _sender.SendDamage(new DamageSenderArguments(new(damage), targets));
}
