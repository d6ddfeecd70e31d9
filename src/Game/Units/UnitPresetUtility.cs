/*
 * Builds the visible figure of a preset and returns the transform of its animator. Spawn builds
 * the skin, then has CreateWeaponInstance choose a template and a hand bone for each weapon, and
 * InstanceTemplateInHand hangs the built weapon on that bone. A weapon without a template, a bone
 * or a WeaponController comes back as null and is passed over, while a missing skin throws.
 */
using Arena.Game.Combat.Weapons;

namespace Arena.Game.Units;

/// <summary>Builds what a preset looks like, without a unit behind it.</summary>
public static class UnitPresetUtility
{
    /// <summary>The skin with its weapons in hand.</summary>
    public static Transform Spawn(this Container container, UnitPreset preset)
    {
        var skin = preset.Skin ?? throw new ArgumentException($"'{preset}' has no skin.", nameof(preset));
        var animator = container.Build<UnitAnimator>(skin.Template);
        animator.Object.SetActive(true);
        // A negative index leaves the look that the template comes with.
        if (skin.SkinIndex >= 0) animator.SelectSkin(skin.SkinIndex);
        foreach (var weapon in preset.Weapons)
        {
            if (container.CreateWeaponInstance(weapon, animator, animator.Transform) is not { } instance) continue;
            instance.Object.SetActive(true);
            instance.SetPreset(weapon);
            instance.IsEquipped = true;
        }

        return animator.Transform;
    }

    /// <summary>Returns the weapon, in its hand and still switched off, or null when the preset has none to show.</summary>
    /// <param name="holder">The weapon is as large as this.</param>
    public static WeaponController? CreateWeaponInstance(
        this Container container, WeaponPreset preset, IUnitAnimator animator, Transform holder)
    {
        // The first match wins, so TwoHanded outranks Left and Left outranks Right, and one call
        // gives at most one weapon. With no match both values are null, and so is the result.
        var (template, hand) = preset.EquipType switch
        {
            var type when type.HasFlag(WeaponEquipType.TwoHanded) => (preset.WeaponTwoHanded, Hand(preset.RightHandBone, Bone.RightHand)),
            var type when type.HasFlag(WeaponEquipType.Left) => (preset.WeaponLeftHand, Hand(preset.LeftHandBone, Bone.LeftHand)),
            var type when type.HasFlag(WeaponEquipType.Right) => (preset.WeaponRightHand, Hand(preset.RightHandBone, Bone.RightHand)),
            _ => default,
        };
        return template is null || hand is null ? null : container.InstanceTemplateInHand(hand, template, holder);

        Transform? Hand(string customBone, Bone bone) => customBone.Length > 0 ? animator.GetBone(customBone) : animator.GetBone(bone);
    }

    private static WeaponController? InstanceTemplateInHand(this Container container, Transform hand, Template template, Transform holder)
    {
        var instance = container.Build(template);
        if (instance.Get<WeaponController>() is not { } weapon)
        {
            // The controller can be looked for only once the template is built, so a useless
            // instance has to be removed again here.
            instance.Destroy();
            return null;
        }

        var place = instance.Transform;
        var (position, rotation) = (place.LocalPosition, place.LocalRotation);
        // Only the holder's Y counts, for all three axes: a Y of 1.2 makes the weapon 1.2 times as
        // large each way.
        place.LocalScale *= holder.LocalScale.Y;
        // The template's local pose is meant relative to the hand, so it is read before the change
        // of parent and written back after it.
        instance.SetParent(hand.Object);
        (place.LocalPosition, place.LocalRotation) = (position, rotation);
        instance.Layer = instance.World.Layers.WeaponLayer;
        return weapon;
    }
}
