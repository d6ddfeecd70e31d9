using Arena.Game.Units.Health;

namespace Arena.Game.Combat.Weapons;

/// <summary>Makes a unit let go of its weapon when it is swept off its feet or dies.</summary>
public sealed class WeaponDropper : UnitComponent
{
    private IUnitReactionManager? _reactions;
    private IDeathHandler? _deathHandler;

    /// <summary>The impulse as the unit sees it: right, up and ahead.</summary>
    public Vector3 Force { get; init; }

    protected override void OnEnabled()
    {
        (_reactions, _deathHandler) = (Unit.CombatManager.ReactionManager, Unit.DeathHandler);
        _reactions.ReactionSwitchState += ReactionSwitched;
        _deathHandler.OnDead += Drop;
    }

    protected override void OnDisabled()
    {
        _reactions?.ReactionSwitchState -= ReactionSwitched;
        _deathHandler?.OnDead -= Drop;
    }

    private void ReactionSwitched(IUnitReaction reaction, SkillStatus status)
    {
        if (status == SkillStatus.Running && reaction is KnockdownReaction or LaunchUpReaction or GroundHitReaction) Drop();
    }

    private void Drop()
    {
        if (Unit.CanLoseWeapon()) Unit.Weapons.DropCurrentWeapon(destroy: false, Transform.ToWorldDirection(Force));
    }
}
