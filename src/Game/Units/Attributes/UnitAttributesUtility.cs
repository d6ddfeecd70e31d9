/*
 * Names the marks once for the code that sets or reads them, and offers the test that attribute
 * conditions use. Marks are equal when their names are, so one that content makes under the same
 * name matches the one here. Each name comes from its field through nameof: renaming a field
 * renames the mark, and content that spells the old name would no longer match.
 */
namespace Arena.Game.Units.Attributes;

/// <summary>The marks that the game itself sets or reads.</summary>
public static class UnitAttributesUtility
{
    /// <summary>
    /// A death needs this mark: without it the death handlers ignore a request, and Death does
    /// nothing.
    /// </summary>
    public static readonly UnitAttribute Dying = new(nameof(Dying));
    public static readonly UnitAttribute Invulnerable = new(nameof(Invulnerable));
    public static readonly UnitAttribute Evading = new(nameof(Evading));
    public static readonly UnitAttribute Moving = new(nameof(Moving));
    public static readonly UnitAttribute UsingSkill = new(nameof(UsingSkill));
    public static readonly UnitAttribute TakingDamage = new(nameof(TakingDamage));
    public static readonly UnitAttribute PreparingToJump = new(nameof(PreparingToJump));
    /// <summary>
    /// Applied by Death after OnDead is raised, and checked there so that a unit dies once. A
    /// hero's Revive needs it and clears it with the reset.
    /// </summary>
    public static readonly UnitAttribute Dead = new(nameof(Dead));
    public static readonly UnitAttribute Stunned = new(nameof(Stunned));
    public static readonly UnitAttribute InAir = new(nameof(InAir));
    /// <summary>
    /// A unit that has this mark when it dies gets no death animation.
    /// </summary>
    public static readonly UnitAttribute Laying = new(nameof(Laying));
    public static readonly UnitAttribute StandingUp = new(nameof(StandingUp));
    public static readonly UnitAttribute FlyingUp = new(nameof(FlyingUp));
    public static readonly UnitAttribute FlyingDown = new(nameof(FlyingDown));
    public static readonly UnitAttribute LaunchingUp = new(nameof(LaunchingUp));

    /// <summary>A skill walks the unit.</summary>
    public static readonly UnitAttribute ForceMoving = new(nameof(ForceMoving));

    public static readonly UnitAttribute IgnoreDropWeapon = new(nameof(IgnoreDropWeapon));
    public static readonly UnitAttribute EquippedWeapon = new(nameof(EquippedWeapon));
    public static readonly UnitAttribute MovingToWall = new(nameof(MovingToWall));
    public static readonly UnitAttribute CanUseSkill = new(nameof(CanUseSkill));
    public static readonly UnitAttribute ControlledByJoystick = new(nameof(ControlledByJoystick));
    public static readonly UnitAttribute ReloadWeapon = new(nameof(ReloadWeapon));
    public static readonly UnitAttribute Waiting = new(nameof(Waiting));
    public static readonly UnitAttribute IgnoreTokenReturnOnHit = new(nameof(IgnoreTokenReturnOnHit));
    public static readonly UnitAttribute CanAutoMeleeBlock = new(nameof(CanAutoMeleeBlock));
    public static readonly UnitAttribute MeleeBlocking = new(nameof(MeleeBlocking));
    public static readonly UnitAttribute UsingBaseAttack = new(nameof(UsingBaseAttack));
    public static readonly UnitAttribute Spawning = new(nameof(Spawning));
    public static readonly UnitAttribute EquippedMeleeWeapon = new(nameof(EquippedMeleeWeapon));
    public static readonly UnitAttribute EquippedRangeWeapon = new(nameof(EquippedRangeWeapon));

    /// <summary>
    /// Compares two truths: for a mark that is there, Included gives true == true and passes,
    /// Excluded gives true == false and fails. For a missing mark it is the other way round.
    /// </summary>
    public static bool PassedCondition(
        ReadOnlySpan<UnitAttribute> attributes, UnitAttribute attribute, AttributeConditionOperator conditionOperator) =>
        attributes.Contains(attribute) == (conditionOperator == AttributeConditionOperator.Included);
}
