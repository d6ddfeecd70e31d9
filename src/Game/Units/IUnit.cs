using Arena.Game.Combat;
using Arena.Game.Combat.Weapons;
using Arena.Game.Units.Health;
using Arena.Game.Units.Movement;
using Arena.Game.Units.Signals;

namespace Arena.Game.Units;

/// <summary>
/// One fighter, hero or enemy, and the way to all its parts. Units are compared by identity.
/// Everything here is set on a unit that the factory has finished; ask <c>IsAlive()</c> whether it still exists.
/// </summary>
public interface IUnit : IDamagable
{
    /// <summary>Clock, random values and physics for everybody who acts for this unit.</summary>
    World World { get; }

    UnitType Team { get; set; }

    /// <summary>The attributes of the unit allow it to move.</summary>
    bool CanMove { get; }

    /// <summary>The attributes of the unit allow it to use skills, and no hit reaction runs.</summary>
    bool CanUseSkill { get; }

    /// <summary>Takes input, and its passive skills age.</summary>
    bool IsActive { get; set; }

    IUnitEventBus Events { get; }
    IUnitSettings Settings { get; }
    IUnitState State { get; }

    /// <summary>The skin's; another one after <see cref="SetSkin"/>.</summary>
    IUnitAnimator Animator { get; }

    IUnitBody Body { get; }
    UnitHolds Holds { get; }
    ICombatManager CombatManager { get; }
    IUnitMovement Movement { get; }
    IUnitStats Stats { get; }
    IWeaponsManager Weapons { get; }
    HealthSystem Health { get; }

    /// <summary>Another one after <see cref="Initialize"/>.</summary>
    IDeathHandler DeathHandler { get; }

    SimpleBlobShadow? Shadow { get; }
    IUnitInput Input { get; }
    void Initialize(UnitPreset preset);

    /// <param name="container">Injects the parts of the skin.</param>
    /// <param name="presetSkin">Takes the place of the skin before it.</param>
    void SetSkin(Container container, Skin presetSkin);

    /// <summary>Hands what the unit carries to whoever hit it last.</summary>
    void DropLoot();
}
