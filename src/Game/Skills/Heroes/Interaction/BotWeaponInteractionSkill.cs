/*
 * Puts a walk in front of the inherited pick-up. ChooseAction offers only the pick-up, and
 * ActionRoutine goes to the weapon, stops, and then lets the base class play the animation or take
 * the weapon directly. A walk that lasts too long interrupts the skill.
 */
namespace Arena.Game.Skills.Heroes.Interaction;

/// <summary>An enemy never drops his weapon by choice. He walks to the one that he has lost and picks it up.</summary>
public sealed class BotWeaponInteractionSkill(IUnit unit, WeaponInteractionSkillModel data, IConfigProviderService configProvider)
    : WeaponInteractionSkill(unit, data, configProvider)
{
    private const float PickUpDistance = 0.8f;

    /// <summary>The weapon may lie behind a wall or outside the arena.</summary>
    private const float LongestWalk = 4;

    private readonly EnemyController _enemy = unit.Body.Transform.Object.Require<EnemyController>();

    /// <summary>Enemies walk to theirs.</summary>
    protected override bool IsWeaponAtHand => LiesFree(Weapons.LastDroppedWeapon);

    protected override IEnumerator? ChooseAction() =>
        Weapons.LastDroppedWeapon.IsAlive() || FindWeaponAround(mustLieFree: true) is not null
            ? ActionRoutine(Data.PickUpAnimation, PickUpWeapon)
            : null;

    protected override IEnumerator ActionRoutine(AnimatorTriggerInfo actionAnimation, Action actionForEmptyTrigger)
    {
        yield return MoveToItemRoutine();
        // The walk ends within reach without stopping the unit, so this has to come before the
        // animation.
        Unit.Movement.StopMove();
        yield return base.ActionRoutine(actionAnimation, actionForEmptyTrigger);
    }

    protected override void PickUpWeapon() => Weapons.EquipWeapon(Weapons.LastDroppedWeapon);

    private IEnumerator MoveToItemRoutine()
    {
        var weapon = Weapons.LastDroppedWeapon;
        if (!weapon.IsAlive()) weapon = Data.PickUpStrangeWeapon ? FindWeaponAround() : null;
        if (weapon is null) yield break;

        Scope.Hold(Unit, UnitAttributesUtility.ForceMoving);
        var deadline = Now + LongestWalk;
        // The distance starts at its maximum, so that a living weapon gets at least one pass,
        // which measures the real gap.
        for (var distance = float.MaxValue; distance > PickUpDistance && weapon.IsAlive();)
        {
            var way = weapon.Transform.Position - Body.Position;
            distance = way.Length();
            _enemy.MoveToDirection(way.Flat().NormalizedOrZero(), isRun: false);
            yield return null;
            // Checked once a frame: a walk begun at second 10 is given up in the first frame at or
            // after second 14, unless the weapon has been reached by then.
            if (Now < deadline) continue;

            Unit.Movement.StopMove();
            Interrupt();
            yield break;
        }
    }
}
