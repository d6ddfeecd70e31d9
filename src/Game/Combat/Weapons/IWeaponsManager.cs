namespace Arena.Game.Combat.Weapons;

/// <summary>What a unit has in its hands, and what lies around it.</summary>
public interface IWeaponsManager
{
    /// <summary>The new weapon and the one before it.</summary>
    event Action<WeaponController, WeaponController?>? ReplaceWeapon;

    event Action<WeaponController>? Dropped;

    /// <summary>The one that was taken last.</summary>
    WeaponController? CurrentWeapon { get; }

    WeaponController? LastDroppedWeapon { get; }
    IReadOnlyList<WeaponController> WeaponsAround { get; }
    bool IsEquipped { get; }
    void EquipWeapon(WeaponPreset? weapon);

    /// <summary>Picks up one that lies in the level.</summary>
    void EquipWeapon(WeaponController? weapon);

    /// <summary>Returns the weapon, unless it was destroyed.</summary>
    WeaponController? DropCurrentWeapon(bool destroy, Vector3 force);

    /// <summary>For things that are held only until they are thrown.</summary>
    SceneObject InstanceEmptyTemplateInHand(Transform parent, Template template);

    void DestroyObject(SceneObject sceneObject);
}
