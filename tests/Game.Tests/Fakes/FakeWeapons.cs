/*
 * Stands in for a weapons manager that holds no weapon and sees none around, and whose equip calls
 * do nothing. Only Drop has an effect: it raises Dropped with the weapon it is given.
 */
using Arena.Game.Combat.Weapons;

namespace Arena.Game.Tests.Fakes;

/// <summary>Empty hands.</summary>
public sealed class FakeWeapons : IWeaponsManager
{
    /// <summary>
    /// Handlers are discarded, so code may subscribe but will not hear of a replacement.
    /// </summary>
    public event Action<WeaponController, WeaponController?>? ReplaceWeapon
    {
        add { }
        remove { }
    }

    public event Action<WeaponController>? Dropped;

    public WeaponController? CurrentWeapon => null;
    public WeaponController? LastDroppedWeapon => null;
    public IReadOnlyList<WeaponController> WeaponsAround => [];
    public bool IsEquipped => false;

    public void Drop(WeaponController weapon) => Dropped?.Invoke(weapon);

    public void EquipWeapon(WeaponPreset? weapon)
    {
    }

    public void EquipWeapon(WeaponController? weapon)
    {
    }

    public WeaponController? DropCurrentWeapon(bool destroy, Vector3 force) => null;
    /// <summary>
    /// Throws, so a test that reaches this call fails loudly.
    /// </summary>
    public SceneObject InstanceEmptyTemplateInHand(Transform parent, Template template) => throw new NotSupportedException();

    public void DestroyObject(SceneObject sceneObject)
    {
    }
}
