/*
 * Assembles a unit out of fakes, each behind a settable property, so a test can put a real part in
 * place of one and leave the rest. The typed shortcuts, such as FakeCombat, reach the fakes' own
 * members. Settings, Weapons and Input have no default and stay null until a test sets them.
 */
using Arena.Game.Combat;
using Arena.Game.Combat.Weapons;
using Arena.Game.Units.Animation;
using Arena.Game.Units.Movement;
using Arena.Game.Units.Signals;
using Arena.Game.Units.Stats;

namespace Arena.Game.Tests.Fakes;

/// <summary>A unit whose parts a test can exchange one by one for real ones.</summary>
public sealed class FakeUnit : Component, IUnit
{
    private IUnitBody? _body;
    private IUnitEventBus? _events;

    public UnitType Team { get; set; }
    public bool CanMove { get; set; } = true;
    public bool CanUseSkill { get; set; } = true;
    public bool IsActive { get; set; } = true;
    /// <summary>
    /// Made on first use, because it needs the logger of the unit's World.
    /// </summary>
    public IUnitEventBus Events => _events ??= new UnitEventBus(World.Logger);
    public IUnitSettings Settings { get; set; } = null!;
    public IUnitState State { get; set; } = new FakeState();
    public IUnitAnimator Animator { get; set; } = new FakeAnimator();

    public IUnitBody Body
    {
        // Made on first use, since the fake body needs this unit and a property initializer cannot
        // refer to it.
        get => _body ??= new FakeBody(this);
        set => _body = value;
    }

    public UnitHolds Holds => field ??= new(this);
    public ICombatManager CombatManager { get; set; } = new FakeCombatManager();
    public IUnitMovement Movement { get; set; } = new FakeMovement();
    public IUnitStats Stats { get; set; } = new FakeStats();
    public IWeaponsManager Weapons { get; set; } = null!;
    /// <summary>
    /// Looked up on the scene object, so a HealthSystem has to be added beside the unit, as
    /// TestArena does.
    /// </summary>
    public HealthSystem Health => Object.Require<HealthSystem>();
    public IDeathHandler DeathHandler { get; set; } = new FakeDeathHandler();
    public SimpleBlobShadow? Shadow { get; set; }
    public IUnitInput Input { get; set; } = null!;

    /// <summary>
    /// This cast and those below throw once a test has exchanged the part for one of another type.
    /// </summary>
    public FakeAnimator FakeAnimator => (FakeAnimator)Animator;
    public FakeCombatManager FakeCombat => (FakeCombatManager)CombatManager;
    public FakeMovement FakeMovement => (FakeMovement)Movement;
    public FakeStats FakeStats => (FakeStats)Stats;
    public FakeDeathHandler FakeDeath => (FakeDeathHandler)DeathHandler;

    public void TakeHit(DamageObject damageObject) => CombatManager.TakeHit(damageObject);

    public void Initialize(UnitPreset preset)
    {
    }

    public void SetSkin(Container container, Skin presetSkin)
    {
    }

    public void DropLoot()
    {
    }
}
