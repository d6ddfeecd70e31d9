/*
 * Chooses constraints when the unit's attributes change, and applies them in each fixed step by
 * setting the frozen parts of the body's speed to zero. The choice is stored in Constraints, so a
 * step need not judge the conditions again.
 */
namespace Arena.Game.Units.Attributes;

[Flags]
public enum RigidbodyConstraints
{
    None = 0,
    FreezePositionX = 1,
    FreezePositionZ = 2,
    FreezeRotationX = 4,
    FreezeRotationZ = 8,
}

/// <summary>Keeps a unit that has a rigid body upright, and in place while its attributes say so.</summary>
public sealed class UnitRigidbodyStateController : UnitComponent, IFixedUpdate
{
    public const RigidbodyConstraints Default = RigidbodyConstraints.FreezeRotationX | RigidbodyConstraints.FreezeRotationZ;
    /// <summary>
    /// The flags add up: Default is 12, this is 14 and FreezeAll is 15.
    /// </summary>
    public const RigidbodyConstraints FreezeZAxis = Default | RigidbodyConstraints.FreezePositionZ;
    public const RigidbodyConstraints FreezeAll = FreezeZAxis | RigidbodyConstraints.FreezePositionX;

    private IUnitAttributesState? _attributes;

    public RigidbodyConstraints Constraints { get; private set; } = Default;

    public void FixedUpdate(float deltaTime)
    {
        if (Object.Get<Rigidbody>() is not { } body) return;
        body.Velocity *= FreeAxes(RigidbodyConstraints.FreezePositionX, RigidbodyConstraints.FreezePositionZ);
        body.AngularVelocity *= FreeAxes(RigidbodyConstraints.FreezeRotationX, RigidbodyConstraints.FreezeRotationZ);
    }

    protected override void OnStart()
    {
        _attributes = Unit.State.Attributes;
        _attributes.OnAttributesChanged += ChooseConstraints;
        // The event tells only of later changes, so the present marks are judged here once.
        ChooseConstraints();
    }

    protected override void OnDestroyed() => _attributes?.OnAttributesChanged -= ChooseConstraints;

    private void ChooseConstraints()
    {
        var applied = _attributes!.Attributes;
        // The full block wins when both conditions pass; a condition that is not set blocks
        // nothing.
        if (Unit.Settings.BlockRigidbody?.IsPassed(applied) == true) Constraints = FreezeAll;
        else Constraints = Unit.Settings.BlockZAxisRigidbody?.IsPassed(applied) == true ? FreezeZAxis : Default;
    }

    /// <summary>
    /// Gives 0 for a frozen axis and 1 for a free one. Y stays 1, so falling and turning go on.
    /// </summary>
    private Vector3 FreeAxes(RigidbodyConstraints x, RigidbodyConstraints z) =>
        new((Constraints & x) == 0 ? 1 : 0, 1, (Constraints & z) == 0 ? 1 : 0);
}
