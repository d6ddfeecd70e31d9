/*
 * Keeps the weapons that a unit holds, those it dropped and those within its trigger. The last one
 * held is the current one, and the animator's styles and the skill pack of the unit follow it.
 * Equipping builds a new instance from a preset, adds it to the list and swaps the packs; dropping
 * takes the current one off and goes back to the one before it, or to the unit's own styles.
 * Construct has to come before any equipping, because the container builds the instances.
 */
namespace Arena.Game.Combat.Weapons;

public sealed class WeaponsManager : UnitComponent, IWeaponsManager, ITriggerListener
{
    // Oldest first.
    private readonly List<WeaponController> _equippedWeapons = [];
    /// <summary>
    /// The latest comes last. A weapon leaves the list when it is picked up through EquipWeapon.
    /// </summary>
    private readonly List<WeaponController> _lastDroppedWeapons = [];
    /// <summary>
    /// Filled and emptied by the trigger events, and swept of destroyed weapons after each of them
    /// and after a pickup.
    /// </summary>
    private readonly List<WeaponController> _weaponsAround = [];
    private Container _container = null!;

    public event Action<WeaponController, WeaponController?>? ReplaceWeapon;
    public event Action<WeaponController>? Dropped;

    public WeaponController? CurrentWeapon => _equippedWeapons.LastOrDefault();
    public WeaponController? LastDroppedWeapon => _lastDroppedWeapons.LastOrDefault();
    public IReadOnlyList<WeaponController> WeaponsAround => _weaponsAround;
    public bool IsEquipped => _equippedWeapons.Count > 0;

    private IUnitAttributesState Attributes => Unit.State.Attributes;
    private bool HasAnimator => Unit.Animator is { IsExist: true };

    public void Construct(Container container) => _container = container;

    /// <summary>A weapon that is held already stays in the hand, but only the new one gives its skills.</summary>
    public void EquipWeapon(WeaponPreset? weapon)
    {
        if (weapon is null || !HasAnimator) return;
        Attributes.TryApply(UnitAttributesUtility.EquippedWeapon);
        // Must be read before the new instance is made: that one is appended to the list and
        // becomes CurrentWeapon at once.
        var previous = CurrentWeapon;
        var instance = CreateWeaponInstance(weapon);
        InitNewWeaponAnimationSettings(instance, weapon, startTriggers: true);
        if (previous is not null) RemoveWeaponSkills(previous.Preset);
        AddWeaponSkills(weapon);
        // A preset that yields no instance gets neither the melee or range attribute nor the
        // event.
        if (instance is null) return;
        Attributes.TryApply(AttributeOf(weapon));
        ReplaceWeapon?.Invoke(instance, previous);
    }

    /// <summary>
    /// Picking up doesn't move the object into the hand. A new instance is built from its preset
    /// and the one that lay around is destroyed. Without an animator nothing happens, and the
    /// weapon stays where it is.
    /// </summary>
    public void EquipWeapon(WeaponController? weapon)
    {
        if (!weapon.IsAlive() || !HasAnimator) return;
        _lastDroppedWeapons.Remove(weapon);
        EquipWeapon(weapon.Preset);
        weapon.Object.Destroy();
        // The destroyed weapon may still be listed as lying around.
        ForgetDestroyed();
    }

    /// <summary>
    /// Returns the weapon that was let go, or null when there was none or it was destroyed. With
    /// destroy set, the force is not used and the weapon is not remembered as dropped.
    /// </summary>
    public WeaponController? DropCurrentWeapon(bool destroy, Vector3 force)
    {
        if (CurrentWeapon is not { } weapon) return null;
        Attributes.TryRemove(AttributeOf(weapon.Preset));
        Attributes.TryRemove(UnitAttributesUtility.EquippedWeapon);
        // From here on CurrentWeapon is the one held before: with A and B in the list, dropping B
        // makes A current. The settings and skills below rely on that.
        _equippedWeapons.Remove(weapon);
        Unit.Animator.SetWeaponType(WeaponEquipType.Hands, startTrigger: true);
        InitCurrentWeaponSettings();
        if (CurrentWeapon is { } left) AddWeaponSkills(left.Preset);
        RemoveWeaponSkills(weapon.Preset);
        // Told before the weapon is destroyed or marked as no longer equipped, so listeners still
        // find it as it was held.
        Dropped?.Invoke(weapon);
        if (destroy)
        {
            weapon.Object.Destroy();
            return null;
        }

        weapon.Object.Layer = World.Layers.DefaultLayer;
        weapon.IsEquipped = false;
        weapon.Rigidbody.AddImpulse(force);
        _lastDroppedWeapons.Add(weapon);
        return weapon;
    }

