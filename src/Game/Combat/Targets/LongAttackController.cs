namespace Arena.Game.Combat.Targets;

/// <summary>The long attack of the unit on whose object, or right below it, this is.</summary>
public sealed class LongAttackController : AbstractLongAttack, ICollisionListener
{
    private const float MaxTimeSinceLastHit = 0.3f;

    private IUnit? _unit;

    public override IUnit Unit => _unit ??= Object.GetInParents<IUnit>()
        ?? throw new InvalidOperationException($"{this} belongs to no unit. Put it on the unit's object or right below.");

    protected override Vector3 Ahead => Vector3.UnitZ;

    public void OnCollisionEnter(Collider own, Collider other) => Touch(other);

    /// <summary>Only by the same blow: after somebody else's he is hit at once.</summary>
    protected override bool IsStillHit(LastHitData lastHit, DamageObject damage, float secondsAgo) =>
        secondsAgo <= MaxTimeSinceLastHit && lastHit.Damage.TemporaryData.Token == damage.TemporaryData.Token;
}
