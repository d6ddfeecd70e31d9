using Arena.Game.Combat;
using Arena.Game.Combat.Weapons;
using Arena.Game.Units.Health;
using Arena.Game.Units.Movement;
using Arena.Game.Units.Signals;

namespace Arena.Game.Units;

/// <summary>Made by the factory alone. Heroes and enemies differ in their side, their preset and the parts beside this one.</summary>
public abstract class AbstractUnit : Component, IUnit, ICoroutineRunner
{
    private Container _container = null!;
    private bool _isActive;
    private bool _canRunSkill;

    private IUnitBody? _body;
    private ICombatManager? _combatManager;
    private IUnitMovement? _movement;
    private IUnitStats? _stats;
    private IWeaponsManager? _weapons;
    private HealthSystem? _health;
    private IUnitInput? _input;
    private LootDropper? _lootDropper;
    private SimpleBlobShadow? _shadow;

    public UnitType Team { get; set; }
    public bool CanMove { get; private set; } = true;
    public bool CanUseSkill => _canRunSkill && !CombatManager.ReactionManager.HasActive;

    public bool IsActive
    {
        get => _isActive;
        set
        {
            _isActive = value;
            if (!value || CombatManager?.SkillTaskManager is not { } skills) return;
            skills.Initialize();
            RecalculateConditions();
        }
    }

    public IUnitEventBus Events { get; private set; } = null!;
    public IUnitSettings Settings { get; private set; } = null!;
    public IUnitState State { get; private set; } = null!;
    public IUnitAnimator Animator { get; private set; } = null!;
    public IDeathHandler DeathHandler { get; private set; } = null!;

    public IUnitBody Body => Part(ref _body);
    public UnitHolds Holds => field ??= new(this);
    public ICombatManager CombatManager => Part(ref _combatManager);
    public IUnitMovement Movement => Part(ref _movement);
    public IUnitStats Stats => Part(ref _stats);
    public IWeaponsManager Weapons => Part(ref _weapons);
    public HealthSystem Health => Part(ref _health);
    public IUnitInput Input => Part(ref _input);
    public SimpleBlobShadow? Shadow => _shadow ??= Object.GetInChildren<SimpleBlobShadow>(includeInactive: true);

    public void Construct(Container container, IUnitState state, IUnitSettings settings, IUnitEventBus eventBus)
    {
        _container = container;
        (State, Settings, Events) = (state, settings, eventBus);
        State.Attributes.OnAttributesChanged += RecalculateConditions;
    }

    public void Initialize(UnitPreset preset)
    {
        Transform.LocalScale = Vector3.One + preset.SkinSize;
        Movement.SetSettings(preset.Movement);
        ListenToReactions();
        CombatManager.Initialize();

        // A hero comes here before each battle, with new managers that don't know his weapons' skills yet.
        while (Weapons.IsEquipped) Weapons.DropCurrentWeapon(destroy: true, Vector3.Zero);
        foreach (var weapon in preset.Weapons) Weapons.EquipWeapon(weapon);
        DeathHandler = Team == UnitType.Enemy ? _container.Create<EnemyDeathHandler>(this) : _container.Create<PlayerDeathHandler>(this);
    }

    public void SetSkin(Container container, Skin presetSkin)
    {
        Object.GetInChildren<IUnitAnimator>(includeInactive: true)?.SkinTransform.Object.Destroy();
        Animator = container.Build<IUnitAnimator>(presetSkin.Template, Object);
        var skin = Animator.SkinTransform;
        skin.LocalRotation = Quaternion.Identity;
        if (presetSkin.SkinIndex >= 0) Animator.SelectSkin(presetSkin.SkinIndex);
        skin.Object.SetActive(true);
    }

    public void TakeHit(DamageObject damageObject) => CombatManager.TakeHit(damageObject);

    public void DropLoot()
    {
        if (Stats.LastHit?.Damage.TemporaryData.Inflictor is { } killer && killer.IsAlive())
            Part(ref _lootDropper)?.Drop(killer.Body.Transform);
    }

    public Routine? StartCoroutine(IEnumerator routine) => StartRoutine(routine);
    public void StopCoroutine(Routine routine) => routine.Stop();
    public bool IsExist() => this.IsAlive();

    protected override void OnEnabled() => Shadow?.Object.SetActive(true);

    protected override void OnStart()
    {
        CombatManager.SkillTaskManager.Initialize();
        Shadow?.Object.SetParent(null);
    }

    protected override void OnDisabled()
    {
        if (Shadow.IsAlive()) Shadow.Object.SetActive(false);
    }

    protected override void OnDestroyed()
    {
        if (Shadow.IsAlive()) Shadow.Object.Destroy();
        if (CombatManager?.ReactionManager is { } reactions) reactions.ReactionSwitchState -= ReactionSwitched;
    }

    private void RecalculateConditions()
    {
        CanMove = Settings.CanMove.IsPassed(this);
        _canRunSkill = Settings.CanRunSkill.IsPassed(this);
    }

    /// <summary>Every battle gives its hero a new manager; in between, a unit may be initialised several times.</summary>
    private void ListenToReactions()
    {
        var reactions = CombatManager.ReactionManager;
        reactions.ReactionSwitchState -= ReactionSwitched;
        reactions.ReactionSwitchState += ReactionSwitched;
    }

    private void ReactionSwitched(IUnitReaction reaction, SkillStatus status)
    {
        if (Animator.IsExist) Animator.UnitReactionStateChanged(reaction, status);
        if (IsRunning && status == SkillStatus.Running) Movement.StopMove();
    }

    /// <summary>Looked for until it is there. What the factory has finished has them all.</summary>
    private T Part<T>(ref T? part) where T : class => part ??= Object.Get<T>()!;
}