    /// <summary>
    /// The object is not entered among the equipped weapons, so neither dropping nor the end of
    /// this component removes it. The caller ends it with DestroyObject.
    /// </summary>
    public SceneObject InstanceEmptyTemplateInHand(Transform parent, Template template)
    {
        var instance = _container.Build(template, parent.Object);
        instance.SetActive(true);
        return instance;
    }

    public void DestroyObject(SceneObject sceneObject) => sceneObject.Destroy();

    public void OnTriggerEnter(Collider own, Collider other)
    {
        // A weapon with several colliders can enter more than once. A second entry would stay
        // behind, since leaving removes just one.
        if (other.Object.Get<WeaponController>() is { } weapon && !_weaponsAround.Contains(weapon)) _weaponsAround.Add(weapon);
        ForgetDestroyed();
    }

    public void OnTriggerExit(Collider own, Collider other)
    {
        if (other.Object.Get<WeaponController>() is { } weapon) _weaponsAround.Remove(weapon);
        ForgetDestroyed();
    }

    /// <summary>
    /// Sets the styles again whenever the component is enabled, but without the animator's
    /// triggers.
    /// </summary>
    protected override void OnEnabled() => InitCurrentWeaponSettings();

    /// <summary>A gun that is being aimed is detached from the hand, so it would outlive the unit.</summary>
    protected override void OnDestroyed()
    {
        foreach (var weapon in _equippedWeapons)
            if (weapon.IsAlive())
                weapon.Object.Destroy();
    }

    /// <summary>
    /// Whatever is not exactly Range counts as melee.
    /// </summary>
    private static UnitAttribute AttributeOf(WeaponPreset preset) =>
        preset.WeaponType == WeaponType.Range ? UnitAttributesUtility.EquippedRangeWeapon : UnitAttributesUtility.EquippedMeleeWeapon;

    private WeaponController? CreateWeaponInstance(WeaponPreset preset)
    {
        if (_container.CreateWeaponInstance(preset, Unit.Animator, Unit.Body.Transform) is not { } weapon) return null;
        // Listed before it is activated, so what runs on activation already finds it as
        // CurrentWeapon.
        _equippedWeapons.Add(weapon);
        weapon.Object.SetActive(true);
        return weapon;
    }

    private void InitNewWeaponAnimationSettings(WeaponController? weapon, WeaponPreset preset, bool startTriggers)
    {
        if (weapon is null)
        {
            Unit.Animator.SetWeaponType(WeaponEquipType.Hands, startTriggers);
            return;
        }

        // Preset and equipped mark are set even while a skill is running; only the animator is
        // left alone then.
        weapon.SetPreset(preset);
        weapon.IsEquipped = true;

        // The skill that is running goes on with the animations that it began with.
        if (Unit.CombatManager.ActiveSkills.HasActive) return;
        Unit.Animator.SetWeaponType(preset.EquipType, startTriggers);
        if (preset is { UseWeaponSettings: true, SettingsForUnit: var settings })
            Unit.Animator.SetStyles(settings.IdleDefault, settings.IdleSpecial, settings.MoveStyle);
    }

    /// <summary>
    /// Falls back to the styles of the unit's own preset when no weapon is held.
    /// </summary>
    private void InitCurrentWeaponSettings()
    {
        if (!HasAnimator) return;
        if (CurrentWeapon is { } weapon) InitNewWeaponAnimationSettings(weapon, weapon.Preset, startTriggers: false);
        else if (Unit.Stats.Preset is { } preset) Unit.Animator.SetStyles(preset.IdleStyle, preset.IdleSpecial, preset.MoveStyle);
    }

    private void AddWeaponSkills(WeaponPreset preset)
    {
        if (preset is { UseWeaponSettings: true, SettingsForUnit: var settings })
            Unit.CombatManager.AddPack(settings.ActiveSkillContainers, settings.PassiveSkills, settings.CounterReactions);
    }

    /// <summary>
    /// Has to mirror AddWeaponSkills, with the same condition and the same three parts. Otherwise a
    /// pack would outlast its weapon or be taken away without having been given.
    /// </summary>
    private void RemoveWeaponSkills(WeaponPreset preset)
    {
        if (preset is { UseWeaponSettings: true, SettingsForUnit: var settings })
            Unit.CombatManager.RemovePack(settings.ActiveSkillContainers, settings.PassiveSkills, settings.CounterReactions);
    }

    private void ForgetDestroyed() => _weaponsAround.RemoveAll(static weapon => !weapon.IsAlive());
}
