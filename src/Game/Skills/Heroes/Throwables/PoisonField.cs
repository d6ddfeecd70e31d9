namespace Arena.Game.Skills.Heroes.Throwables;

/// <summary>
/// Hands a hit to every unit in its trigger, tick by tick, and then removes itself. The units' own rules decide whether the hit hurts.
/// </summary>
public sealed class PoisonField : Component, ITriggerListener
{
    // A unit stands here once for each of its colliders that is inside.
    private readonly List<IUnit> _units = [];
    private PoisonSettings _settings = new();
    private IUnit? _receiver;
    private Routine? _attackRoutine;
    private bool _isAttacking;

    /// <summary>Triggers of the field's own animator, if it has one.</summary>
    public string StartTrigger { get; init; } = "";

    /// <summary>Its clip calls <see cref="DestroySelf"/>.</summary>
    public string StopTrigger { get; init; } = "";

    /// <summary>Seconds between two ticks.</summary>
    public float AttackFrequency => _settings.Duration / Math.Max(_settings.AttacksCount, 1);

    private BoxCollider Trigger => field ??= Object.Require<BoxCollider>();

    private Animator? Anima => Object.Get<Animator>();

    public PoisonField Init(PoisonSettings settings, IUnit receiver)
    {
        (_settings, _receiver) = (settings, receiver);
        Object.SetParent(null);
        Object.SetActive(true);
        return this;
    }

    public void StartAttackSequence()
    {
        _attackRoutine?.Stop();
        _attackRoutine = StartRoutine(AttackSequence());
    }

    public void Play()
    {
        Object.SetActive(true);
        Trigger.IsEnabled = true;
        if (!_isAttacking) Anima?.SetTrigger(StartTrigger);
    }

    public void Stop()
    {
        if (Anima is { } animator) animator.SetTrigger(StopTrigger);
        else DestroySelf();
    }

    public void DestroySelf() => Object.Destroy();

    public void OnTriggerEnter(Collider own, Collider other)
    {
        if (other.Object.Get<IUnit>() is not { } unit) return;

        if (_isAttacking && _settings.InstantAttackWhenEnter) TryAttack(unit);
        _units.Add(unit);
    }

    public void OnTriggerExit(Collider own, Collider other)
    {
        if (other.Object.Get<IUnit>() is { } unit) _units.Remove(unit);
    }

    protected override void OnCreated() => Anima?.Receive(nameof(DestroySelf), _ => DestroySelf());

    private IEnumerator AttackSequence()
    {
        // The trigger learns who stands in it only in the next physics step. Until then the first tick would find nobody,
        // and whoever stands there already would pay for entering, too.
        if (_settings.AttacksCount > 0) yield return Wait.PhysicsStep;
        _isAttacking = true;
        for (var tick = 0; tick < _settings.AttacksCount; tick++)
        {
            for (var i = _units.Count - 1; i >= 0; i = Math.Min(i, _units.Count) - 1) TryAttack(_units[i]);
            yield return Wait.Seconds(AttackFrequency);
        }

        yield return null;
        Trigger.IsEnabled = false;
        _isAttacking = false;
        Stop();
    }

    private void TryAttack(IUnit unit)
    {
        if (!unit.IsAlive() || unit.State.Attributes.Has(UnitAttributesUtility.Dead)) _units.Remove(unit);
        else unit.TakeHit(new(_settings.Damage) { TemporaryData = { Inflictor = _receiver } });
    }
}
