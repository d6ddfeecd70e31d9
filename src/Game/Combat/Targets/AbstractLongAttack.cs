namespace Arena.Game.Combat.Targets;

/// <summary>A box that is open while the blow lasts. Who stands in it is hit when he enters, not again while he stays.</summary>
public abstract class AbstractLongAttack : Component, ILongAttack, ITriggerListener
{
    private BoxCollider? _box;
    private DamageObject? _damage;

    public event Action<IReadOnlyList<IUnit>>? DamageSending;

    /// <summary>Who strikes.</summary>
    public abstract IUnit Unit { get; }

    /// <summary>Where the blow lies, as seen from the object.</summary>
    protected abstract Vector3 Ahead { get; }

    private BoxCollider Box => _box ??= Object.Get<BoxCollider>() ?? Object.Add<BoxCollider>(box => box.IsEnabled = false);

    public void StartCheckHit(DamageObject? damage)
    {
        if (damage is null) return;
        _damage = new(damage) { TemporaryData = { Token = new() } };
        Box.Center = damage.Collider.GetPosition(Vector3.Zero, 1, Ahead);
        Box.Size = damage.Collider.GetSize(1);
        Box.IsEnabled = true;
    }

    public void StopCheckHit()
    {
        Box.IsEnabled = false;
        _damage = null;
    }

    public void Attack(IUnit unit)
    {
        if (_damage is not { } damage) return;
        if (unit.Stats.LastHit is { } hit && IsStillHit(hit, damage, (float)(World.Clock.Time - hit.Time))) return;
        IUnit[] targets = [unit];
        Unit.CombatManager.SendDamage(damage, targets);
        DamageSending?.Invoke(targets);
    }

    public void OnTriggerEnter(Collider own, Collider other)
    {
        if (own == _box) Touch(other);
    }

    /// <summary>Whether the unit's last hit spares it this one.</summary>
    protected abstract bool IsStillHit(LastHitData lastHit, DamageObject damage, float secondsAgo);

    protected void Touch(Collider other)
    {
        if (Box.IsEnabled && other.Object.Get<IUnit>() is { } unit && unit != Unit) Attack(unit);
    }

    protected override void OnCreated()
    {
        Box.IsTrigger = true;
        Box.IsEnabled = _damage is not null;
    }
}
