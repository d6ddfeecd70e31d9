namespace Arena.Game.Combat.Targets;

/// <summary>A thing that strikes on behalf of a unit.</summary>
public sealed class ObjectLongAttack : AbstractLongAttack
{
    private float _maxTimeSinceLastHit = 1.2f;
    private IUnit? _unit;

    public override IUnit Unit =>
        _unit ?? throw new InvalidOperationException($"{this} strikes for nobody. Call {nameof(InitUnit)} first.");

    protected override Vector3 Ahead => Vector3.UnitX;

    public void InitUnit(IUnit unit) => _unit = unit;
    public void SetMaxTimeSinceLastHit(float seconds) => _maxTimeSinceLastHit = seconds;

    /// <summary>By anybody.</summary>
    protected override bool IsStillHit(LastHitData lastHit, DamageObject damage, float secondsAgo) => secondsAgo <= _maxTimeSinceLastHit;
}
